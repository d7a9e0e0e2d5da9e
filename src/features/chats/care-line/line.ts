import { ZELORA_WS_ENDPOINTS } from '@/core/config';
import { say } from '@/core/say';
import { removeToast } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
import { clock } from '@/platform/clock';
import { type Socket, sockets } from '@/platform/sockets';
import type { ChatMonitoramentoSocketMessage } from './records';

const KEEP_ALIVE = 30_000;
const RECONNECT = 5000;
/** After so long without a word the line may be dead, and a phone isn't told. */
const SILENCE = 60_000;
/** An opening that takes longer is tried anew. */
const LONGEST_OPENING = 30_000;
const FAREWELL = 1000;

interface LineListeners {
  /** Each time that it stands again. */
  onOpen(): void;
  onFrame(frame: ChatMonitoramentoSocketMessage): void;
  /** It is to come back by itself, unless it `hasEnded`. */
  onDown(hasEnded: boolean): void;
  /** Nothing has been heard for a while. */
  onSilence(): void;
}

export interface Line {
  isOpen(): boolean;
  send(frame: object): void;
  /** For one that may be dead though nobody said so. */
  reconnect(): void;
  close(): void;
}

/** The line of one conversation: it is kept awake, and comes back whenever it breaks. */
export function openLine(codigo: string, listeners: LineListeners): Line {
  const singular = getState().beneficiario.singular?.codigo ?? '';
  const address = encodeURI(`${ZELORA_WS_ENDPOINTS}/chat/${singular}/${codigo}`);
  let socket: Socket | undefined;
  let isOpen = false;
  let heardAt = 0;
  let stopTimer = () => {};
  let complaint: string | undefined;

  /** One at a time, while it is true: without a signal each try fails, for as long as that lasts. */
  function complain(message?: string) {
    if (complaint) dispatch(removeToast(complaint));
    complaint = message && say('error', message, { letsThrough: true });
  }

  function leave() {
    stopTimer();
    isOpen = false;
    socket?.close();
    socket = undefined;
  }

  function keepAwake() {
    socket?.send('');
    if (clock.now() - heardAt < SILENCE) return;
    heardAt = clock.now();
    listeners.onSilence();
  }

  function connect() {
    leave();
    try {
      socket = sockets.open(address, {
        onOpen() {
          complain();
          isOpen = true;
          heardAt = clock.now();
          stopTimer();
          stopTimer = clock.every(KEEP_ALIVE, keepAwake);
          socket?.send(JSON.stringify({ status: 'CONNECTED', timestamp: `${clock.now()}` }));
          listeners.onOpen();
        },
        onText(text) {
          heardAt = clock.now();
          const frame = parseJson<ChatMonitoramentoSocketMessage>(text);
          if (frame) listeners.onFrame(frame);
        },
        onError: complain,
        onClose(code) {
          leave();
          if (code !== FAREWELL) {
            complain(`Conexão fechada ${code}, reconectando...`);
            stopTimer = clock.after(RECONNECT, connect);
          }
          listeners.onDown(code === FAREWELL);
        },
      });
      stopTimer = clock.after(LONGEST_OPENING, connect);
    } catch {
      complain('Erro ao conectar websocket');
      listeners.onDown(true);
    }
  }

  connect();
  return {
    isOpen: () => isOpen,
    send: (frame) => socket?.send(JSON.stringify(frame)),
    reconnect: connect,
    close() {
      complain();
      leave();
    },
  };
}
