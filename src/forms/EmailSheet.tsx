import { type Outcome, tell } from '@/core/http';
import { say } from '@/core/say';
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

/** Asks to which address the back end shall send a document. */
export function EmailSheet({ title, isVisible, onClose, send }: EmailSheetProps) {
  async function sendTo(email: string) {
    const outcome = await send(email);
    onClose();
    if (outcome.ok) say('success', 'Email enviado com sucesso.');
    else tell(outcome);
  }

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
