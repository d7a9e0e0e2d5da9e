/*
 * Builds the form fields for a member's personal details from the record itself. `personalFields`
 * lists all candidates with their checks, and then keeps those whose key the record has. The
 * helpers above it make the checks: each returns a message for bad text and undefined for good.
 */
import type { Maybe } from '@/core/maybe';
import {
  type Campo,
  fieldName,
  fieldValidation,
  ifChanged,
  type Rule,
  unlessOnFile,
} from '@/forms/Form';
import type { DadosCadastro } from './records';

/**
 * Empty text passes, so a blank field is left to `required`.
 */
const only =
  (characters: RegExp, message: string): Rule =>
  (text) =>
    !text || characters.test(text) ? undefined : message;

// The cooperatives' registers know no accents.
const letters = ifChanged(only(/^[a-z ]+$/i, 'Remova acentos.'));
/**
 * "12.345-6" is refused, "123456X" passes.
 */
const lettersAndDigits = ifChanged(
  only(/^[a-z\d]+$/i, 'Informe apenas números e letras (sem hífen).'),
);
const emailCharacters = only(/^[\w@.!#$%&'*+,/=?{|}-]+$/, 'Remova acentos.');

const email = ifChanged(
  (text, values) =>
    emailCharacters(text, values) ??
    (fieldValidation({ type: 'email' })(text, values) && 'Email inválido.'),
);

const numberField = <Type extends 'cpf' | 'pis' | 'any-phone'>(
  type: Type,
  name: string,
  label: string,
  required = false,
) => ({
  type,
  field: { name, required, validation: unlessOnFile(type) },
  props: { label },
});

/**
 * This only sets the keyboard: text in lower case still passes the checks.
 */
export const CAPITALS = { autoCapitalize: 'characters' } as const;

/** A name that is not the member's to change is not checked: they couldn't mend it. */
const nameField = (
  field: { name: string; required?: true },
  label: string,
  editable?: Maybe<boolean>,
): Campo => ({
  type: 'text',
  field: editable === false ? field.name : { ...field, validation: letters },
  props: { ...CAPITALS, label, maxLength: 70, editable: editable !== false },
});

/** A field for each personal detail that the record has a key for. */
export function personalFields(item: DadosCadastro): Campo[] {
  // The order here is the order in the form. Only false locks a name, so a null `nomeEditavel`
  // leaves it editable, while a null `titular` leaves the mobile number optional.
  const all: Campo[] = [
    nameField({ name: 'nomeSocial' }, 'Nome Social', item.nomeSocialEditavel),
    nameField({ name: 'nome', required: true }, 'Nome do beneficiário', item.nomeEditavel),
    {
      type: 'date',
      field: { name: 'nascimento', required: true },
      props: { label: 'Data de nascimento' },
    },
    nameField({ name: 'nomeMae', required: true }, 'Nome da mãe'),
    numberField('cpf', 'cpf', 'CPF', true),
    {
      type: 'text',
      field: { name: 'rg', required: true, validation: lettersAndDigits },
      props: { ...CAPITALS, label: 'RG', maxLength: 20 },
    },
    {
      type: 'email',
      field: { name: 'email', validation: email },
      props: { label: 'Email', maxLength: 50 },
    },
    numberField('pis', 'pis', 'PIS'),
    numberField('any-phone', 'celular', 'Celular', item.titular === true),
  ];
  // The key counts, not its value: `{ rg: null }` keeps the RG field, and a record without `pis`
  // gets no PIS field.
  return all.filter((campo) => fieldName(campo) in item);
}
