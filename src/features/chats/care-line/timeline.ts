import { type Dia, formatDate, newDate, validDate } from '@/core/format';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { clock } from '@/platform/clock';
import { type MensagemData, textOf } from '../conversation/records';
import type { AssuntoChat, MensagemHistorico } from './records';
import { getChatAttachmentUrl } from './services';

/**
 * How far a message of the member's own has come; nothing once the care team has it.
 * - `waiting`: for the line. It has never left.
 * - `sent`: over a line that seemed to be open.
 * - `doubt`: nobody has said that it arrived.
 * - `unsent`: it isn't there.
 */
export type Envio = 'waiting' | 'sent' | 'doubt' | 'unsent';

export interface ChatItem extends MensagemData {
  id: string;
  /** Unix seconds. */
  timestamp: number;
  /** The app says it, between the messages. */
  type?: 'info';
  envio?: Envio;
  /** When it last left, in Unix seconds: perhaps long after it was written. */
  sentAt?: number;
  /** It was `sent`, and should have arrived by now. */
  isLate?: boolean;
  /** The same at each try. */
  idMensagemCliente?: number;
  /** It comes from the history, whose times are exact. */
  isKept?: boolean;
}

/** Whether a message of the member's own may be lost: it says so. */
export const isUncertain = ({ envio, isLate = false }: ChatItem) =>
  envio === 'sent' ? isLate : envio !== undefined;

export const seconds = (date: Date) =>
  Math.floor((validDate(date) ?? clock.date()).getTime() / 1000);

export const fromHistory = ({
  mensagem,
  origem,
  tsCriacao,
  anexos,
}: MensagemHistorico): ChatItem => {
  const [anexo] = anexos ?? [];
  return {
    id: generateUniqueKey(),
    status: 'MESSAGE',
    received: origem === 'COLABORADOR' || origem === 'SISTEMA',
    message: mensagem ?? '',
    timestamp: seconds(newDate(tsCriacao ?? '', true)),
    isKept: true,
    ...(anexo?.id != null && {
      file: getChatAttachmentUrl(anexo.id),
      mime_type: anexo.mimetype ?? '',
    }),
  };
};

/** The member chooses what to talk about by a press on one of them. */
export const subjectChoice = (assuntos: AssuntoChat[]): ChatItem => ({
  id: 'assuntos',
  status: 'MESSAGE',
  received: true,
  message: assuntos.length
    ? 'Como podemos ajudar?'
    : 'No momento não há assuntos para conversar por aqui.',
  timestamp: seconds(clock.date()),
  elements: { items: assuntos.map(({ nome, valor }) => ({ title: nome, value: valor ?? '' })) },
});

export const protocolOf = (protocolo: number | string) => `Protocolo de atendimento: ${protocolo}`;

const MINUTE = 60;
const HOUR = 60 * MINUTE;

const isSaidAlike = (a: ChatItem, b: ChatItem) =>
  !a.type &&
  Boolean(a.received) === Boolean(b.received) &&
  textOf(a).trim() === textOf(b).trim() &&
  Boolean(a.file) === Boolean(b.file);

const isOfSameMinute = (a: ChatItem, b: ChatItem) =>
  Math.floor(a.timestamp / MINUTE) % 60 === Math.floor(b.timestamp / MINUTE) % 60;

/** Whether a message that came or went over the line is that one of the history. */
export function isOnce(live: ChatItem, kept: ChatItem) {
  if (!isSaidAlike(live, kept)) return false;
  const { received, timestamp, sentAt } = live;
  const later = kept.timestamp - timestamp;
  // The care team's wall clock may stand in another time zone of the country than the phone.
  if (received) return isOfSameMinute(live, kept) && Math.abs(later) < 5 * HOUR;
  // The member's own have the phone's time until then. What has never left can't be there.
  if (sentAt === undefined) return false;
  return later >= -5 * MINUTE && kept.timestamp - sentAt <= 5 * MINUTE;
}

/**
 * Lays a part of the history over what is shown, both the newest first: what is there already stays
 * where it is, each message once. Messages have no id, so they are known by author, text and time.
 */
export function merge(shown: ChatItem[], history: ChatItem[], isOlder = false) {
  const merged = [...shown];
  const known = new Set<ChatItem>();

  const isKnown = (isIt: (item: ChatItem, entry: ChatItem) => boolean) => (entry: ChatItem) => {
    const place = merged.findLastIndex((item) => !known.has(item) && isIt(item, entry));
    const found = merged[place];
    if (!found) return false;
    const { timestamp } = entry;
    const kept = found.isKept ? found : { ...found, timestamp, isKept: true, envio: undefined };
    merged[place] = kept;
    known.add(kept);
    return true;
  };

  const isThere = isKnown(
    (item, entry) =>
      !!item.isKept && item.timestamp === entry.timestamp && isSaidAlike(item, entry),
  );
  const hasComeLive = isKnown((item, entry) => !item.isKept && isOnce(item, entry));

  // The oldest first: of two that say the same, the earlier one has arrived.
  const oldestFirst = [...history].reverse();
  const fresh = oldestFirst.filter((entry) => !isThere(entry)).filter((each) => !hasComeLive(each));
  const reachesKnown = !fresh.includes(oldestFirst[0] as ChatItem);
  // Within a second nothing but their order tells which one came first.
  if (isOlder) return { merged: [...merged, ...fresh.reverse()], reachesKnown };
  for (const entry of fresh) {
    const older = merged.findIndex((each) => each.isKept && each.timestamp <= entry.timestamp);
    merged.splice(older < 0 ? merged.length : older, 0, entry);
  }
  return { merged, reachesKnown };
}

const dateOf = ({ timestamp }: ChatItem) => new Date(timestamp * 1000);
const dayOf = (item: ChatItem) => formatDate(dateOf(item));

export type Protocolos = Record<string, number | string>;

/** The protocols by day. Of several on one day the earliest is named. */
export const protocolsOf = (entries: MensagemHistorico[]): Protocolos =>
  Object.fromEntries(
    entries.flatMap((entry) =>
      entry.protocolo ? [[dayOf(fromHistory(entry)), entry.protocolo]] : [],
    ),
  );

const info = (name: string, { id, timestamp }: ChatItem, message: string): ChatItem => ({
  id: `${name}-${id}`,
  type: 'info',
  message,
  timestamp,
});

/** Puts its date before the messages of a day and, unless it is today, its protocol after them. */
export function withDays(items: ChatItem[], protocolos: Protocolos, today: Dia) {
  const days = items.map(dayOf);
  return items.flatMap((item, index) => {
    const day = days[index] ?? '';
    const protocolo = protocolos[day];
    const isLast = day !== days[index - 1];
    const isFirst = day !== days[index + 1];
    return [
      ...(isLast && day !== today && protocolo != null
        ? [info('protocolo', item, protocolOf(protocolo))]
        : []),
      item,
      ...(isFirst ? [info('dia', item, formatDate(dateOf(item), 'DD MMMM YYYY'))] : []),
    ];
  });
}
