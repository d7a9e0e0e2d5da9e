import { useState } from 'react';
import { getState } from '@/core/store';

const personInUse = () => getState().beneficiario.usuario?.id;

/**
 * Tells whether the app is still that of the person for whom this was opened. A switch of contract
 * makes it another one's.
 */
export function useIsTheirs() {
  const [whose] = useState(personInUse);
  return () => personInUse() === whose;
}
