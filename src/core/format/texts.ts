import type { Maybe } from '@/core/maybe';

const ACCENTED = 'áàãâäÁÀÃÂÄéèêëÉÈÊËíìîïÍÌÎÏóòôõöÓÒÔÕÖúùûüÚÙÛÜçÇñÑ';

/** Plain letters for the accented ones of Portuguese and its neighbours. */
export const removerAcentos = (text: Maybe<string>) =>
  (text ?? '').replace(/[À-ÿ]/g, (letter) =>
    ACCENTED.includes(letter) ? letter.normalize('NFD').charAt(0) : letter,
  );

/** What is left of a number that was typed or formatted. */
export const digitsOf = (value: unknown) => String(value ?? '').replace(/\D/g, '');

/**
 * What a search by code or by words looks for: codes are printed as "4.03.02.04-0", and registers have
 * their digits alone. A text with letters is left as it is.
 */
export const plainCode = (text: Maybe<string>) =>
  /^\P{L}*\d\P{L}*$/u.test(text ?? '') ? digitsOf(text) : (text ?? '');

/** Whatever may need another sign: a plain text, accents included, is left alone. */
const UNUSUAL = /[\t\xa0\xad\xb4\u02b0-\uffff]/;

const PLAIN_SIGNS = [
  [/[\xb4\u02bc\u2018\u2019\u201b\u2032]/g, "'"],
  [/[\u201c-\u201f\u2033]/g, '"'],
  [/[\u2010-\u2015\u2212]/g, '-'],
  [/[\t\xa0\u2000-\u200a\u202f\u205f\u3000]/g, ' '],
  // Nobody sees them, but for the joiner U+200D: it makes one emoji of several.
  [/[\xad\u200b\u200c\u200e\u200f\u202a-\u202e\u2060-\u206f\ufeff\ufffc]/g, ''],
] as const;

/**
 * A text as a desk's keyboard writes it. Phones write other quotes and dashes, and what is copied from a
 * chat or a document has blanks that never break, accents beside their letters and marks unseen.
 */
export function plainSigns(text: Maybe<string>) {
  if (!text || !UNUSUAL.test(text)) return text ?? '';
  return PLAIN_SIGNS.reduce(
    (written, [signs, plain]) => written.replace(signs, plain),
    text.normalize('NFC'),
  );
}

/**
 * How texts are compared: without accents, letter case and outer blanks, nor apostrophes, for one
 * register has "Sant'Ana" and another "Santana".
 */
export const formataTextoParaComparacao = (text?: Maybe<string>) =>
  plainSigns(text)
    .normalize('NFD')
    .replace(/[\u0300-\u036f']/g, '')
    .toLowerCase()
    .trim();

/**
 * The parts that say something, such as those of an address, so that no separator stands beside
 * nothing. Old registers pad them to the width of their column.
 */
export const joined = (separator: string, ...parts: Maybe<string | number>[]) =>
  parts
    .map((part) => String(part ?? '').trim())
    .filter(Boolean)
    .join(separator);

/** Names in title case; one-letter words stay small: "João e Maria". */
export function capitalizeString(text: Maybe<string>, lower = true) {
  if (!text) return '';
  return (lower ? text.toLowerCase() : text).replace(
    /(^|[\s'`‘’.-])([a-z\u00e0-\uffff])(?!\s|$)/g,
    (_, before: string, letter: string) => before + letter.toUpperCase(),
  );
}

const withCapital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Sentence case; with `all` every word begins with a capital. */
export const textToLowerFormatter = (text?: Maybe<string>, all = false) =>
  (text ?? '')
    .toLowerCase()
    .split(' ')
    .map((word, index) => (all || index === 0 ? withCapital(word) : word))
    .join(' ');

export const capitalizeFirstLetterOfWords = (text: Maybe<string>) =>
  textToLowerFormatter(text, true);

/** Names of cooperatives come with their line breaks written out. */
export const formataNomeSingular = (text?: Maybe<string>) => (text ?? '').replaceAll('\\n', '\n');

export const joinNames = (names?: Maybe<Maybe<string>[]>) =>
  (names ?? []).filter(Boolean).join(', ');

export interface Option<Value = unknown> {
  label?: string;
  value: Value;
}

export const getLabelForSelectOption = (options: Maybe<Option[]>, value: unknown) =>
  options?.find((option) => option.value === value)?.label ?? '';

/** Short enough for the name of an analytics event: "Linha de Cuidado Gestante" gives "ldcg". */
export const abbreviateWordWithFirstLetterFromSpacing = (text: Maybe<string>) =>
  (text ?? '')
    .split(/[ _]+/)
    .map((word) => word.charAt(0))
    .join('')
    .slice(0, 9)
    .replaceAll('-', '_')
    .toLowerCase();
