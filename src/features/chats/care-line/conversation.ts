import { type ApiError, quietly } from '@/core/http';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { appEvents } from '@/platform/appEvents';
import { clock, commonClock } from '@/platform/clock';
import { device } from '@/platform/device';
import { createEvent } from '@/platform/event';
import { longestWay, textOf } from '../conversation/records';
import { closingInfo, frameOf, fromSocket } from './frames';
import { type Line, openLine } from './line';
import type {
  AssuntoChat,
  ChatMonitoramentoSocketMessage,
  LinhaCuidadoChat,
  MensagemHistorico,
} from './records';
import { getChatHistory, getUltimoAtendimento, isAberto, openChat } from './services';
import {
  type ChatItem,
  type Envio,
  fromHistory,
  isOnce,
  merge,
  type Protocolos,
  protocolsOf,
} from './timeline';

interface ChatState {
  /** Whether a conversation is open: the next text would else begin a second one. */
  check: 'asked' | 'failed' | 'done';
  error?: ApiError;
  selectedAssunto?: AssuntoChat;
  /** The code of the open conversation. */
  chat?: string;
  /** Nobody has said that the line is down. */
  connected: boolean;
  /** The care team has said goodbye, or the line has: only a new beginning leads on. */
  hasEnded: boolean;
  /** The newest first. */
  items: ChatItem[];
  protocolos: Protocolos;
  /** The next page of the history; none after the last. */
  nextPage?: number;
  isUpdating: boolean;
  pageError?: ApiError;
}

const BEGINNING: ChatState = {
  check: 'asked',
  connected: true,
  hasEnded: false,
  items: [],
  protocolos: {},
  nextPage: 0,
  isUpdating: false,
};

/** The subject of an open conversation that isn't offered any more. */
const OTHER: AssuntoChat = { nome: 'MONITORAMENTO', valor: null };

const GREETING = 'Olá! Como podemos ajudar?';

/** The care team's side repeats what it got. Until then a message is said to be on its way. */
const TRUST = 2000;

/** Without that, the history is asked. */
const PATIENCE = 10_000;

/** A line that was left for longer may be dead, and a phone that slept isn't told. */
const LONG_SLEEP = 30_000;

/** In Unix seconds, as the history tells it. */
const now = () => Math.floor(commonClock.now() / 1000);

interface Opening {
  linhaCuidado: LinhaCuidadoChat;
  assuntos: AssuntoChat[];
  /** How the care team is told who writes. */
  nome: string;
}

