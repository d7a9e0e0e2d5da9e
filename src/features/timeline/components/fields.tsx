import type { Campo, Rule } from '@/forms/Form';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';
import { hourHasCome, hourValidation } from '../hours';

type FieldRule = Exclude<Campo['field'], string>;
type Field<Type> = Extract<Campo, { type: Type }>;
type Props<Type> = Field<Type> extends { props?: infer Own } ? Own : never;

const hourRule =
  (refusesFuture: boolean): Rule =>
  (hour, { dia }) => {
    if (!hour) return 'Hora obrigatório';
    const isValid = refusesFuture ? hourHasCome(dia, hour) : hourValidation(hour);
    return isValid ? undefined : 'Hora inválida';
  };

const data = (props?: Props<'date'>): Field<'date'> => ({
  type: 'date',
  field: { name: 'dia', required: true },
  props: { label: 'Dia', right: InputIconCustomElement({ name: 'calendar' }), ...props },
});

/** Where the day may not be one to come, the hour of today may not be either. */
const hora = (refusesFuture = false): Field<'hour'> => ({
  type: 'hour',
  field: { name: 'hour', required: true, validation: hourRule(refusesFuture) },
  props: {
    label: 'Horário',
    right: InputIconCustomElement({ name: 'clock-outline', size: 20 }),
  },
});

/** The fields that forms of the timeline have in common, under the names that `TimelineForm` reads. */
export const timelineFieldBuilders = {
  data,
  dataHora: (props?: Props<'date'>): Field<'row'> => ({
    type: 'row',
    field: 'dataHora',
    columns: [
      // Ten characters, however large they are.
      { campo: data(props), style: { flex: 1.3 } },
      { campo: hora(props?.futureDate === false) },
    ],
  }),
  texto: (field?: Partial<FieldRule>, props?: Props<'text'>): Field<'text'> => ({
    type: 'text',
    field: { name: 'valor', required: true, ...field },
    props: { label: 'Título', maxLength: 100, ...props },
  }),
  number: (field?: Partial<FieldRule>, props?: Props<'number'>): Field<'number'> => ({
    type: 'number',
    field: { name: 'valor', required: true, ...field },
    props: { label: 'Título', maxLength: 100, ...props },
  }),
  descricao: (field?: Partial<FieldRule>, props?: Props<'textarea'>): Field<'textarea'> => ({
    type: 'textarea',
    field: { name: 'descricao', ...field },
    props: { label: 'Descrição', numberOfLines: 6, maxLength: 500, ...props },
  }),
  observacoes: (props?: Props<'textarea'>): Field<'textarea'> => ({
    type: 'textarea',
    field: 'observacoes',
    props: { label: 'Observações', numberOfLines: 3, maxLength: 500, ...props },
  }),
};
