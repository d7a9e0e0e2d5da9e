import { OneSignal } from 'react-native-onesignal';
import { push } from './push.native';

const mockDone: string[] = [];
jest.mock('react-native-onesignal', () => {
  const note = (name: string) => () => void mockDone.push(name);
  return {
    OneSignal: {
      logout: note('logout'),
      Notifications: { clearAll: note('clearAll') },
      User: {
        getTags: jest.fn(async () => ({ cartao: '1' })),
        removeTags: note('removeTags'),
        pushSubscription: { optIn: note('optIn'), optOut: note('optOut') },
      },
    },
  };
});

test('after a sign-out no notification of the member comes or stays, whatever else fails', async () => {
  await push.signOut();
  expect(mockDone).toEqual(['optOut', 'clearAll', 'removeTags', 'logout']);
  jest.mocked(OneSignal.User.getTags).mockRejectedValueOnce(new Error('not started'));
  await push.signOut();
  expect(mockDone.slice(4)).toEqual(['optOut', 'clearAll']);
});
