import { usePress } from '@/core/hooks';
import { say } from '@/core/say';
import { useUsuario } from '@/core/slices';
import { ConsentTerm } from '@/forms/ConsentTerm';
import { afterDialog } from '@/ui/kit/dialogs';
import { responderTermo, subTitulo, type TermoConsentimento } from './termos';

interface ModalTermoPositivacaoProps {
  termo?: TermoConsentimento;
  visible: boolean;
  /** The owner hides the term. */
  onCancel: () => void;
  /** The member has accepted, and the term has gone from the screen. */
  onConfirm: () => unknown;
}

/** The consent without which no face is checked. */
export function ModalTermoPositivacao({
  termo,
  visible,
  onCancel,
  onConfirm,
}: ModalTermoPositivacaoProps) {
  const cartao = useUsuario()?.cartao;

  const [accept, isSending] = usePress(
    () => responderTermo(termo?.idTermoConsentimento ?? 0, cartao ?? '', true),
    {
      taken() {
        say('success', 'Termo consentido com sucesso!');
        onCancel();
      },
      done: () => afterDialog(onConfirm),
    },
  );

  return (
    <ConsentTerm
      isSending={isSending}
      onAccept={accept}
      onClose={onCancel}
      subtitulo={termo && subTitulo(termo)}
      termo={termo?.termo}
      tickLasts="oneTry"
      titulo={termo?.titulo}
      untilTicked="gray"
      visible={visible}
    />
  );
}
