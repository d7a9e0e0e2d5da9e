import { getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { phone } from '@/platform/phone';
import { position } from './position.native';

jest.mock('expo-location', () => ({
  getCurrentPositionAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(),
  hasServicesEnabledAsync: async () => true,
}));

afterEach(() => phone.reset());

const placeAt = (latitude: number) => ({ coords: { latitude, longitude: -40, accuracy: 9 } });

test('only for what is nearby the place of a moment ago serves, where the phone knows it', async () => {
  jest.mocked(getCurrentPositionAsync).mockResolvedValue(placeAt(1) as never);
  jest.mocked(getLastKnownPositionAsync).mockResolvedValueOnce(placeAt(2) as never);
  expect(await position.current({ recent: true })).toMatchObject({ latitude: 2 });
  expect(await position.current()).toMatchObject({ latitude: 1 });

  jest.mocked(getLastKnownPositionAsync).mockResolvedValueOnce(null);
  expect(await position.current({ recent: true })).toMatchObject({ latitude: 1 });
  jest.mocked(getLastKnownPositionAsync).mockRejectedValueOnce(new Error('busy'));
  expect(await position.current({ recent: true })).toMatchObject({ latitude: 1 });
});

test('an iPhone indoors has the time that it takes', async () => {
  phone.os = 'ios';
  let answer = (_place: never) => {};
  jest
    .mocked(getCurrentPositionAsync)
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  phone.clock.pause();
  const found = position.current();
  await new Promise(setImmediate);
  phone.clock.advance(11_000);
  answer(placeAt(1) as never);
  expect(await found).toMatchObject({ latitude: 1 });
});
