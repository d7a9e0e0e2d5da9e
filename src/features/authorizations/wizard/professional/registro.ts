/*
 * Defines the council entry of a professional: the fields of its form, the values that it starts
 * from and the test for being filled in. The councils come from the unit, or from a general list
 * if it names none. Select and stored value are held against that same list, so the form isn't
 * given a council that it can't show.
 */
import { CONSELHOS, ESTADOS, UF } from '@/core/config';
import type { Maybe } from '@/core/maybe';
import type { Campo, Rule } from '@/forms/Form';
import type { DadosNovaLiberacao, ProfissionalSolicitante, SingularCidade } from '../record';

/** A professional's entry in their council, as it stands on the stamp. */
export type Registro = Pick<ProfissionalSolicitante, 'conselho' | 'conselhoUf' | 'conselhoNumero'>;

/**
 * Counts characters, not digits, both in the rule of the field and in `isFilled`.
 */
const SHORTEST_NUMBER = 2;

const option = (code: string) => ({ label: code, value: code });
const UFS = ESTADOS.map(({ uf }) => option(uf));

/**
 * An empty list of the unit counts as no list.
 */
const conselhosOf = (singular?: SingularCidade) =>
  singular?.conselhos?.length
    ? singular.conselhos.map(({ conselho }) => option(conselho))
    : CONSELHOS;

/**
 * An absent number passes, as `required` deals with it. "1" is too short, "AB" has no digit, "A1"
 * passes.
 */
const isNumber: Rule = (numero?: string) => {
  if (numero === undefined) return undefined;
  if (numero.length < SHORTEST_NUMBER) return 'Informe um número';
  return /\d/.test(numero) ? undefined : 'Informe um número válido';
};

/**
 * The field names are the keys of `Registro`, because the form's values are stored as the entry.
 */
export const camposOf = (singular?: SingularCidade) =>
  [
    {
      type: 'row',
      field: 'inscricao',
      columns: [
        {
          campo: {
            type: 'select',
            field: { name: 'conselho', required: true },
            props: { label: 'Conselho', options: conselhosOf(singular) },
          },
          style: { justifyContent: 'flex-end' },
        },
        {
          campo: {
            type: 'select',
            field: { name: 'conselhoUf', required: true },
            props: { label: 'Estado do conselho', options: UFS },
          },
        },
      ],
    },
    {
      type: 'number',
      field: { name: 'conselhoNumero', required: true, validation: isNumber },
      props: { label: 'Número no conselho', maxLength: 15, returnKeyType: 'done' },
    },
  ] as const satisfies Campo[];

/**
 * The entry of the request, or what it begins with. What no list offers stays empty: after a
 * restart, the new unit may not know the council.
 */
export function registroOf({ singular, solicitante }: DadosNovaLiberacao, ownUf: Maybe<string>) {
  const conselhos = conselhosOf(singular);
  const listed = (options: typeof UFS, code: Maybe<string>) =>
    options.find(({ value }) => value === code)?.value;

  // The defaults apply only where nothing is stored. A stored council that isn't listed gives
  // undefined, not the first option.
  return {
    conselho: listed(conselhos, solicitante?.conselho ?? conselhos[0]?.value),
    conselhoUf: listed(UFS, solicitante?.conselhoUf ?? (ownUf || UF)),
    conselhoNumero: solicitante?.conselhoNumero ?? undefined,
  };
}

/**
 * Looks at the length alone; whether there is a digit is left to `isNumber`.
 */
export const isFilled = (registro: Registro) =>
  Boolean(registro.conselho && registro.conselhoUf) &&
  (registro.conselhoNumero ?? '').length >= SHORTEST_NUMBER;
