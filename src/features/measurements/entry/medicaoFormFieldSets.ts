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

const between =
  (min: number, max: number): Rule =>
  (value) =>
    value === undefined || (Number(value) >= min && Number(value) <= max)
      ? undefined
      : `Valor deve ser entre ${min} e ${max}`;

const isPressure = between(40, 270);

const isBelowMax: Rule = (min, { valorMax }) =>
  min && valorMax && Number(min) > Number(valorMax)
    ? 'O valor da mínima não pode ser maior que a máxima'
    : undefined;

const pressao = (name: string, label: string, validation: Rule, disabled: boolean) =>
  ({
    campo: {
      type: 'number',
      field: { name, required: true, validation },
      props: { label, placeholder: 'mmHg', mask: MASKS.MEDICAO, disabled },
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
        pressao('valorMax', 'Valor da máxima', isPressure, partes.isMeasured),
        pressao(
          'valorMin',
          'Valor da mínima',
          (min, values) => isPressure(min, values) ?? isBelowMax(min, values),
          partes.isMeasured,
        ),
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
      props: { label: 'Quantidade de passos', mask: MASKS.PASSOS },
    },
  ],

  frequencia_cardiaca: () => [
    {
      type: 'number',
      field: { name: 'valor', validation: between(0, 220) },
      props: { label: 'Valor frequência cardíaca', mask: MASKS.MEDICAO },
    },
  ],
};
