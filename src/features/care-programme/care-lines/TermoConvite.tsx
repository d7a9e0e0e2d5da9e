import { useLoad, usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { announcePoints } from '@/features/points';
import { acceptAsRead } from '@/forms/acceptAsRead';
import { afterDialog } from '@/ui/kit/dialogs';
import { useLeadOn } from '@/ui/kit/useGoBack';
import { TermInviteAction } from '../questions/records';
import { TermsModal } from '../questions/TermsModal';
import type { Convite } from './records';
import type { ProgramasSaudeRoutes } from './routes';
import { getConvitesProgramaSaude, handleActionTermoProgramaSaude } from './services';

export const WELCOME = 'Tudo certo com a sua entrada na Linha de cuidado!';

interface TermoConviteProps {
  convite: Convite;
  visible: boolean;
  /** It is only read again. A no is still possible. */
  isSigned?: boolean;
  onClose: () => void;
  /** Notes the answer before it is sent. */
  onAnswer?: (action: TermInviteAction) => void;
  /** The back end has taken the signature, and the term has gone. */
  onAccepted: () => void;
}

/** The back end takes a signature for the term of the moment, so that is what has to be read. */
async function getTermo(opened: Convite) {
  const convites = await getConvitesProgramaSaude();
  if (!convites.ok) return convites;
  const convite = convites.data.find(({ id }) => id === opened.id);
  return success(convite?.termo ?? opened.termo ?? null);
}

/** The term of an accepted invitation. It stays until the back end has taken the answer. */
export function TermoConvite({
  convite,
  visible,
  isSigned = false,
  onClose,
  onAnswer,
  onAccepted,
}: TermoConviteProps) {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  const termo = useLoad(getTermo, [convite], { given: convite.termo ?? null });
  const send = (action: TermInviteAction) => {
    onAnswer?.(action);
    return handleActionTermoProgramaSaude(convite.idProgramaSaude, action);
  };
  const sign = () =>
    acceptAsRead({
      read: termo,
      load: () => getTermo(convite),
      textOf: (now) => now?.texto,
      accept: () => send(TermInviteAction.ACEITAR),
    });
  // Answered on another phone: the list shows what became of it.
  const leadToList = useLeadOn(() => afterDialog(() => navigation.navigate('ProgramasSaude')));
  const refused = () => {
    onClose();
    leadToList();
  };
  const [accept] = usePress(sign, {
    taken({ gamificacao }) {
      announcePoints(gamificacao);
      say('success', WELCOME);
      onClose();
    },
    refused,
    done: () => afterDialog(onAccepted),
  });
  const [decline] = usePress(() => send(TermInviteAction.RECUSAR), {
    taken: onClose,
    refused,
    done: () => afterDialog(() => navigation.navigate('ProgramasSaude')),
  });

  return (
    <TermsModal
      onConfirm={isSigned ? onClose : accept}
      onDecline={decline}
      onExit={onClose}
      terms={termo.data}
      visible={visible}
    />
  );
}
