import { act, renderHook, waitFor } from '@testing-library/react-native';
import { phone } from '@/platform/phone';
import { useStoredPicture } from './useStoredPicture';

const address = 'https://corvia.example/logo.png';
const server = jest.spyOn(globalThis, 'fetch');

beforeEach(() => {
  phone.reset();
  server.mockReset();
});

const answer = (status: number) =>
  server.mockResolvedValueOnce(new Response('picture', { status }));
const show = (name: string) => renderHook(() => useStoredPicture({ name, address }));

it('keeps a picture once it came, never the answer of an expired token', async () => {
  answer(401);
  const refused = show('logo.png');
  await act(async () => phone.clock.advance(0));
  await waitFor(() => expect(server).toHaveBeenCalledTimes(1));
  expect(refused.result.current).toBeUndefined();
  expect(phone.files()).toEqual([]);
  refused.unmount();

  answer(200);
  const first = show('logo.png');
  const second = show('logo.png');
  await waitFor(() => expect(second.result.current).toMatch(/logo\.png$/));
  expect(first.result.current).toBe(second.result.current);

  const later = show('logo.png');
  await waitFor(() => expect(later.result.current).toBe(first.result.current));
  expect(server).toHaveBeenCalledTimes(2);
});

it('uses no name that leads out of its folder', async () => {
  show('../secret.png');
  await act(async () => phone.clock.advance(0));
  expect(server).not.toHaveBeenCalled();
});
