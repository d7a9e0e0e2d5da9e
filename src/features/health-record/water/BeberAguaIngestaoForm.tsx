import { toDia } from '@/core/format';
import { useNavigation } from '@/core/navigation';
import { hourHasCome, momentoEm } from '@/features/timeline';
import { useSending } from '@/forms/attachments/useSending';
import { Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { clock } from '@/platform/clock';
import { Content } from '@/ui/kit/Content';
import { createBeberAgua } from './services';

interface Ingestao {
  data: Date;
  quantidade: number;
}

/** A glass that was drunk today. */
export function BeberAguaIngestaoForm() {
  const navigation = useNavigation();
  const { send, isSafe, uploader } = useSending({
    create: ({ data, quantidade }: Ingestao) => createBeberAgua(data, quantidade),
    done: () => navigation.goBack(),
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
              validation: (hour, { data }) =>
                !hour || hourHasCome(data, hour) ? undefined : 'Hora inválida',
            },
            props: { label: 'Horário' },
          },
          {
            type: 'number',
            field: 'quantidade',
            props: { label: 'Quantidade de água ingerida', maxLength: 4 },
          },
        ]}
        initialState={{ data: toDia(clock.date()) }}
        onSubmit={({ data, horario, quantidade }) =>
          send({ data: momentoEm(data, horario), quantidade: Number(quantidade ?? 0) })
        }
        submitButton={{ label: 'SALVAR' }}
      >
        <LeaveForm isSafe={isSafe} />
        {uploader}
      </Form>
    </Content>
  );
}
