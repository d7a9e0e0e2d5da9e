import { MASKS, type MaskSlot } from '@/core/config';
import {
  digitsOf,
  formatarValor,
  formataTelefone,
  isNationalPhone,
  phoneDigits,
  plainSigns,
  validateAnyPhone,
  validateMobilePhone,
} from '@/core/format';

/** How a field shows what it stores, and what it stores of a typed text. */
export interface TextFormat {
  /** `isOnFile`: nobody has typed it here. */
  show(value: unknown, isOnFile?: boolean): string;
  read(text: string): string | number;
  /**
   * The field goes on showing what was typed, whatever is read from it: rewritten, a text loses the word
   * that the phone is still composing.
   */
  keepsTyped?: boolean;
  /** Whether a text has more signs than there is room for, so that reading it would drop some. */
  isOver?(text: string): boolean;
  /** What is too much shows, for the form to refuse it. Elsewhere the field takes no sign too many. */
  takesMore?: boolean;
  /** What was typed, with what the field doesn't show of it: `before` is the same of the text before. */
  goOn?(text: string, before: string): string;
}

export type Mask = readonly MaskSlot[] | ((text: string) => readonly MaskSlot[]);

const write = (value: unknown) => String(value ?? '');

/** For passwords: letter by letter as typed. */
export const exact: TextFormat = { show: write, read: (text) => text, keepsTyped: true };

/** In the signs of any keyboard. */
export const plain: TextFormat = {
  // What is typed follows the last letter of a text that its register has padded.
  show: (value, isOnFile) => (isOnFile ? write(value).replace(/ {3,}$/, '') : write(value)),
  read: plainSigns,
  keepsTyped: true,
};

/** Also without the blanks around it, such as the one that phones add to a word that they suggest. */
export const trimmed: TextFormat = { ...plain, read: (text) => plainSigns(text).trim() };

/** A number that is only a text, and should be no longer than this. */
export const short = (length: number): TextFormat => ({
  ...trimmed,
  isOver: (text) => plainSigns(text).trim().length > length,
  takesMore: true,
});

/**
 * Shows the value in the mask and stores it without the mask's own characters. A mask may have room for
 * more than there should be: what is over the `length` shows, and is refused.
 */
export function masked(mask: Mask, length?: number): TextFormat {
  const fill = (text: string) => {
    const slots = typeof mask === 'function' ? mask(text) : mask;
    let rest = plainSigns(text);
    let [shown, value, literals] = ['', '', ''];
    let last: RegExp | undefined;
    for (const slot of slots) {
      if (typeof slot === 'string') {
        // Written only before the next typed character, so that it can be deleted.
        literals += slot;
        continue;
      }
      const at = rest.search(slot);
      if (at < 0) return { shown, value, isOver: false };
      shown += literals + rest.charAt(at);
      value += rest.charAt(at);
      literals = '';
      rest = rest.slice(at + 1);
      last = slot;
    }
    return { shown, value, isOver: last?.test(rest) ?? false };
  };
  return {
    show: (value) => fill(write(value)).shown,
    read: (text) => fill(text).value,
    isOver: (text) => (length ? fill(text).value.length > length : fill(text).isOver),
    takesMore: length !== undefined,
  };
}

export const anyPhone = (text: string) =>
  digitsOf(text).length > 10 ? MASKS.MOBILE_PHONE : MASKS.PHONE;

const roomIn = (mask: Mask, text: string) =>
  (typeof mask === 'function' ? mask(text) : mask).filter((slot) => typeof slot !== 'string')
    .length;

/** Without its "+" the country's code would become an area code at the next digit. */
const isCountryBegun = (text: string) => /^\s*\+\s*5{0,2}\s*$/.test(text);

/** With the country's code. */
const LONGEST_PHONE = 13;

/** Typed without its "+", it becomes an area code first. The whole number tells what it is. */
function typedNumber(text: string) {
  // In brackets, 55 is an area code.
  const digits = phoneDigits(/\D/.test(text) ? text : `(${text})`).slice(0, LONGEST_PHONE);
  const national = digits.replace(/^55/, '');
  // 55 is also the area code of mobiles, to which one digit too many was added.
  const isOwn =
    digits.length < 12 || (digits.length === 12 && validateMobilePhone(digits.slice(0, 11)));
  return !isOwn && validateAnyPhone(national) ? national : digits;
}

/**
 * No mask for telephones has a place for the country's code, nor for 0800 and its like, which have no
 * area code.
 */
export function telephone(mask: Mask): TextFormat {
  const { show } = masked(mask);
  return {
    show(value, isOnFile) {
      const text = write(value);
      if (isCountryBegun(text)) return text;
      const digits = isOnFile ? phoneDigits(text) : typedNumber(text);
      // In the mask, a number without its area code or its ninth digit would read as another one.
      const isOther = isOnFile && digits.length !== roomIn(mask, digits);
      if (isOther || isNationalPhone(digits)) return formataTelefone(digits);
      // Only a whole number tells what its zero belongs to.
      if (digits.startsWith('0')) return digits;
      return show(digits) + digits.slice(roomIn(mask, digits));
    },
    read: (text) => (isCountryBegun(text) ? text : typedNumber(text)),
    isOver: (text) => digitsOf(text).length > 10 && !validateMobilePhone(digitsOf(text)),
    takesMore: true,
  };
}

/** The amount whose last two digits are the cents, up to 99 million. Nothing typed is the text "0". */
export const money: TextFormat = {
  show: (value) => (Number(value) ? `R$ ${formatarValor(Number(value))}` : ''),
  read: (text) => Number(text.replace(/\D/g, '').slice(0, 10)) / 100 || '0',
};

/** "1.234.567", also while the last group is still on its way; but neither "0.125" nor "1.2345". */
const THOUSANDS = /^[1-9]\d{0,2}(\.\d{3})+(\.\d{0,2})?(?=,|$)/;

/** A comma comes by itself after the last whole place. */
export function decimal(integerPlaces = 3, decimalPlaces = 2): TextFormat {
  const pattern = new RegExp(`^(\\d{1,${integerPlaces}})(,?)(\\d{0,${decimalPlaces}})`);
  const round = (text: string) => {
    const clean = text.replaceAll('.', ',').replace(/[^\d,]/g, '');
    const [, whole = '', comma = '', decimals = ''] = pattern.exec(clean.replace(/^,/, '0,')) ?? [];
    return whole + (comma || decimals ? ',' : '') + decimals;
  };
  function read(text: string) {
    const [thousands = ''] = THOUSANDS.exec(text.trim()) ?? [];
    const whole = digitsOf(thousands);
    const isWhole = whole !== '' && whole.length <= integerPlaces;
    return round(isWhole ? text.trim().replace(thousands, whole) : text);
  }
  return {
    show: (value) => round(write(value)),
    read,
    isOver: (text) => digitsOf(read(text)).length < digitsOf(text).length,
    // A point doesn't show as one, and may turn out to part thousands.
    goOn(text, before) {
      const shown = read(before);
      return text.startsWith(shown) ? before + text.slice(shown.length) : text;
    },
  };
}
