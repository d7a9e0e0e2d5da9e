import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { phone } from '@/platform/phone';
import { ComandoVoz } from './ComandoVoz';

beforeEach(() => phone.reset());

const say = (...phrases: string[]) => act(() => void phone.emit('speech.onResult', phrases));
const wait = (ms: number) => act(async () => phone.clock.advance(ms));

it('hands on the last phrase before a pause, on iOS, and none after it is gone', async () => {
  phone.os = 'ios';
  const onSpeechResults = jest.fn();
  const { unmount } = render(<ComandoVoz onSpeechResults={onSpeechResults} />);
  expect(await screen.findByText('Ouvindo...')).toBeOnTheScreen();

  say('meus');
  await wait(1500);
  say('meus boletos');
  await wait(2000);
  expect(onSpeechResults.mock.calls).toEqual([['meus boletos']]);
  expect(screen.getByText('Pressione o microfone para falar')).toBeOnTheScreen();

  say('de março');
  unmount();
  await wait(5000);
  expect(onSpeechResults).toHaveBeenCalledTimes(1);
});

it('offers another try after an error, unless the microphone was refused', async () => {
  render(<ComandoVoz onSpeechResults={() => {}} />);
  act(() => void phone.emit('speech.onError', { code: 'failed', message: 'no match' }));
  expect(screen.getByText('Não entendi, pressione o microfone para falar')).toBeOnTheScreen();

  phone.set({ permissions: { microphone: 'blocked' } });
  await act(async () => fireEvent.press(screen.getByLabelText('Falar')));
  expect(screen.getByText(/verifique a permissão de microfone/)).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});
