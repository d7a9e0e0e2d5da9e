import { useEffect, useEffectEvent } from 'react';
import { onMidnight } from '@/core/age';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { useIsFormChanged } from './engine/context';
import { BROKEN_OFF } from './progress';

interface LeaveFormProps {
  /** Being sent, or sent: leaving loses nothing. */
  isSafe: boolean;
  /** What was saved last. Without it, what the form began with. */
  saved?: object;
  /** Something beside the fields would be lost, such as photos. */
  holdsMore?: boolean;
  /** What was entered has arrived, but not all of its files. */
  isBrokenOff?: boolean;
  message?: string;
  /** Another day begins, and nothing is entered yet that belongs to the former one. */
  onNewDay?: () => void;
}

/** Stands in a form: asks before what was entered there is lost. */
export function LeaveForm({
  isSafe,
  saved,
  holdsMore = false,
  isBrokenOff = false,
  message = 'O que você preencheu ainda não foi salvo e será perdido. Deseja sair mesmo assim?',
  onNewDay,
}: LeaveFormProps) {
  const isChanged = useIsFormChanged(saved);
  const texts = isBrokenOff
    ? BROKEN_OFF
    : { title: 'Deseja sair?', message, confirmLabel: 'Sim, sair' };
  const isBegun = isChanged || holdsMore || isBrokenOff;
  const beginDay = useEffectEvent(() => !isBegun && onNewDay?.());
  useEffect(() => onMidnight(() => beginDay()), []);
  return <ConfirmLeave {...texts} asks={isBegun && !isSafe} />;
}
