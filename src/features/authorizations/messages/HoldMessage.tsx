import { useIsFormChanged } from '@/forms/engine/context';
import { useHoldBeneath } from '@/ui/kit/useHoldBeneath';

interface HoldMessageProps {
  hasPhotos?: boolean;
  /** Being sent, or sent. */
  isSafe: boolean;
}

/**
 * Stands in a form. Going back drops a begun message without a question, for it is in sight; the way
 * home from another page leads to it first.
 */
export function HoldMessage({ hasPhotos = false, isSafe }: HoldMessageProps) {
  const isChanged = useIsFormChanged();
  useHoldBeneath((isChanged || hasPhotos) && !isSafe);
  return null;
}
