import type { Maybe } from '@/core/maybe';
import { digitsOf } from './texts';

/** 0800 and its like have no area code: "0800 123 4567". */
const NATIONAL = /^(0[1-9]00)(\d{2,3})(\d{4})$/;

/**
 * The country's code, as phones and other apps write it before a number. It is an area code too: then
 * it stands in brackets, or before fewer digits.
 */
const COUNTRY = /^.*?\+\s*55|^[^\d(]*55(?=\D*0?(\D*\d){10,11}\D*$)/s;

/**
 * The zero that is dialled before an area code, and a carrier's two digits after it. A number that is
 * still being typed keeps it, for it may become 0800.
 */
const TRUNK = /^0(?:[1-9]\d)?(?=[1-9]{2}[2-9]\d{7,8}$)/;

const withoutTrunk = (value: unknown) => digitsOf(value).replace(TRUNK, '');

/** Area code and number, however they are written. */
export const phoneDigits = (value: unknown) =>
  withoutTrunk(String(value ?? '').replace(COUNTRY, ''));

export const isNationalPhone = (value: unknown) => NATIONAL.test(phoneDigits(value));

export function formataTelefone(value: unknown) {
  const digits = withoutTrunk(value);
  const { length } = digits;
  if (length > 11) return digits;
  if (NATIONAL.test(digits)) return digits.replace(NATIONAL, '$1 $2 $3');
  const area = length > 9 ? `(${digits.slice(0, 2)}) ` : '';
  const number = length > 9 ? digits.slice(2) : digits;
  const split = number.length === 9 ? 5 : 4;
  // An emergency number such as 192 has one part.
  if (number.length <= split) return number;
  return `${area}${number.slice(0, split)}-${number.slice(split)}`;
}

/** A landline with its area code. */
export const validatePhone = (digits?: Maybe<string>) => digits?.length === 10 && digits[2] !== '9';
/** A mobile with its area code. */
export const validateMobilePhone = (digits?: Maybe<string>) =>
  digits?.length === 11 && digits[2] === '9';
export const validateAnyPhone = (digits?: Maybe<string>) =>
  validatePhone(digits) || validateMobilePhone(digits);

/** Called by nobody: it stands here because the app's design has it. */
export const celularValidate = (text?: Maybe<string>) => digitsOf(text).length >= 11;

const EMAIL = /^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w{2,3}$/;

export const emailValidate = (value: unknown) => EMAIL.test(String(value ?? '').toLowerCase());
