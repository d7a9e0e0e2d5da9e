import { LeaveForm as LeaveAnyForm } from '@/forms/LeaveForm';

interface LeaveFormProps {
  /** Being sent, or sent: leaving loses nothing. */
  isSafe: boolean;
  hasFotos?: boolean;
}

/** Stands in a form of registration data: asks before what was changed there is lost. */
export const LeaveForm = ({ isSafe, hasFotos }: LeaveFormProps) => (
  <LeaveAnyForm
    holdsMore={hasFotos}
    isSafe={isSafe}
    message="A alteração ainda não foi enviada, e o que você preencheu será perdido. Deseja sair mesmo assim?"
  />
);
