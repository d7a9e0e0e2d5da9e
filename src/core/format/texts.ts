import type { Maybe } from '@/core/maybe';

const ACCENTED = 'áàãâäÁÀÃÂÄéèêëÉÈÊËíìîïÍÌÎÏóòôõöÓÒÔÕÖúùûüÚÙÛÜçÇñÑ';

/** Plain letters for the accented ones of Portuguese and its neighbours. */
export const removerAcentos = (text: Maybe<string>) =>
  (text ?? '').replace(/[À-ÿ]/g, (letter) =>
    ACCENTED.includes(letter) ? letter.normalize('NFD').charAt(0) : letter,
  );

/** What is left of a number that was typed or formatted. */
export const digitsOf = (value: unknown) => String(value ?? '').replace(/\D/g, '');

/** How texts are compared: without accents, letter case and outer blanks. */
export const formataTextoParaComparacao = (text?: Maybe<string>) =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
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
