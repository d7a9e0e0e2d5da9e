import { tell } from '@/platform/event';
import { PhoneError } from '@/platform/phoneError';

interface SocketListeners {
  onOpen?(): void;
  onText?(text: string): void;
  onError?(message: string): void;
  /** 1000 is a farewell, 1006 a line that broke. */
  onClose?(code: number): void;
}

export interface Socket {
  /** Before the opening, texts wait. Once the line has ended, they are lost: `onClose` told of it. */
  send(text: string): void;
  /** No event arrives afterwards. */
  close(): void;
}

export interface Sockets {
  open(address: string, listeners: SocketListeners): Socket;
}

/**
 * Android closes a line in which more than 16 MiB wait to leave, and doesn't say that this is why.
 * So two large files never leave at once, nor one that is larger than this many MB: it travels as
 * Base64, a third longer.
 */
export const LINE_HOLDS = { characters: 15 * 1024 * 1024, fileMb: 11 };

const ADDRESS = /^wss?:\/\/[^/\s]/i;
const FAREWELL = 1000;

function open(address: string, listeners: SocketListeners): Socket {
  if (!ADDRESS.test(address)) throw new PhoneError('refused', 'Not an address of a socket');
  const { onOpen, onText, onError, onClose } = listeners;
  const line = new WebSocket(address);
  let waiting: string[] = [];

  line.onopen = () => {
    // What the opening sends, such as a greeting, goes before what waited for it.
    const waited = waiting;
    waiting = [];
    if (onOpen) tell(onOpen);
    for (const text of waited) line.send(text);
  };
  line.onmessage = ({ data }) => {
    if (onText && typeof data === 'string') tell(onText, data);
  };
  line.onerror = () => onError && tell(onError, 'A conexão falhou.');
  line.onclose = ({ code }) => onClose && tell(onClose, code ?? 1006);

  return {
    send(text) {
      if (line.readyState === WebSocket.CONNECTING) waiting.push(text);
      else if (line.readyState === WebSocket.OPEN) line.send(text);
    },
    close() {
      line.onmessage = line.onerror = line.onclose = null;
      // An Android knows a line only once it is open, and hears of no earlier end.
      line.onopen = () => line.close(FAREWELL);
      line.close(FAREWELL);
    },
  };
}

/** Chats that stay open, on phones and in browsers alike. */
export const sockets: Sockets = { open };
