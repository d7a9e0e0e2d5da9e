import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { useIsFormChanged } from './engine/context';

interface LeaveFormProps {
  /** Being sent, or sent: leaving loses nothing. */
  isSafe: boolean;
  /** What was saved last. Without it, what the form began with. */
  saved?: object;
  /** Something beside the fields would be lost, such as photos. */
  holdsMore?: boolean;
  message?: string;
}

/** Stands in a form: asks before what was entered there is lost. */
export function LeaveForm({
  isSafe,
  saved,
  holdsMore = false,
  message = 'O que você preencheu ainda não foi salvo e será perdido. Deseja sair mesmo assim?',
}: LeaveFormProps) {
  const isChanged = useIsFormChanged(saved);
  return (
    <ConfirmLeave
      asks={(isChanged || holdsMore) && !isSafe}
      confirmLabel="Sim, sair"
      message={message}
      title="Deseja sair?"
    />
  );
}
