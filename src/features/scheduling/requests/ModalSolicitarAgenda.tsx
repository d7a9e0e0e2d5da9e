import { digitsOf } from '@/core/format';
import { useUsuario } from '@/core/slices';
import { partOf } from '@/forms/draft';
import { Form } from '@/forms/Form';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { usePedido } from './draft';
import type { Contato } from './sending';

interface Props {
  /** The patient's. */
  cartao: string;
  visible: boolean;
  onClose: () => void;
  /** Runs once the sheet has gone. */
  onSend: (contato: Contato) => void;
}

const CAMPOS = [
  {
    type: 'any-phone',
    field: { name: 'telefone', required: true },
    props: { label: 'Confirme o seu telefone' },
  },
  {
    type: 'textarea',
    field: 'comentario',
    props: { label: 'Conte o que está sentindo', maxLength: 500, autoCorrect: true },
  },
] as const;

export function ModalSolicitarAgenda({ cartao, visible, onClose, onSend }: Props) {
  const telefone = digitsOf(useUsuario()?.celular);

  return (
    <ModalBottom
      header={{ label: 'SOLICITAR AGENDA' }}
      modal={{ isVisible: visible, onBackdropPress: onClose }}
    >
      <Form
        campos={CAMPOS}
        // Nobody should have to describe their complaint twice.
        draft={partOf(usePedido(cartao), 'contato')}
        initialState={{ telefone }}
        onSubmit={(contato) => {
          onClose();
          afterDialog(() => onSend(contato));
        }}
        submitButton={{ label: 'ENVIAR' }}
      />
    </ModalBottom>
  );
}
