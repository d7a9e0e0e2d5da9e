import { useEffect, useEffectEvent } from 'react';
import { onOpening } from '@/core/age';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { useIsFormChanged } from './engine/context';
import { BROKEN_OFF, UNFINISHED } from './progress';

interface LeaveFormProps {
  /** Being sent, or sent: leaving loses nothing. */
  isSafe: boolean;
  /** What was saved last. Without it, what the form began with. */
  saved?: object;
  /** Something beside the fields would be lost, such as photos. */
  holdsMore?: boolean;
  /** What was entered has arrived, but not all of its files. */
  isBrokenOff?: boolean;
  /** Opened; also for who comes back after an hour or on another day, and has entered nothing yet. */
  onOpen?: () => void;
}

/** Stands in a form: asks before what was entered there is lost. */
export function LeaveForm({
  isSafe,
  saved,
  holdsMore = false,
  isBrokenOff = false,
  onOpen,
}: LeaveFormProps) {
  const isChanged = useIsFormChanged(saved);
  const texts = isBrokenOff ? BROKEN_OFF : UNFINISHED;
  const isBegun = isChanged || holdsMore || isBrokenOff;
  const open = useEffectEvent(() => !isBegun && onOpen?.());
  useEffect(() => onOpening(() => open()), []);
  return <ConfirmLeave {...texts} asks={isBegun && !isSafe} />;
}
