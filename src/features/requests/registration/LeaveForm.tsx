import { useIsFormChanged } from '@/forms/engine/context';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';

interface LeaveFormProps {
  /** Being sent, or sent: leaving loses nothing. */
  isSafe: boolean;
  hasFotos?: boolean;
}

/** Stands in a form of registration data: asks before what was changed there is lost. */
export function LeaveForm({ isSafe, hasFotos = false }: LeaveFormProps) {
  const isChanged = useIsFormChanged();
  return (
    <ConfirmLeave
      asks={(isChanged || hasFotos) && !isSafe}
      confirmLabel="Sim, sair"
      message="A alteração ainda não foi enviada, e o que você preencheu será perdido. Deseja sair mesmo assim?"
      title="Deseja sair?"
    />
  );
}
