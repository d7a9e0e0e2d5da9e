import {
  digitsOf,
  isNationalPhone,
  phoneDigits,
  validateAnyPhone,
  validateCard,
  validateCpf,
  validateMobilePhone,
  validatePhone,
  validatePis,
} from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { isGiven } from '@/core/util/contact';
import type { TextType } from '../textTypes';
import type { Values } from './values';

export const REQUIRED = 'Campo obrigatório';

/** A message, or the messages of a list or record by the place of what fails in it. */
export type Failure = string | { [key: string]: Failure | undefined } | (Failure | undefined)[];

/**
 * Tells what is wrong with a value, or nothing. An emptied field is `undefined`. Rules are chained
 * with `??`: `(card, all) => isCard(card, all) ?? (isMine(card) ? undefined : 'Não é seu cartão')`.
 * `stored` is what the field began with.
 */
// biome-ignore lint/suspicious/noExplicitAny: each rule knows the value of its own field
export type Rule = (value: any, values: Values, stored?: any) => Failure | undefined;

export const isMissing = (value: unknown) => value === undefined || value === null || value === '';

/** What is on file and wasn't touched stands in the way of no other change. */
export const ifChanged =
  (rule: Rule): Rule =>
  (value, values, stored) =>
    value === stored ? undefined : rule(value, values, stored);

/** A number that is too long is refused, and never cut. */
export const atMost = (length: number) =>
  ifChanged((text?: string) =>
    text && text.length > length ? `No máximo ${length} caracteres` : undefined,
  );

/** For a choice whose options may be others by now: what isn't offered any more is no answer. */
export const among =
  (options: Maybe<readonly { value: unknown }[]>): Rule =>
  (chosen) =>
    options?.some(({ value }) => value === chosen) ? undefined : REQUIRED;

const rule =
  (message: string, accepts: (text: string) => boolean): Rule =>
  (value) =>
    isMissing(value) || accepts(String(value)) ? undefined : message;

/**
 * Judges what a masked field shows: what is stored may hold signs, and looks right. Signs alone, such
 * as "-", look like nothing, but for the "+" that a number may begin with.
 */
const digitsRule = (message: string, accepts: (digits: string) => boolean, read = digitsOf) =>
  rule(message, (text) => !/[\d+]/.test(text) || accepts(read(text)));

function phoneRule(accepts: (digits: string) => boolean): Rule {
  const judge = digitsRule('Número inválido!', accepts, phoneDigits);
  // Neither can be entered, but a stored 0800 number may stay, and zeros that stand for none.
  const mayStay = (value: unknown) => isNationalPhone(value) || !isGiven(String(value));
  return (value, values, stored) =>
    mayStay(value) && digitsOf(value) === digitsOf(stored) ? undefined : judge(value, values);
}

const EMAIL = /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d-]+(\.[a-z\d-]+)+$/i;

export const PASSWORD_PARTS = {
  capital: /[A-Z]/,
  small: /[a-z]/,
  digit: /\d/,
  symbol: /[~!#$%^&*()_+\-={}[\]|\\:;'<>,./?@"`\s]/,
  length: /^.{8,}$/s,
};

const strongPassword = [
  rule('Pelo menos uma letra maiúscula', (text) => PASSWORD_PARTS.capital.test(text)),
  rule('Pelo menos uma letra minúscula', (text) => PASSWORD_PARTS.small.test(text)),
  rule('Pelo menos um número', (text) => PASSWORD_PARTS.digit.test(text)),
  rule('Pelo menos um símbolo', (text) => PASSWORD_PARTS.symbol.test(text)),
  rule('Pelo menos 8 caracteres', (text) => PASSWORD_PARTS.length.test(text)),
];

const typeRules = {
  card: digitsRule('Cartão inválido!', validateCard),
  cpf: digitsRule('CPF inválido!', validateCpf),
  'mobile-phone': phoneRule(validateMobilePhone),
  phone: phoneRule(validatePhone),
  'any-phone': phoneRule(validateAnyPhone),
  // One that is stored with a blank looks right too.
  email: rule('E-mail inválido', (text) => EMAIL.test(text.trim())),
  password: rule('Mínimo 6 caracteres', (text) => text.length >= 6),
  'strong-password': (value, values) => firstFailure(strongPassword, value, values),
  cep: digitsRule('CEP inválido', ({ length }) => length >= 8),
  real: rule('Valor inválido', (text) => !Number.isNaN(Number(text))),
  pis: digitsRule('PIS inválido!', validatePis),
} satisfies Partial<Record<TextType, Rule>>;

function firstFailure(rules: Rule[], value: unknown, values: Values) {
  for (const each of rules) {
    const failure = each(value, values);
    if (failure) return failure;
  }
}

/** The rule of a field type, if it has one. Without a value it always passes. */
export function fieldValidation(field: { type: keyof typeof typeRules }): Rule;
export function fieldValidation(field: { type: string }): Rule | undefined;
export function fieldValidation({ type }: { type: string }) {
  return (typeRules as Partial<Record<string, Rule>>)[type];
}

/** The same, but for what is on file: registers write zeros for none, and know phones without an area code. */
export const unlessOnFile = (type: keyof typeof typeRules) => ifChanged(fieldValidation({ type }));
