import { act, render } from '@testing-library/react-native';
import { Meeting } from '@/platform/meeting';
import { meetingAddress } from '@/platform/meetingRoom';
import { phone } from '@/platform/phone';
import { WebPage } from '@/platform/webPage';

afterEach(() => phone.reset());

const settings = {
  server: 'https://meet.example/',
  room: '/sala-9',
  subject: 'Teleatendimento',
  user: { name: 'Marina & Cia', email: 'marina@example.com' },
};

test.each([
  ['a room of the server', {}, 'https://meet.example/sala-9'],
  ['a whole address', { room: 'https://outra.example/x?jwt=1' }, 'https://outra.example/x?jwt=1'],
  ['an open line', { server: 'http://meet.example' }, undefined],
  ['this machine', { server: 'http://localhost:8080/meet' }, 'http://localhost:8080/meet/sala-9'],
  ['a script', { room: 'javascript://x/%0aalert(1)' }, undefined],
  ['no address', { server: '' }, undefined],
])('meeting in %s', (_, change, place) => {
  const address = meetingAddress({ ...settings, ...change });
  expect(address?.split('#')[0]).toBe(place);
  if (address) expect(address).toContain('userInfo.displayName=%22Marina%20%26%20Cia%22');
});

test('a meeting closes once', () => {
  const onClose = jest.fn();
  render(<Meeting address="https://meet.example/sala" onClose={onClose} />);
  act(() => {
    phone.emit('meeting.onClose');
    phone.emit('meeting.onClose');
  });
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a web page is asked for, refused or failed', async () => {
  const told: unknown[] = [];
  const show = async (address: string) => {
    const page = render(
      <WebPage
        source={{ address }}
        mayLoad={(next) => !next.includes('whatsapp')}
        onLoaded={() => told.push('loaded')}
        onError={(name) => told.push(name)}
        onMessage={(text) => told.push(text)}
      />,
    );
    await act(async () => {});
    return page;
  };
  await show('javascript:alert(1)');
  expect(told).toEqual(['Address not allowed']);
  await show('https://api.whatsapp.com/send');
  expect(told).toHaveLength(1);
  await show('https://parceiro.example/');
  expect(told.at(-1)).toBe('loaded');
  phone.emit('webPage.onMessage', '');
  expect(phone.emit('webPage.mayLoad', 'https://api.whatsapp.com/send')).toBe(false);
  expect(told).toHaveLength(2);
  phone.fail('webPage.load', 'failed', 'ERR_NAME_NOT_RESOLVED');
  await show('https://nada.example/');
  expect(told.at(-1)).toBe('ERR_NAME_NOT_RESOLVED');
});
