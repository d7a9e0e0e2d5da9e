/*
 * Declares a care form entirely as data: a date and an hour side by side, a choice of period, a
 * switch, a checkbox and a text field that depends on that checkbox. Form receives the list and
 * does the rest; no state is kept here.
 */
import { Form } from '@/forms/Form';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';

/**
 * The value is the position: Manhã is 0, Tarde 1 and Noite 2. Reordering the labels therefore
 * changes what is stored, and 0 is a real answer.
 */
const periods = ['Manhã', 'Tarde', 'Noite'].map((label, value) => ({ label, value }));

export function CareForm() {
  return (
    <Form
      campos={[
        {
          type: 'row',
          field: 'dataHora',
          columns: [
            {
              campo: {
                type: 'date',
                field: { name: 'dia', required: true },
                props: {
                  label: 'Dia',
                  futureDate: false,
                  right: InputIconCustomElement({ name: 'calendar' }),
                },
              },
            },
            {
              campo: {
                type: 'hour',
                field: { name: 'hora', required: true },
                props: { label: 'Horário' },
              },
            },
          ],
        },
        {
          type: 'radio-capsule',
          field: { name: 'periodo', required: true },
          props: { label: 'Quando piora?', options: periods },
        },
        {
          type: 'switch',
          field: 'realizado',
          props: { label: 'Realizado', valueText: { enabled: 'Sim', disabled: 'Não' } },
        },
        {
          type: 'checkbox',
          field: 'remedio',
          props: { label: 'Tomei remédio', itemType: 'borderButton' },
        },
        {
          type: 'text',
          field: { name: 'nome', required: 'whenShown' },
          // Reads the checkbox by its field name, 'remedio', so renaming one means renaming both.
          // Boolean turns a value that isn't set yet into false.
          conditionToRender: ({ remedio }) => Boolean(remedio),
          props: { label: 'Qual?' },
        },
      ]}
      fullSize
      submitButton={{ label: 'Salvar' }}
      submitButtonDisabledOnFormInvalid
      useZeloraStyle
    />
  );
}
