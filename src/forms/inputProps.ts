/*
 * Looks up the native input settings that suit a type of field, among them the mask its text is
 * shown with. A type without an entry gets an empty object, so callers can spread or read the
 * result without a check. The validation of required fields reads `mask` from here too.
 */
import type { TextInputProps as NativeTextInputProps } from 'react-native';
import { MASKS } from '@/core/config';
import { anyPhone, type Mask } from './textFormats';
import type { TextType } from './textTypes';

interface InputSettings
  extends Pick<
    NativeTextInputProps,
    | 'keyboardType'
    | 'autoComplete'
    | 'autoCapitalize'
    | 'autoCorrect'
    | 'placeholder'
    | 'numberOfLines'
  > {
  /**
   * Its presence also changes when a required field counts as filled: with a mask, validation
   * looks at the digits instead of the whole text. Adding one to a type that may hold letters
   * alone would make such an answer count as missing.
   */
  mask?: Mask;
}

/**
 * For texts in which each character counts: a capital or a correction put in by the keyboard would
 * change an address or a password.
 */
const exact: InputSettings = { autoCapitalize: 'none', autoCorrect: false };

/** On any other keyboard an iPhone writes curly quotes and dashes while the password is shown. */
const secret: InputSettings = { ...exact, keyboardType: 'ascii-capable' };

/**
 * 'date' is looked up here although it is no `TextType`.
 */
const settings: Partial<Record<TextType | 'date', InputSettings>> = {
  textarea: { numberOfLines: 4 },
  card: { keyboardType: 'number-pad', mask: MASKS.CARD },
  cpf: { keyboardType: 'number-pad', mask: MASKS.CPF },
  cnpj: { keyboardType: 'number-pad', mask: MASKS.CNPJ },
  cep: { keyboardType: 'number-pad', mask: MASKS.CEP, autoComplete: 'postal-code' },
  number: { keyboardType: 'number-pad' },
  decimal: { keyboardType: 'decimal-pad' },
  // One system's number pad has no comma.
  'decimal-number': { keyboardType: 'decimal-pad' },
  email: { keyboardType: 'email-address', autoComplete: 'email', ...exact },
  date: { keyboardType: 'number-pad', mask: MASKS.DATE },
  hour: { keyboardType: 'number-pad', mask: MASKS.HOUR, placeholder: 'hh:mm' },
  'mobile-phone': { keyboardType: 'number-pad', mask: MASKS.MOBILE_PHONE, autoComplete: 'tel' },
  phone: { keyboardType: 'number-pad', mask: MASKS.PHONE, autoComplete: 'tel' },
  'any-phone': { keyboardType: 'phone-pad', mask: anyPhone, autoComplete: 'tel' },
  pis: { keyboardType: 'decimal-pad', mask: MASKS.PIS },
  real: { keyboardType: 'number-pad', placeholder: 'R$ 0,00' },
  protocolo: { keyboardType: 'number-pad', mask: MASKS.PROTOCOLO },
  password: { autoComplete: 'current-password', ...secret },
  'strong-password': { autoComplete: 'new-password', ...secret },
};

/** Keyboard, mask and what the phone may fill in, by the type of a field. */
export const inputProps = (type: TextType | 'date'): InputSettings => settings[type] ?? {};
