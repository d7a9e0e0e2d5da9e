import { MASKS, type MaskSlot } from '@/core/config';
import {
  digitsOf,
  formatarValor,
  formataTelefone,
  isNationalPhone,
  phoneDigits,
} from '@/core/format';

/** How a field shows what it stores, and what it stores of a typed text. */
export interface TextFormat {
  show(value: unknown): string;
  read(text: string): string | number;
}

export type Mask = readonly MaskSlot[] | ((text: string) => readonly MaskSlot[]);

export const plain: TextFormat = { show: (value) => String(value ?? ''), read: (text) => text };

/** Shows the value in the mask and stores it without the mask's own characters. */
export function masked(mask: Mask): TextFormat {
  const fill = (text: string) => {
    const slots = typeof mask === 'function' ? mask(text) : mask;
    let rest = text;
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
  return { show: (value) => fill(plain.show(value)).shown, read: (text) => fill(text).value };
}

export const anyPhone = (text: string) =>
  digitsOf(text).length > 10 ? MASKS.MOBILE_PHONE : MASKS.PHONE;

/** Without its "+" the country's code would become an area code at the next digit. */
const isCountryBegun = (text: string) => /^\s*\+\s*5{0,2}\s*$/.test(text);

/**
 * No mask for telephones has a place for the country's code, nor for 0800 and its like, which have no
 * area code.
 */
export function telephone(mask: Mask): TextFormat {
  const { show, read } = masked(mask);
  return {
    show(value) {
      const text = plain.show(value);
      if (isCountryBegun(text)) return text;
      const digits = phoneDigits(text);
      if (isNationalPhone(digits)) return formataTelefone(digits);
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
  const write = (text: string) => {
    const clean = text.replaceAll('.', ',').replace(/[^\d,]/g, '');
    const [, whole = '', comma = '', decimals = ''] = pattern.exec(clean) ?? [];
    return whole + (comma || decimals ? ',' : '') + decimals;
  };
  return { show: (value) => write(plain.show(value)), read: write };
}