/** One visit to the chat of a care line. Whatever is written is there once, or visibly unsent. */
export function createConversation({ linhaCuidado, assuntos, nome }: Opening) {
  const change = createEvent<[]>();
  let state = BEGINNING;
  let line: Line | undefined;
  let isOpening = false;
  let stopWaiting = () => {};
  let stopTrusting = () => {};
  /** Another one for each beginning: answers to a former one come too late. */
  let visit = {};

  function set(next: Partial<ChatState>) {
    state = { ...state, ...next };
    change.emit();
  }

  const add = (item: ChatItem) => set({ items: [item, ...state.items] });

  /** The member's own that stand so, the oldest first. */
  const ownMessages = (...envios: Envio[]) =>
    state.items.filter(({ envio }) => envio && envios.includes(envio)).reverse();

  function mark(items: ChatItem[], envio: Envio | undefined) {
    if (items.length === 0) return;
    const ids = new Set(items.map(({ id }) => id));
    const way = envio === 'sent' ? { envio, sentAt: now(), isLate: false } : { envio };
    set({ items: state.items.map((each) => (ids.has(each.id) ? { ...each, ...way } : each)) });
  }

  /** They count as arrived for a moment, in which most of them do. */
  function markSent(items: ChatItem[]) {
    mark(items, 'sent');
    stopTrusting();
    stopTrusting = clock.after(TRUST, () => {
      const late = (item: ChatItem) => (item.envio === 'sent' ? { ...item, isLate: true } : item);
      if (ownMessages('sent').length > 0) set({ items: state.items.map(late) });
    });
  }

  // ---- The history ----

  /** A page of the history. Nothing when nobody waits for it any more. */
  async function loadPage(page: number) {
    const asked = visit;
    const { selectedAssunto } = state;
    if (!selectedAssunto) return undefined;
    const outcome = await quietly(() =>
      getChatHistory(linhaCuidado.id, selectedAssunto.valor, page),
    );
    if (asked !== visit) return undefined;
    if (!outcome.ok) return { error: outcome.error };
    const { list, totalPages } = outcome.data;
    // An opening without a text, such as one for a file that follows, leaves an empty one.
    const entries = (list ?? []).filter(({ mensagem, anexos }) => mensagem || anexos?.length);
    return { entries, next: page + 1 < (totalPages ?? 0) ? page + 1 : undefined };
  }

  function show(items: ChatItem[], entries: MensagemHistorico[]) {
    set({ items, protocolos: { ...protocolsOf(entries), ...state.protocolos } });
  }

  async function getMoreMessages() {
    const { nextPage, isUpdating } = state;
    if (nextPage === undefined || isUpdating) return;
    set({ isUpdating: true, pageError: undefined });
    const page = await loadPage(nextPage);
    if (page?.entries) {
      const isOlder = nextPage > 0;
      show(merge(state.items, page.entries.map(fromHistory), isOlder).merged, page.entries);
      set({ nextPage: page.next });
    }
    // Meanwhile it may have come another way.
    const isMissing = state.nextPage === nextPage;
    if (page) set({ isUpdating: false, pageError: isMissing ? page.error : undefined });
  }

  /** What came and what arrived while nobody told. False when the history can't say. */
  async function catchUp() {
    const doubted = ownMessages('doubt').map(({ id }) => id);
    const entries: MensagemHistorico[] = [];
    let next: number | undefined;
    for (let number: number | undefined = 0; number !== undefined; ) {
      const page: Awaited<ReturnType<typeof loadPage>> = await loadPage(number);
      if (!page?.entries) return false;
      entries.push(...page.entries);
      next = page.next;
      const { merged, reachesKnown } = merge(state.items, entries.map(fromHistory));
      // More may have been written than one page holds.
      const isTorn = !reachesKnown && state.items.some(({ isKept }) => isKept);
      number = isTorn ? page.next : undefined;
      if (number === undefined) show(merged, entries);
    }
    // Nobody needs the first page of the history any more.
    if (state.nextPage === 0) set({ nextPage: next, pageError: undefined });
    mark(
      ownMessages('doubt').filter(({ id }) => doubted.includes(id)),
      'unsent',
    );
    return true;
  }

  // ---- The line ----

  function connect(codigo: string) {
    line?.close();
    line = openLine(codigo, {
      onOpen() {
        set({ connected: true });
        sendWaiting();
        void catchUp();
      },
      onFrame: (frame) => void hear(frame),
      onDown(hasEnded) {
        mark(ownMessages('sent'), 'doubt');
        set({ connected: false, hasEnded });
        if (hasEnded) void giveUp();
      },
      async onSilence() {
        const heard = () => state.items.filter(({ received }) => received).length;
        const before = heard();
        if ((await catchUp()) && heard() > before) reconnect();
        else sendWaiting();
      },
    });
  }

  function reconnect() {
    mark(ownMessages('sent'), 'doubt');
    line?.reconnect();
  }

  function disconnect() {
    stopWaiting();
    stopTrusting();
    line?.close();
    line = undefined;
  }

  /** Nothing more is sent: what has not arrived by now says so. */
  async function giveUp() {
    const asked = visit;
    mark(ownMessages('waiting'), 'unsent');
    mark(ownMessages('sent'), 'doubt');
    if (!(await catchUp()) && asked === visit) mark(ownMessages('doubt'), 'unsent');
  }

  async function hear(frame: ChatMonitoramentoSocketMessage) {
    const { tipo, origem, situacao } = frame;
    if (tipo !== 'mensagem' && tipo !== 'situacao') return;
    const asked = visit;
    const item = fromSocket(frame);
    if (origem === 'CLIENTE') {
      const [arrived] = ownMessages('sent', 'doubt', 'unsent').filter(
        (own) => textOf(own).trim() === textOf(item).trim(),
      );
      if (arrived) mark([arrived], undefined);
      // Written on another page or device: the history has it.
      else await catchUp();
    } else if (textOf(item) || item.file) {
      // The history may have been faster, or the team says the same twice: it knows.
      const isThere = state.items.some((each) => each.isKept && isOnce(item, each));
      const isKnown = isThere && (await catchUp());
      if (asked === visit && !isKnown) add(item);
    }
    if (asked !== visit) return;
    if (tipo === 'situacao' && situacao === 'FECHADO') {
      disconnect();
      add(closingInfo(frame));
      set({ chat: undefined, connected: false, hasEnded: true });
      void giveUp();
    } else sendWaiting();
  }

  // ---- Sending ----

  const isFileUnderWay = () => ownMessages('sent').some(({ file }) => file);

  /** A file waits for the one before to arrive: see `LINE_HOLDS`. */
  function sendWaiting() {
    const waiting = ownMessages('waiting');
    const nextFile = isFileUnderWay() ? undefined : waiting.find(({ file }) => file);
    const leaving = waiting.filter((item) => !item.file || item === nextFile);
    if (!line?.isOpen() || leaving.length === 0) return;
    const { selectedAssunto, chat: chatCodigo } = state;
    const talk = { assunto: selectedAssunto?.valor, chatCodigo, nome };
    for (const item of leaving) line.send(frameOf(item, talk));
    markSent(leaving);
    // What leaves after a file arrives after it.
    const patience = PATIENCE + longestWay(ownMessages('sent'));
    stopWaiting();
    stopWaiting = clock.after(patience, checkArrival);
  }

  /** Without an echo the history is asked. A line that lost something is dead. */
  async function checkArrival() {
    const unheard = ownMessages('sent').map(({ id }) => id);
    if (unheard.length === 0) return sendWaiting();
    mark(ownMessages('sent'), 'doubt');
    await catchUp();
    if (ownMessages('unsent').some(({ id }) => unheard.includes(id))) reconnect();
    else sendWaiting();
  }

  /** With all that is still unsent. A file can't go along: it follows over the line. */
  async function openChatMonitoramento() {
    const { selectedAssunto } = state;
    if (isOpening || !selectedAssunto) return;
    isOpening = true;
    const asked = visit;
    const texts = ownMessages('waiting', 'doubt', 'unsent').filter(({ file }) => !file);
    markSent(texts);
    const mensagens = texts.length ? texts.map(textOf) : [''];
    const outcome = await openChat(linhaCuidado.id, selectedAssunto.valor, mensagens);
    if (asked !== visit) return;
    isOpening = false;
    if (!outcome.ok || !outcome.data.codigo) return mark(ownMessages('waiting', 'sent'), 'unsent');

    mark(texts, outcome.data.isFound ? 'doubt' : undefined);
    set({ chat: outcome.data.codigo });
    connect(outcome.data.codigo);
  }

  function addMessage(message: Omit<ChatItem, 'id' | 'timestamp'>) {
    const idMensagemCliente = clock.now();
    const id = generateUniqueKey();
    add({ ...message, id, idMensagemCliente, timestamp: now(), envio: 'waiting' });
    if (state.chat) sendWaiting();
    else void openChatMonitoramento();
  }

  /** It may have arrived since it was given up: the history says so first. */
  async function sendAgain(item: ChatItem) {
    if (!state.chat) {
      mark([item], 'waiting');
      return openChatMonitoramento();
    }
    mark([item], 'doubt');
    const isClear = await catchUp();
    const missing = ownMessages('doubt', 'unsent').filter(({ id }) => id === item.id);
    mark(missing, isClear ? 'waiting' : 'unsent');
    sendWaiting();
  }

  // ---- From the beginning to the end ----

  async function begin() {
    const asked = visit;
    set({ check: 'asked', error: undefined });
    const outcome = await getUltimoAtendimento(linhaCuidado.id);
    if (asked !== visit) return;
    if (!outcome.ok) return set({ check: 'failed', error: outcome.error });

    const { codigo, assunto } = outcome.data;
    set({ check: 'done' });
    if (!codigo || !isAberto(outcome.data)) return;
    const selectedAssunto = assuntos.find(({ valor }) => valor === assunto) ?? OTHER;
    set({ selectedAssunto, chat: codigo });
    connect(codigo);
    void getMoreMessages();
  }

  function setSelectedAssunto(selectedAssunto: AssuntoChat) {
    const greeting = { status: 'MESSAGE', received: true, message: GREETING };
    const items = [...state.items, { ...greeting, id: generateUniqueKey(), timestamp: now() }];
    set({ selectedAssunto, items });
    void getMoreMessages();
  }

  function end() {
    visit = {};
    isOpening = false;
    disconnect();
  }

  /** After a goodbye. What was never sent stays, for the next conversation. */
  function resetChat() {
    end();
    mark(ownMessages('waiting', 'sent', 'doubt'), 'unsent');
    state = { ...BEGINNING, items: state.items.filter(({ envio }) => envio) };
    return begin();
  }

  /** Returns what ends it. */
  function enter() {
    let leftAt: number | undefined;
    const stopFollowing = appEvents.onState((app) => {
      if (app === 'background') leftAt = clock.now();
      if (app !== 'active') return;
      const hasSlept = leftAt !== undefined && clock.now() - leftAt > LONG_SLEEP;
      leftAt = undefined;
      if (!hasSlept || state.hasEnded) return;
      // An Android goes on sending a file while its member looks for the next one.
      if (device.os === 'android' && isFileUnderWay()) void catchUp();
      else reconnect();
    });
    void begin();
    return () => {
      stopFollowing();
      end();
    };
  }

  return {
    state: () => state,
    onChange: change.on,
    enter,
    begin,
    setSelectedAssunto,
    addMessage,
    sendAgain,
    getMoreMessages,
    resetChat,
  };
}
