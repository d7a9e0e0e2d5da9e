import { MASKS, type MaskSlot } from '@/core/config';
import {
  digitsOf,
  formatarValor,
  formataTelefone,
  isNationalPhone,
  phoneDigits,
  plainSigns,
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

/** Shows the value in the mask and stores it without the mask's own characters. */
export function masked(mask: Mask): TextFormat {
  const fill = (text: string) => {
    const slots = typeof mask === 'function' ? mask(text) : mask;
    let rest = plainSigns(text);
    let [shown, value, literals] = ['', '', ''];
    for (const slot of slots) {
      if (typeof slot === 'string') {
        // Written only before the next typed character, so that it can be deleted.
        literals += slot;
        continue;
      }
      const at = rest.search(slot);
      if (at < 0) break;
      shown += literals + rest.charAt(at);
      value += rest.charAt(at);
      literals = '';
      rest = rest.slice(at + 1);
    }
    return { shown, value };
  };
  return { show: (value) => fill(write(value)).shown, read: (text) => fill(text).value };
}

export const anyPhone = (text: string) =>
  digitsOf(text).length > 10 ? MASKS.MOBILE_PHONE : MASKS.PHONE;

const roomIn = (mask: Mask, text: string) =>
  (typeof mask === 'function' ? mask(text) : mask).filter((slot) => typeof slot !== 'string')
    .length;

/** Without its "+" the country's code would become an area code at the next digit. */
const isCountryBegun = (text: string) => /^\s*\+\s*5{0,2}\s*$/.test(text);

/**
 * No mask for telephones has a place for the country's code, nor for 0800 and its like, which have no
 * area code.
 */
export function telephone(mask: Mask): TextFormat {
  const { show, read } = masked(mask);
  return {
    show(value, isOnFile) {
      const text = write(value);
      if (isCountryBegun(text)) return text;
      const digits = phoneDigits(text);
      // In the mask, a number without its area code or its ninth digit would read as another one.
      const isOther = isOnFile && digits.length !== roomIn(mask, digits);
      if (isOther || isNationalPhone(digits)) return formataTelefone(digits);
      // Only a whole number tells what its zero belongs to.
      return digits.startsWith('0') ? digits : show(digits);
    },
    read: (text) => (isCountryBegun(text) ? text : read(phoneDigits(text))),
  };
}

/** The amount whose last two digits are the cents, up to 99 million. Nothing typed is the text "0". */
export const money: TextFormat = {
  show: (value) => (Number(value) ? `R$ ${formatarValor(Number(value))}` : ''),
  read: (text) => Number(text.replace(/\D/g, '').slice(0, 10)) / 100 || '0',
};

/** A comma comes by itself after the last whole place. */
export function decimal(integerPlaces = 3, decimalPlaces = 2): TextFormat {
  const pattern = new RegExp(`^(\\d{1,${integerPlaces}})(,?)(\\d{0,${decimalPlaces}})`);
  const round = (text: string) => {
    const clean = text.replaceAll('.', ',').replace(/[^\d,]/g, '');
    const [, whole = '', comma = '', decimals = ''] = pattern.exec(clean) ?? [];
    return whole + (comma || decimals ? ',' : '') + decimals;
  };
  return { show: (value) => round(write(value)), read: round };
}
