/*
 * Lays out the form for a reminder: a daily goal, a start, an end and the time between two
 * reminders. The goal and the interval have to be filled in, while start and end may stay empty.
 */
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';

/**
 * The values are minutes, written as text: "1 hora 30 minutos" is "90".
 */
const INTERVALOS = [
  { label: '30 minutos', value: '30' },
  { label: '1 hora', value: '60' },
  { label: '1 hora 30 minutos', value: '90' },
  { label: '2 horas', value: '120' },
  { label: '3 horas', value: '180' },
];

/** The reminder to drink. The cooperative doesn't remind anybody yet, so nothing is sent. */
export const BeberAguaForm = () => (
  <Content title="Configurar lembrete">
    <Form
      campos={[
        {
          type: 'text',
          field: { name: 'metaDiaria', required: true },
          props: { label: 'Meta diária', maxLength: 50 },
        },
        { type: 'date', field: 'inicio', props: { label: 'Início' } },
        { type: 'date', field: 'Fim', props: { label: 'Fim' } },
        {
          type: 'select',
          field: { name: 'intervalo', required: true },
          props: { label: 'Lembrar a cada', options: INTERVALOS },
        },
      ]}
      submitButton={{ label: 'SALVAR' }}
    />
  </Content>
);
