import { useToday } from '@/core/hooks';
import { Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { lastExpiry } from '@/forms/lastExpiry';
import type { CartaoAdicional } from '../services';

const TERMO =
  'O titular do cartão está ciente que terei acesso ao seu cartão virtual, autorizações e outras informações disponibilizadas pelo aplicativo';

interface Props {
  isSafe: boolean;
  saved: CartaoAdicional | undefined;
  onSubmit: (values: CartaoAdicional) => unknown;
}

export function FormCartaoAdicional({ isSafe, saved, onSubmit }: Props) {
  const today = useToday();
  return (
    <Form
      campos={[
        {
          type: 'card',
          field: { name: 'cartao', required: true },
          // The holder of another card has yet to hear of it.
          clears: ['termo'],
          props: { label: 'Número do cartão' },
        },
        {
          type: 'date',
          field: { name: 'validade', required: true },
          props: {
            label: 'Data de validade',
            minDate: today,
            maxDate: lastExpiry(),
          },
        },
        { type: 'cpf', field: { name: 'cpf', required: true }, props: { label: 'CPF' } },
        {
          type: 'mobile-phone',
          field: { name: 'celular', required: true },
          props: { label: 'Celular' },
        },
        { type: 'checkbox', field: { name: 'termo', required: true }, props: { label: TERMO } },
      ]}
      onSubmit={onSubmit}
      submitButton={{ label: 'Continuar' }}
    >
      <LeaveForm isSafe={isSafe} saved={saved} />
    </Form>
  );
}
