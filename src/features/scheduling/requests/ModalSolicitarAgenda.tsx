import { useState } from 'react';
import { digitsOf } from '@/core/format';
import { useUsuario } from '@/core/slices';
import { Form } from '@/forms/Form';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { useAfterHide } from '@/ui/kit/useAfterHide';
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
  const [closeAnd, onModalHide] = useAfterHide(onClose);
  // Nobody should have to describe their complaint twice because a sending failed.
  const [written, setWritten] = useState<Contato>();
  const telefone = digitsOf(useUsuario()?.celular);

  return (
    <ModalBottom
      header={{ label: 'SOLICITAR AGENDA' }}
      modal={{ isVisible: visible, onBackdropPress: onClose, modalProps: { onModalHide } }}
    >
      <Form
        campos={CAMPOS}
        initialState={{ telefone, ...written }}
        onSubmit={(contato) => {
          setWritten(contato);
          closeAnd(() => onSend(contato));
        }}
        submitButton={{ label: 'ENVIAR' }}
      />
    </ModalBottom>
  );
}
