import { usePreventRemove } from '@react-navigation/native';
import { useIsCovered } from '@/core/hooks';

/**
 * Keeps its screen open, without a question, while something is on its way whose outcome must be
 * seen. `ConfirmLeave` asks where something would be lost.
 */
export function HoldScreen({ when }: { when: boolean }) {
  const isCovered = useIsCovered();
  // The buttons of a screen above it would seem dead.
  usePreventRemove(when && !isCovered, () => {});
  return null;
}
