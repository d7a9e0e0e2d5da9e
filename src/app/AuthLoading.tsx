import { Suspense, useEffect } from 'react';
import { useAppSelector } from '@/core/store';
import { appEvents } from '@/platform/appEvents';
import { lazyComponent } from '@/ui/lazyComponent';

const ContractOverlay = lazyComponent(() => import('./ContractOverlay'), 'ContractOverlay');

/** Covers the signed-in pages, and takes the back key, while another contract is loaded. */
export function AuthLoading() {
  const isLoading = useAppSelector((state) => state.authLoading);

  useEffect(() => (isLoading ? appEvents.onBack(() => true) : undefined), [isLoading]);

  return <Suspense fallback={null}>{isLoading && <ContractOverlay />}</Suspense>;
}
