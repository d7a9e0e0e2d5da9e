import { phone } from '@/platform/phone';
import { speech } from './speech.native';

jest.mock('expo-speech-recognition', () => {
  const listeners: Record<string, (event: object) => void> = {};
  return {
    ExpoSpeechRecognitionModule: {
      addListener(name: string, listener: (event: object) => void) {
        listeners[name] = listener;
        return { remove() {} };
      },
      requestPermissionsAsync: async () => ({ granted: true }),
      start: () => listeners.error?.({ error: 'service-not-allowed', message: '' }),
    },
  };
});

afterEach(() => phone.reset());

test.each([
  ['android', 'denied'],
  ['ios', 'failed'],
] as const)('a speech service that is off is on %s: %s', async (os, code) => {
  phone.os = os;
  const heard = jest.fn();
  speech.onError(heard);
  await speech.start('pt-BR');
  expect(heard).toHaveBeenCalledWith({ code, message: '' });
});
