import { WS_ENDPOINTS } from '@/core/config';
import type { Cartao } from '@/core/member';
import { parseJson } from '@/core/util/json';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { clock } from '@/platform/clock';
import { createEvent } from '@/platform/event';
import { LINE_HOLDS, type Socket, sockets } from '@/platform/sockets';
import { longestWay, type MensagemData, textIn, textOf } from '../conversation/records';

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

const sizeOf = (item: AssistantItem) => (item.file ?? textOf(item)).length;

/** One talk with the assistant. It ends with its line, and nobody keeps it. */
export function createConversation(cartao: Cartao) {
  const { numero: userId, nome, nomeSocial } = cartao;
  const userName = nomeSocial || nome;
  const change = createEvent<[]>();
  let state: ConversaState = { items: [], isActive: true, isSilent: false };
  let socket: Socket | undefined;
  let isOpen = false;
  let isGreeted = false;
  /** The member's own that have left, and no answer has followed: they may still wait in the line. */
  let underWay: string[] = [];
  let stopKeepAlive = () => {};
  let stopWaiting = () => {};

  function set(next: Partial<ConversaState>) {
    state = { ...state, ...next };
    change.emit();
  }

  const add = (item: Omit<AssistantItem, 'id'>) =>
    set({ items: [{ ...item, id: generateUniqueKey() }, ...state.items] });

  const waiting = () => state.items.filter(({ envio }) => envio === 'waiting').reverse();
  const unanswered = () => state.items.filter(({ id }) => underWay.includes(id));

  function mark(items: AssistantItem[], envio?: Envio) {
    set({ items: state.items.map((item) => (items.includes(item) ? { ...item, envio } : item)) });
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
    isGreeted = false;
    underWay = [];
    stopKeepAlive();
    stopWaiting();
    socket?.close();
    socket = undefined;
  }

  function end() {
    mark(unanswered(), 'unanswered');
    mark(waiting(), 'unsent');
    close();
    set({ isActive: false });
  }

  function hear(text: string) {
    const message = readFrame(text);
    if (!message) return;
    stopWaiting();
    mark(unanswered());
    set({ isSilent: false });
    add(message);
    // The greeting answers the opening alone.
    if (isGreeted) underWay = [];
    isGreeted = true;
    if (waiting().length > 0) sendWaiting();
  }

  // ---- What the member sends ----

  /** What the line can't hold yet waits for an answer to what left before. */
  function sendWaiting() {
    if (!isOpen) return;
    for (const item of waiting()) {
      const { envio, ...frame } = item;
      const size = [item, ...unanswered()].reduce((sum, each) => sum + sizeOf(each), 0);
      if (size > LINE_HOLDS.characters) continue;
      underWay.push(item.id);
      send(frame);
      mark([item]);
    }
    set({ isSilent: false });
    stopWaiting();
    // It may only be slow: the line stays, and the member decides.
    stopWaiting = clock.after(PATIENCE + longestWay(unanswered()), () => {
      mark(unanswered(), 'unanswered');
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
    const isUnsent = ({ envio }: AssistantItem) => envio === 'unsent' || envio === 'waiting';
    const unsent = state.items.filter(isUnsent);
    set({ items: state.items.filter((item) => !isUnsent(item)) });
    const [newest] = state.items;
    if (newest && newest.status !== 'SPACER')
      add({ status: 'SPACER', timestamp: `${clock.now()}` });
    set({ items: [...unsent, ...state.items] });
    mark(unsent, 'waiting');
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
