import { useRef } from 'react';
import { digitsOf } from '@/core/format';
import { useUsuario } from '@/core/slices';
import { Form } from '@/forms/Form';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { usePedido } from './draft';
import type { Contato } from './sending';

interface Props {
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

export function ModalSolicitarAgenda({ visible, onClose, onSend }: Props) {
  const { data, put } = usePedido();
  const telefone = digitsOf(useUsuario()?.celular);
  const written = useRef<Partial<Contato>>({});

  // Nobody should have to describe their complaint twice.
  function close() {
    if (written.current.comentario) put({ contato: written.current });
    onClose();
  }

  return (
    <ModalBottom
      header={{ label: 'SOLICITAR AGENDA' }}
      modal={{ isVisible: visible, onBackdropPress: close }}
    >
      <Form
        campos={CAMPOS}
        initialState={{ telefone, ...data.contato }}
        onChange={(values) => {
          written.current = values;
        }}
        onSubmit={(contato) => {
          put({ contato });
          onClose();
          afterDialog(() => onSend(contato));
        }}
        submitButton={{ label: 'ENVIAR' }}
      />
    </ModalBottom>
  );
}
