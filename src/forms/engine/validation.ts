/*
 * Turns the descriptions of a form's fields into one function that judges its values. Each leaf
 * field becomes a pair of path and rule, and a rule from outside displaces the leaves under its
 * name. On a call, emptied texts become undefined first, then the rules run in order, and what
 * fails is set into a nested record of errors.
 */
import { digitsOf } from '@/core/format';
import { isGiven } from '@/core/util/contact';
import { inputProps } from '../inputProps';
import { isTextType } from '../textTypes';
import { type Campo, fieldName, type Leaf, leaves, type TipoCampo } from './campo';
import { atMost, type Failure, fieldValidation, isMissing, REQUIRED, type Rule } from './rules';
import { getIn, rootOf, setIn, type Values, withoutEmptyTexts } from './values';

export type Errors = Record<string, Failure>;
/** `stored` is what the form began with. */
export type Schema = (values: Values, stored?: Values) => Errors;

/**
 * A masked text counts by what `digitsOf` leaves of it, so separators alone do not fill it. A
 * "real" must also be above zero: 0 is as good as missing.
 */
function isFilled(type: TipoCampo, value: unknown) {
  if (type === 'checkbox') return value === true;
  if (isTextType(type)) {
    const shown = inputProps(type).mask ? digitsOf(value) : String(value ?? '');
    if (shown.trim() === '') return false;
    if (type.endsWith('phone') && !isGiven(String(value))) return false;
  }
  return !isMissing(value) && (type !== 'real' || Number(value) > 0);
}

/**
 * The field's own rule speaks first, then the length limit of a number, and `REQUIRED` only where
 * neither found a failure. With 'whenShown', a hidden field skips all three; otherwise its own
 * rule runs even while it is hidden.
 */
function ruleOf({ campo, isShown }: Leaf): Rule | undefined {
  const { type, field } = campo;
  const given = (typeof field !== 'string' && field.validation) || fieldValidation(campo);
  const length = type === 'number' && campo.props?.maxLength;
  const own: Rule | undefined = length
    ? (...judged) => given?.(...judged) ?? atMost(length)(...judged)
    : given;
  if (typeof field === 'string' || !field.required) return own;
  return (value, values, stored) => {
    if (field.required === 'whenShown' && !isShown(values)) return undefined;
    return own?.(value, values, stored) ?? (isFilled(type, value) ? undefined : REQUIRED);
  };
}

/**
 * A list's failure may have gaps: `[undefined, undefined]` is no failure, `[undefined, { cep: 'x'
 * }]` is one.
 */
const hasFailed = (failure: Failure | undefined): failure is Failure =>
  typeof failure === 'object' ? Object.values(failure).some(hasFailed) : Boolean(failure);

/**
 * The rules of a form. An entry of `additionalValidation` takes the place of all rules under that
 * name and may judge a whole list or record.
 */
export function createValidationSchema(
  campos: readonly Campo[],
  additionalValidation: Record<string, Rule> = {},
): Schema {
  // Compares by root: an entry `enderecos` also drops the rule of `enderecos[0].cep`.
  const isReplaced = (name: string) => Object.hasOwn(additionalValidation, rootOf(name));
  const rules = [
    ...leaves(campos)
      .map((leaf) => [fieldName(leaf.campo), ruleOf(leaf)] as const)
      .filter(([name]) => !isReplaced(name)),
    ...Object.entries(additionalValidation),
  ];

  return (values, stored = {}) => {
    const present = withoutEmptyTexts(values) as Values;
    return rules.reduce<Errors>((errors, [name, judge]) => {
      const failure = judge?.(getIn(present, name), present, getIn(stored, name));
      return hasFailed(failure) ? setIn(errors, name, failure) : errors;
    }, {});
  };
}
