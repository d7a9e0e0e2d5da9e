import { phoneDigits } from '@/core/format';
import { useUsuario } from '@/core/slices';
import { partOf } from '@/forms/draft';
import { changesOf } from '@/forms/engine/changes';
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
  const pedido = usePedido(cartao);
  const own = { telefone: useUsuario()?.celular ?? '' };

  return (
    <ModalBottom
      header={{ label: 'SOLICITAR AGENDA' }}
      modal={{ isVisible: visible, onBackdropPress: onClose }}
    >
      <Form
        campos={CAMPOS}
        // Nobody should have to describe their complaint twice.
        draft={partOf(pedido, 'contato')}
        initialState={own}
        onSubmit={(contato) => {
          // For a second try. A number that was only let stand follows the member's record until then.
          pedido.put({ contato: changesOf(contato, own) });
          onClose();
          afterDialog(() => onSend({ ...contato, telefone: phoneDigits(contato.telefone) }));
        }}
        submitButton={{ label: 'ENVIAR' }}
      />
    </ModalBottom>
  );
}
