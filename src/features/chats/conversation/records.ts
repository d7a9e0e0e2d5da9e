import type { Maybe } from '@/core/maybe';

export interface RespostaRapida {
  /** On its button. */
  title: string;
  /** What is sent when it is pressed. */
  value: string;
}

/** One item of a conversation. Most of it comes from the other side, so nothing of it is certain. */
export interface MensagemData {
  id?: string;
  /** "SPACER" divides two conversations. */
  status?: Maybe<string>;
  /** It comes from the other side. */
  received?: boolean;
  message?: Maybe<string | { value?: Maybe<string> }>;
  /** A data URL, or an address of the web. */
  file?: Maybe<string>;
  fileName?: Maybe<string>;
  mime_type?: Maybe<string>;
  mimeType?: Maybe<string>;
  userName?: Maybe<string>;
  /** Unix seconds. */
  timestamp?: Maybe<string | number>;
  elements?: Maybe<{
    /** HTML in place of the message. */
    body?: Maybe<string>;
    items?: Maybe<RespostaRapida[]>;
  }>;
}

export const mediaTypeOf = ({ mime_type, mimeType }: MensagemData) => mime_type ?? mimeType ?? '';

export const textOf = ({ message }: MensagemData) =>
  (typeof message === 'object' ? message?.value : message) ?? '';

/** A text, whatever the other side sent in its place. */
export const textIn = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? `${value}` : undefined;

/** Characters a millisecond: so slowly may a file go up. */
const SLOWEST = 5;

/** How long the files of these messages may be on their way, in milliseconds. */
export const longestWay = (items: Pick<MensagemData, 'file'>[]) =>
  items.reduce((sum, { file }) => sum + (file?.length ?? 0), 0) / SLOWEST;
