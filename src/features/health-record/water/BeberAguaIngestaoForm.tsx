/*
 * Records a glass of water with its time and amount. The form checks both as text, and on submit
 * they become one moment and a whole number of millilitres. useSending then creates the glass, and
 * once that has succeeded the member returns to the page of the day it belongs to.
 */
import { digitsOf, toDia } from '@/core/format';
import { useToday } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { hourHasCome, momentoEm } from '@/features/timeline';
import { useSending } from '@/forms/attachments/useSending';
import { Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { Content } from '@/ui/kit/Content';
import type { BeberAguaRoutes } from './routes';
import { createBeberAgua } from './services';

interface Ingestao {
  /**
   * Day and hour in one, joined by momentoEm from the two fields.
   */
  data: Date;
  /**
   * From 1 to 9999 once the form has let it through. "1.500 ml" becomes 1500, while "0" and "1,5"
   * both give 0 and are refused.
   */
  quantidade: number;
}

/** Whole millilitres, "1.500 ml" among them. None of anything else, such as "1,5" for litres. */
const mlOf = (text: string) =>
  /^(\d{1,4}|\d\.\d{3})( ?ml)?$/i.test(text) ? Number(digitsOf(text)) : 0;

/** A glass that was drunk today. */
export function BeberAguaIngestaoForm() {
  const navigation = useNavigation<BeberAguaRoutes>();
  const today = useToday();
  const { send, isSafe, uploader } = useSending({
    // Hands back the glass itself on success, because "done" needs its date to know which day to
    // show.
    async create(ingestao: Ingestao) {
      const outcome = await createBeberAgua(ingestao.data, ingestao.quantidade);
      return outcome.ok ? success(ingestao) : outcome;
    },
    done: ({ data }) => navigation.navigate('BeberAgua', { saved: { dia: toDia(data) } }),
  });

  return (
    <Content title="Adicionar">
      <Form
        campos={[
          {
            type: 'date',
            field: { name: 'data', required: true },
            props: { disabled: true, label: 'Data' },
          },
          {
            type: 'hour',
            field: {
              name: 'horario',
              required: true,
              // An empty hour passes here, as "required" already deals with it. Otherwise the hour
              // is judged together with the day in the date field, so one that is still to come is
              // refused.
              validation: (hour, { data }) =>
                !hour || hourHasCome(data, hour) ? undefined : 'Hora inválida',
            },
            props: { label: 'Horário' },
          },
          {
            type: 'number',
            field: {
              name: 'quantidade',
              required: true,
              // Nobody can delete a glass.
              validation: (text) =>
                !text || mlOf(text) ? undefined : 'Informe um número inteiro, de 1 a 9999 ml',
            },
            props: { label: 'Quantidade de água ingerida', placeholder: 'ml', startsAnew: true },
          },
        ]}
        initialState={{ data: today }}
        onSubmit={({ data, horario, quantidade }) =>
          send({ data: momentoEm(data, horario), quantidade: mlOf(quantidade) })
        }
        submitButton={{ label: 'SALVAR' }}
        // A time that was typed before midnight is one of that day.
        together={['data', 'horario']}
      >
        <LeaveForm isSafe={isSafe} />
        {uploader}
      </Form>
    </Content>
  );
}
