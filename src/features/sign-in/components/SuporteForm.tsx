import { useUsuario } from '@/core/slices';
import { Form } from '@/forms/Form';
import type { SupportRequest } from '../sendSupportTicket';

interface SuporteFormProps {
  /** Asks for name and card too, which otherwise come from the member record. */
  asksWho: boolean;
  onSubmit: (request: SupportRequest) => unknown;
}

export function SuporteForm({ asksWho, onSubmit }: SuporteFormProps) {
  const { nome, cartao, email } = useUsuario() ?? {};
  const isAsked = () => asksWho;

  return (
    <Form
      campos={[
        {
          type: 'text',
          field: { name: 'nome', required: 'whenShown' },
          conditionToRender: isAsked,
          props: { label: 'Nome', autoComplete: 'name' },
        },
        {
          type: 'card',
          field: { name: 'cartao', required: 'whenShown' },
          conditionToRender: isAsked,
          props: { label: 'Carteirinha' },
        },
        {
          type: 'any-phone',
          field: { name: 'celular', required: true },
          props: { label: 'Telefone' },
        },
        {
          type: 'email',
          field: { name: 'emailResposta', required: true },
          props: { label: 'E-mail' },
        },
        {
          type: 'textarea',
          field: { name: 'mensagem', required: true },
          props: { label: 'Conte o que aconteceu que entraremos em contato' },
        },
      ]}
      initialState={{ nome, cartao, emailResposta: email }}
      onSubmit={onSubmit}
      submitButton={{ label: 'Enviar' }}
    />
  );
}
