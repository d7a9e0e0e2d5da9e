const ACCENTED = 'áàãâäÁÀÃÂÄéèêëÉÈÊËíìîïÍÌÎÏóòôõöÓÒÔÕÖúùûüÚÙÛÜçÇñÑ';

/** Plain letters for the accented ones of Portuguese and its neighbours. */
export const removerAcentos = <T extends string | undefined>(text: T) =>
  text?.replace(/[À-ÿ]/g, (letter) =>
    ACCENTED.includes(letter) ? letter.normalize('NFD').charAt(0) : letter,
  ) as T;

/** What is left of a number that was typed or formatted. */
export const digitsOf = (value: unknown) => String(value ?? '').replace(/\D/g, '');

/** How texts are compared: without accents, letter case and outer blanks. */
export const formataTextoParaComparacao = (text?: string) =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .trim();

/** Names in title case; one-letter words stay small: "João e Maria". */
export function capitalizeString<T extends string | undefined>(text: T, lower = true) {
  const base = lower ? text?.toLowerCase() : text;
  return base?.replace(
    /(^|[\s'`‘’.-])([a-z\u00e0-\uffff])(?!\s|$)/g,
    (_, before: string, letter: string) => before + letter.toUpperCase(),
  ) as T;
}

const withCapital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Sentence case; with `all` every word begins with a capital. */
export const textToLowerFormatter = (text = '', all = false) =>
  text
    .toLowerCase()
    .split(' ')
    .map((word, index) => (all || index === 0 ? withCapital(word) : word))
    .join(' ');

export const capitalizeFirstLetterOfWords = (text: string) => textToLowerFormatter(text, true);

/** Names of cooperatives come with their line breaks written out. */
export const formataNomeSingular = (text = '') => text.replaceAll('\\n', '\n');

export const joinNames = (names: string[] = []) => names.join(', ');

export interface Option<Value = unknown> {
  label?: string;
  value: Value;
}

export const getLabelForSelectOption = (options: Option[], value: unknown) =>
  options.find((option) => option.value === value)?.label ?? '';
