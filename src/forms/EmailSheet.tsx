import { usePress } from '@/core/hooks';
import type { Outcome } from '@/core/http';
import { toast } from '@/core/slices';
import { dispatch } from '@/core/store';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Form } from './Form';

interface EmailSheetProps {
  title: string;
  isVisible: boolean;
  /** Also when the sending has ended, however it went. */
  onClose: () => void;
  send: (email: string) => Promise<Outcome>;
}

const CAMPOS = [
  { type: 'email', field: { name: 'email', required: true }, props: { label: 'Email' } },
] as const;

const tellSent = () => dispatch(toast({ type: 'success', message: 'Email enviado com sucesso.' }));

/** Asks to which address the back end shall send a document. */
export function EmailSheet({ title, isVisible, onClose, send }: EmailSheetProps) {
  const [sendTo] = usePress((email: string) => send(email).finally(onClose), { taken: tellSent });

  return (
    <ModalBottom header={{ label: title }} modal={{ isVisible, onBackdropPress: onClose }}>
      <Form
        campos={CAMPOS}
        onSubmit={({ email }) => sendTo(email)}
        submitButton={{ label: 'ENVIAR', type: 'green' }}
      />
    </ModalBottom>
  );
}
