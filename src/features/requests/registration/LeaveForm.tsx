import { LeaveForm as LeaveAnyForm } from '@/forms/LeaveForm';

interface LeaveFormProps {
  /** Being sent, or sent: leaving loses nothing. */
  isSafe: boolean;
  hasFotos?: boolean;
  /** What was changed has arrived, but not all photos. */
  isBrokenOff?: boolean;
}

/** Stands in a form of registration data: asks before what was changed there is lost. */
export const LeaveForm = ({ isSafe, hasFotos, isBrokenOff }: LeaveFormProps) => (
  <LeaveAnyForm
    holdsMore={hasFotos}
    isBrokenOff={isBrokenOff}
    isSafe={isSafe}
    message="A alteração ainda não foi enviada, e o que você preencheu será perdido. Deseja sair mesmo assim?"
  />
);
