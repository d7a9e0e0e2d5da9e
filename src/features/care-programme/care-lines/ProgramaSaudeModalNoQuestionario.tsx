/*
 * Asks the member to confirm and then sends the request to leave, with an empty object where the
 * questionnaire's answers would be. Success is announced and leads to the list of care lines,
 * while a refusal only closes the dialog.
 */
import { usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { Confirm } from '@/ui/kit/Confirm';
import { afterDialog } from '@/ui/kit/dialogs';
import type { ProgramasSaudeRoutes } from './routes';
import { sendProgramaSaudeUnsubscription } from './services';

interface ProgramaSaudeModalNoQuestionarioProps {
  idPrograma: number;
  isVisible: boolean;
  onClose: () => void;
}

/** Leaves a care line that asks for no reason. */
export function ProgramaSaudeModalNoQuestionario({
  idPrograma,
  isVisible,
  onClose,
}: ProgramaSaudeModalNoQuestionarioProps) {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  const [leave] = usePress(() => sendProgramaSaudeUnsubscription(idPrograma, {}), {
    taken() {
      say('success', 'Sua solicitação de desligamento foi enviada.');
      onClose();
    },
    refused: onClose,
    // Waits for the dialog to go, so that the screen doesn't change beneath it.
    done: () => afterDialog(() => navigation.navigate('ProgramasSaude')),
  });

  return (
    <Confirm
      confirmLabel="Quero sair"
      isVisible={isVisible}
      message="Caso mude de ideia, você pode solicitar sua participação novamente."
      onCancel={onClose}
      onConfirm={leave}
      title="Sair do programa"
    />
  );
}
