import type { ReactElement } from 'react';
import { MASKS } from '@/core/config';
import { timelineFieldBuilders } from '@/features/timeline/components';
import type { Campo, Rule } from '@/forms/Form';
import type { AtributoMedicaoForm } from '../routes';

/** What the page keeps itself and the fields only show. */
interface Partes {
  regua: ReactElement | null;
  situacoes: ReactElement | null;
  /** What was chosen there. */
  situacao: string | undefined;
  /** The values are those of a device. */
  isMeasured: boolean;
}

/** Against slips of the finger: what is stored may be as a device has measured it, and stays. */
const between =
  (min: number, max: number): Rule =>
  (value, _, stored) =>
    value === undefined || value === stored || (Number(value) >= min && Number(value) <= max)
      ? undefined
      : `Valor deve ser entre ${min} e ${max}`;

const isPressure = between(40, 270);

const isBelowMax: Rule = (min, { valorMax }) =>
  min && valorMax && Number(min) > Number(valorMax)
    ? 'O valor da mínima não pode ser maior que a máxima'
    : undefined;

const pressao = (name: string, label: string, isMeasured: boolean, rule?: Rule) =>
  ({
    campo: {
      type: 'number',
      field: {
        name,
        required: true,
        validation: (...judged: Parameters<Rule>) =>
          (isMeasured ? undefined : isPressure(...judged)) ?? rule?.(...judged),
      },
      props: {
        label,
        placeholder: 'mmHg',
        mask: MASKS.MEDICAO,
        startsAnew: true,
        disabled: isMeasured,
      },
    },
  }) as const;

const regua = (element: ReactElement | null): Campo => ({
  type: 'component',
  field: 'regua',
  props: element,
});

const { texto, observacoes } = timelineFieldBuilders;

const circunstancias = ({ situacoes, situacao }: Partes): Campo[] => [
  { type: 'component', field: 'situacoes', props: situacoes },
  {
    ...texto(
      { name: 'descricao', required: false },
      // As a placeholder it would be cut where texts are large.
      { label: 'Qual situação aconteceu essa medição?', maxLength: 150 },
    ),
    conditionToRender: () => situacao === 'outro',
  },
  observacoes(),
];

const reguaAlone = (partes: Partes) => [regua(partes.regua)];

/** The fields of each kind of measurement. */
export const medicaoFormFieldSets: Record<AtributoMedicaoForm, (partes: Partes) => Campo[]> = {
  glicemia: (partes) => [regua(partes.regua), ...circunstancias(partes)],

  pressao_arterial: (partes) => [
    {
      type: 'row',
      field: 'pressao',
      columns: [
        pressao('valorMax', 'Valor da máxima', partes.isMeasured),
        pressao('valorMin', 'Valor da mínima', partes.isMeasured, isBelowMax),
      ],
    },
    ...circunstancias(partes),
  ],

  peso: reguaAlone,
  altura: reguaAlone,
  circunferencia_abdominal: reguaAlone,
  circunferencia_quadril: reguaAlone,

  passos: () => [
    {
      type: 'number',
      field: { name: 'valor', required: true },
      props: { label: 'Quantidade de passos', mask: MASKS.PASSOS, startsAnew: true },
    },
  ],

  frequencia_cardiaca: () => [
    {
      type: 'number',
      field: { name: 'valor', validation: between(0, 220) },
      props: { label: 'Valor frequência cardíaca', mask: MASKS.MEDICAO, startsAnew: true },
    },
  ],
};
