import { useState } from 'react';
import { BiometricLegacyModal } from '@/ui/kit/BiometricLegacyModal';

/** The prompt for finger or face where the phone draws none, and what shows and hides it. */
export function useLegacyPrompt() {
  const [isShown, show] = useState(false);
  const prompt = <BiometricLegacyModal isVisible={isShown} onBackdropPress={() => show(false)} />;
  return [prompt, show] as const;
}
