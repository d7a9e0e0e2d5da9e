import { instantAnswers, listen, phone, phoneAnswers, settings } from '@/platform/phone';

export interface Speech {
  available(): Promise<boolean>;
  /** What goes wrong from here on comes through `onError`, a refused microphone as "denied". */
  start(language: 'pt-BR'): Promise<void>;
  /** Ends the listening; the result still comes. */
  stop(): void;
  /** Ends it for good: no event follows until the next start. */
  destroy(): void;
  onStart(listener: () => void): () => void;
  /** What has been understood so far, the likeliest first. */
  onPartial(listener: (texts: string[]) => void): () => void;
  onResult(listener: (texts: string[]) => void): () => void;
  onError(listener: (error: SpeechError) => void): () => void;
  onVolume(listener: (level: number) => void): () => void;
}

export interface SpeechError {
  code: 'denied' | 'failed';
  message: string;
}

let alive = false;

function whileAlive<Payload extends unknown[]>(event: string) {
  return (listener: (...payload: Payload) => void) =>
    listen(`speech.${event}`, (...payload: Payload) => {
      if (alive) listener(...payload);
    });
}

export const speech: Speech = {
  ...phoneAnswers<Pick<Speech, 'available' | 'start'>>('speech', {
    available: async () => true,
    async start() {
      alive = true;
      const microphone = settings().permissions.microphone ?? 'granted';
      if (microphone === 'granted') phone.emit('speech.onStart');
      else phone.emit('speech.onError', { code: 'denied', message: microphone });
    },
  }),
  ...instantAnswers('speech', {
    stop() {},
    destroy() {
      alive = false;
    },
  }),
  onStart: whileAlive('onStart'),
  onPartial: whileAlive('onPartial'),
  onResult: whileAlive('onResult'),
  onError: whileAlive('onError'),
  onVolume: whileAlive('onVolume'),
};
