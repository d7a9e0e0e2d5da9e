import { WS_ENDPOINTS } from '@/core/config';
import type { Cartao } from '@/core/member';
import { parseJson } from '@/core/util/json';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { clock } from '@/platform/clock';
import { createEvent } from '@/platform/event';
import { type Socket, sockets } from '@/platform/sockets';
import { type MensagemData, textIn } from '../conversation/records';

/** A message of the member's own that may not be there. */
export type Envio = 'waiting' | 'unsent' | 'unanswered';

export interface AssistantItem extends MensagemData {
  id: string;
  /** The card's number, in the member's own. */
  userId?: string;
  envio?: Envio;
}

interface ConversaState {
  /** The newest first. */
  items: AssistantItem[];
  /** From the start, though the line may still be opening, until it ends. */
  isActive: boolean;
  /** The line stands, yet the assistant has neither greeted nor answered for a while. */
  isSilent: boolean;
}

const KEEP_ALIVE = 60_000;
/** An opening or an answer that takes longer may never come. */
const PATIENCE = 30_000;

type Frame = Record<string, unknown>;

/** What the assistant says; nothing where a frame says something else. */
function readFrame(text: string): MensagemData | undefined {
  const frame = parseJson<Frame>(text);
  if (frame?.status !== 'MESSAGE') return undefined;
  const { body, items } = (frame.elements ?? {}) as Frame;
  const replies = (Array.isArray(items) ? items : []).flatMap((item: Frame | null) => {
    const title = textIn(item?.title);
    return title ? [{ title, value: textIn(item?.value) ?? title }] : [];
  });
  return {
    status: 'MESSAGE',
    received: true,
    message: textIn(frame.message),
    file: textIn(frame.file),
    fileName: textIn(frame.fileName),
    mime_type: textIn(frame.mime_type) ?? textIn(frame.mimeType),
    timestamp: textIn(frame.timestamp),
    elements: { body: textIn(body), items: replies },
  };
}

/** One talk with the assistant. It ends with its line, and nobody keeps it. */
export function createConversation(cartao: Cartao) {
  const { numero: userId, nome, nomeSocial } = cartao;
  const userName = nomeSocial || nome;
  const change = createEvent<[]>();
  let state: ConversaState = { items: [], isActive: true, isSilent: false };
  let socket: Socket | undefined;
  let isOpen = false;
  let stopKeepAlive = () => {};
  let stopWaiting = () => {};

  function set(next: Partial<ConversaState>) {
    state = { ...state, ...next };
    change.emit();
  }

  const add = (item: Omit<AssistantItem, 'id'>) =>
    set({ items: [{ ...item, id: generateUniqueKey() }, ...state.items] });

  /** Changes how the member's last messages stand, those that nothing has followed. */
  function markLast(next: (envio?: Envio) => Envio | undefined) {
    const followed = state.items.findIndex(
      ({ received, status }) => received || status !== 'MESSAGE',
    );
    const count = followed < 0 ? state.items.length : followed;
    set({
      items: state.items.map((item, place) =>
        place < count ? { ...item, envio: next(item.envio) } : item,
      ),
    });
  }

  // ---- The line ----

  function open() {
    close();
    set({ isActive: true, isSilent: false });
    stopWaiting = clock.after(PATIENCE, end);
    try {
      socket = sockets.open(WS_ENDPOINTS, {
        onOpen() {
          isOpen = true;
          stopKeepAlive = clock.every(KEEP_ALIVE, () => socket?.send(''));
          const opening = { status: 'CONNECTED', timestamp: `${clock.now()}` };
          send({ ...opening, userId, userName });
          sendWaiting();
        },
        onText: hear,
        onError: end,
        onClose: end,
      });
    } catch {
      end();
    }
  }

  const send = (frame: object) => socket?.send(JSON.stringify(frame));

  function close() {
    isOpen = false;
    stopKeepAlive();
    stopWaiting();
    socket?.close();
    socket = undefined;
  }

  function end() {
    close();
    markLast((envio) => (envio === 'waiting' ? 'unsent' : (envio ?? 'unanswered')));
    set({ isActive: false });
  }

  function hear(text: string) {
    const message = readFrame(text);
    if (!message) return;
    stopWaiting();
    markLast(() => undefined);
    set({ isSilent: false });
    add(message);
  }

  // ---- What the member sends ----

  function sendWaiting() {
    if (!isOpen) return;
    const waiting = state.items.filter(({ envio }) => envio === 'waiting');
    for (const { envio, ...frame } of waiting.reverse()) send(frame);
    markLast((envio) => (envio === 'waiting' ? undefined : envio));
    set({ isSilent: false });
    stopWaiting();
    // It may only be slow: the line stays, and the member decides.
    stopWaiting = clock.after(PATIENCE, () => {
      markLast(() => 'unanswered');
      set({ isSilent: true });
    });
  }

  function addOwn(content: Omit<AssistantItem, 'id'>) {
    // A file may be ready only after the line has ended.
    add({ ...content, envio: state.isActive ? 'waiting' : 'unsent' });
    sendWaiting();
  }

  const now = () => `${clock.now() / 1000}`;

  function sendMessage(message: string) {
    if (message) addOwn({ status: 'MESSAGE', timestamp: now(), message, userId, userName });
  }

  function sendFile(file: string, fileName: string, mime_type: string) {
    const sent = { status: 'MESSAGE', file, fileName, mime_type, timestamp: now() };
    addOwn({ ...sent, userId, userName: nome });
  }

  /** Below a line, with what the last conversation didn't get. */
  function restart() {
    // The second half of a double press.
    if (state.isActive && !state.isSilent) return;
    const unsent = state.items.filter(({ envio }) => envio === 'unsent');
    set({ items: state.items.filter((item) => !unsent.includes(item)) });
    const [newest] = state.items;
    if (newest && newest.status !== 'SPACER')
      add({ status: 'SPACER', timestamp: `${clock.now()}` });
    const waiting = unsent.map((item) => ({ ...item, envio: 'waiting' as const }));
    set({ items: [...waiting, ...state.items] });
    open();
  }

  return {
    state: () => state,
    onChange: change.on,
    /** Returns what ends it. */
    enter() {
      open();
      return close;
    },
    sendMessage,
    sendFile,
    restart,
  };
}
