import {
  type ExpoSpeechRecognitionNativeEventMap,
  ExpoSpeechRecognitionModule as recognizer,
} from 'expo-speech-recognition';
import { device } from '@/platform/device';
import { createEvent } from '@/platform/event';
import { fromMember, fromPhone } from '@/platform/phoneError';
import type { Speech, SpeechError } from '@/platform/speech';

type Heard = ExpoSpeechRecognitionNativeEventMap;

let alive = false;

function on<Name extends keyof Heard>(name: Name, listener: (event: Heard[Name]) => void) {
  const hear = (event: Heard[Name]) => {
    if (alive) listener(event);
  };
  const subscription = recognizer.addListener(
    name,
    hear as Parameters<typeof recognizer.addListener<Name>>[1],
  );
  return () => subscription.remove();
}

/** An iPhone says the second where Siri and dictation are off, whatever the microphone may do. */
const isRefusal = (error: string) =>
  error === 'not-allowed' || (error === 'service-not-allowed' && device.os === 'android');

const refused = createEvent<[SpeechError]>();

function onResult(final: boolean, listener: (texts: string[]) => void) {
  const endings = [
    on('result', ({ isFinal, results }) => {
      if (isFinal === final) listener(results.map(({ transcript }) => transcript));
    }),
    // A final result without words has a name of its own.
    ...(final ? [on('nomatch', () => listener([]))] : []),
  ];
  return () => {
    for (const end of endings) end();
  };
}

export const speech: Speech = {
  available: () => fromPhone(() => recognizer.isRecognitionAvailable()),
  start: (language) =>
    fromMember(async () => {
      alive = true;
      const { granted } = await recognizer.requestPermissionsAsync();
      if (!alive) return;
      if (!granted) return refused.emit({ code: 'denied', message: 'Microphone refused' });
      recognizer.start({
        lang: language,
        interimResults: true,
        volumeChangeEventOptions: { enabled: true, intervalMillis: 100 },
      });
    }),
  stop: () => recognizer.stop(),
  destroy() {
    alive = false;
    recognizer.abort();
  },
  onStart: (listener) => on('start', () => listener()),
  onPartial: (listener) => onResult(false, listener),
  onResult: (listener) => onResult(true, listener),
  onError(listener) {
    const stopHearing = on('error', ({ error, message }) => {
      // The end of a former session, not a failure of this one.
      if (error === 'aborted') return;
      listener({ code: isRefusal(error) ? 'denied' : 'failed', message });
    });
    const stopRefusals = refused.on(listener);
    return () => {
      stopHearing();
      stopRefusals();
    };
  },
  onVolume: (listener) => on('volumechange', ({ value }) => listener(value)),
};
