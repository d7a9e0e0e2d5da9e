/*
 * Describes the fields of the medicine form as data. Name, amount and unit are there from the
 * start; the groups after the switch show while the medicine is to be added to the agenda, and two
 * counters show on a further choice within their group. The caller owns the switch and the
 * counters and passes them in as elements.
 */
import type { ReactElement } from 'react';
import type { Campo } from '@/forms/Form';
import { yearsAhead } from '@/forms/yearsAhead';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';

interface Parts {
  /**
   * The switch's present value. The conditions read it from here, not from the form's values, so
   * the fields must be built again when it changes.
   */
  addToAgenda: boolean;
  switchComponent: ReactElement;
  /**
   * Shown when the treatment lasts a number of days.
   */
  durationCounterComponent: ReactElement;
  /**
   * Shown when the medicine is taken at an interval of days.
   */
  intervalCounterComponent: ReactElement;
}

/**
 * The label is also the value, so the word shown is what gets submitted as unidadeDosagem.
 */
const DOSAGENS = ['mg', 'pílula', 'ampola'].map((label) => ({ label, value: label }));
const FREQUENCIAS = [1, 2, 3].map((value) => ({ label: `${value} vez por dia`, value }));
/**
 * In hours. The choice is submitted as frequenciaDiaria, while the times a day go in frequencia.
 */
const INTERVALOS = [2, 3, 4].map((value) => ({ label: `${value} horas`, value }));

/**
 * In minutes, whatever the label says: an hour is 60.
 */
const LEMBRETES = [
  { label: '15 minutos antes', value: 15 },
  { label: '30 minutos antes', value: 30 },
  { label: '1 hora antes', value: 60 },
];

/**
 * The value answers whether a number of days is given, and true brings up the counter. The number
 * itself isn't among the form's values.
 */
const DURACOES = [
  { key: 'inProgress', label: 'Tratamento em andamento', value: false },
  { key: 'specifiedDuration', label: 'Número em dias', value: true },
];

/**
 * Works like DURACOES: true asks for the interval, false means all days.
 */
const DIAS = [
  { key: 'allDays', label: 'Todos os dias', value: false },
  { key: 'interval', label: 'Intervalo de dias', value: true },
];

/** A medicine and, for one that is added to the agenda, when it is taken. */
export const addMedicacaoFields = ({
  addToAgenda,
  switchComponent,
  durationCounterComponent,
  intervalCounterComponent,
}: Parts) => {
  // Shared by all the groups below, so that they come and go together. Their fields are required
  // 'whenShown', for otherwise a medicine kept off the agenda would wait for answers that can't be
  // given.
  const conditionToRender = () => addToAgenda;
  // The literal types are kept by "as const", down to the names of the fields, while "satisfies"
  // still checks each entry against Campo.
  return [
    {
      type: 'text',
      field: { name: 'nome', required: true },
      props: { label: 'Nome do medicamento' },
    },
    {
      type: 'row',
      field: 'dosagemRow',
      columns: [
        {
          campo: {
            type: 'decimal-number',
            field: { name: 'dosagem', required: true },
            props: { decimalPlaces: 3, integerPlaces: 6, label: 'Concentração' },
          },
        },
        {
          campo: {
            type: 'select',
            field: { name: 'unidadeDosagem', required: true },
            props: { label: 'Dosagem', options: DOSAGENS },
          },
        },
      ],
    },
    { type: 'component', field: 'addToAgenda', props: switchComponent },
    {
      type: 'group',
      field: 'dataHoraInicioGroup',
      conditionToRender,
      group: {
        campos: [
          {
            type: 'date',
            field: { name: 'dataHoraInicio', required: 'whenShown' },
            props: {
              label: 'Início em',
              maxDate: yearsAhead(1),
              right: InputIconCustomElement({ name: 'calendar' }),
            },
          },
        ],
      },
    },
    {
      type: 'group',
      field: 'frequenciaGroup',
      conditionToRender,
      group: {
        campos: [
          {
            type: 'select',
            field: { name: 'frequencia', required: 'whenShown' },
            props: { label: 'Frequência', options: FREQUENCIAS },
          },
          {
            type: 'select',
            field: { name: 'frequenciaDiaria', required: 'whenShown' },
            props: { label: 'A cada', options: INTERVALOS },
          },
          {
            type: 'select',
            field: { name: 'tempoNotificacao', required: 'whenShown' },
            props: { label: 'Lembrar', options: LEMBRETES },
          },
        ],
      },
    },
    {
      type: 'group',
      field: 'specifiedDurationGroup',
      conditionToRender,
      group: {
        campos: [
          {
            type: 'radio',
            field: { name: 'specifiedDuration', required: 'whenShown' },
            props: { itemType: 'borderButton', label: 'Duração', options: DURACOES },
          },
          {
            type: 'component',
            field: 'duration',
            // Compared with true, for nothing is chosen at first and the counter stays hidden
            // until then.
            conditionToRender: ({ specifiedDuration }) => specifiedDuration === true,
            props: durationCounterComponent,
          },
        ],
      },
    },
    {
      type: 'group',
      field: 'daysIntervalGroup',
      conditionToRender,
      group: {
        campos: [
          {
            type: 'radio',
            field: { name: 'daysInterval', required: 'whenShown' },
            props: { itemType: 'borderButton', label: 'Dias', options: DIAS },
          },
          {
            type: 'component',
            field: 'interval',
            conditionToRender: ({ daysInterval }) => daysInterval === true,
            props: intervalCounterComponent,
          },
        ],
      },
    },
  ] as const satisfies readonly Campo[];
};
