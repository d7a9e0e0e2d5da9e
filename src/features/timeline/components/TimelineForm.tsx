import type { ComponentProps } from 'react';
import { type Campo, Form } from '@/forms/Form';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { AtributoTimeline } from '../atributos';
import type { NovoRegistro } from '../records';
import { toRegistro } from '../toRegistro';

type FormProps = ComponentProps<typeof Form>;

export interface FormularioTimeline {
  /** Says what the form is for. */
  title?: string;
  fields: readonly Campo[];
}

export interface TimelineFormProps extends Omit<FormProps, 'campos' | 'onSubmit' | 'header'> {
  atribute: AtributoTimeline;
  form: FormularioTimeline;
  onSubmit(registro: NovoRegistro): unknown;
}

/** A form that makes a record of the timeline from what was entered. */
export const TimelineForm = ({ atribute, form, onSubmit, ...props }: TimelineFormProps) => (
  <Form
    submitButtonDisabledOnFormInvalid
    useZeloraStyle
    {...props}
    campos={form.fields}
    header={
      form.title && (
        <Text look="body" style={{ marginBottom: space.m }}>
          {form.title}
        </Text>
      )
    }
    onSubmit={(values) => onSubmit(toRegistro(atribute, values))}
  />
);
