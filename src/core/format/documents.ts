import type { Maybe } from '@/core/maybe';
import { digitsOf } from './texts';

const hasDigits = (text: Maybe<string>, count: number): text is string =>
  text?.length === count && /^\d+$/.test(text);

const isOneDigitRepeated = (digits: string) => /^(\d)\1*$/.test(digits);

/** The check digit of the numbers of this country: a weighted sum, modulo 11. */
function checkDigit(digits: string, weights: number[]) {
  const sum = weights.reduce((total, weight, index) => total + weight * Number(digits[index]), 0);
  const rest = 11 - (sum % 11);
  return String(rest >= 10 ? 0 : rest);
}

const countdownFrom = (first: number) => Array.from({ length: first - 1 }, (_, i) => first - i);
const CARD_WEIGHTS = [9, 8, 7, 6, 5, 4, 3, 2, 9, 8, 7, 6, 5, 4, 3, 2];
const PIS_WEIGHTS = [3, 2, 9, 8, 7, 6, 5, 4, 3, 2];

export const validateCpf = (cpf?: Maybe<string>) =>
  hasDigits(cpf, 11) &&
  !isOneDigitRepeated(cpf) &&
  cpf[9] === checkDigit(cpf, countdownFrom(10)) &&
  cpf[10] === checkDigit(cpf, countdownFrom(11));

export const validatePis = (pis?: Maybe<string>) =>
  hasDigits(pis, 11) && !isOneDigitRepeated(pis) && pis[10] === checkDigit(pis, PIS_WEIGHTS);

export const validateCard = (card?: Maybe<string>) =>
  hasDigits(card, 17) && card[16] === checkDigit(card, CARD_WEIGHTS);

/** Adds the check digit to a card number that came without it. */
export function cartaoDv(card: Maybe<string>) {
  if (!card) return '';
  return card.length !== 17 && /^\d{16}/.test(card) ? card + checkDigit(card, CARD_WEIGHTS) : card;
}

export const formatCpf = (value: unknown) =>
  digitsOf(value).replace(/^(\d{3})(\d{3})(\d{3})(\d{2})/, '$1.$2.$3-$4');

export const formatCnpj = (value: unknown) =>
  digitsOf(value).replace(/^(\d{2})(\d{3})(\d{3})(\d{4})(\d{2})/, '$1.$2.$3/$4-$5');

export function formataCpfCnpj(text?: Maybe<string>) {
  const { length } = digitsOf(text);
  if (length === 11) return formatCpf(text);
  return length === 14 ? formatCnpj(text) : (text ?? '');
}

export function formataCartaoCorvia(card?: Maybe<string>) {
  if (!card) return '';
  const digits = digitsOf(cartaoDv(card));
  return digits.length === 17 ? digits.replace(/^(\d)(\d{3})(\d{12})(\d)$/, '$1 $2 $3 $4') : card;
}

export const formataCodigoANS = (code?: Maybe<number | string>) =>
  code ? String(code).replace(/(.)$/, '-$1') : '';

export const formataCep = (cep?: Maybe<string>) =>
  cep?.length === 8 ? `${cep.slice(0, 5)}-${cep.slice(5)}` : (cep ?? '');
