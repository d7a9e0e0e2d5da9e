import { NavigationContainer } from '@react-navigation/native';
import { type ReactNode, Suspense, useEffect } from 'react';
import { topLevelNavigationRef } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { AlertHost } from '@/platform/alerts';
import { analytics } from '@/platform/analytics';
import { appEvents } from '@/platform/appEvents';
import { crashReports } from '@/platform/crashReports';
import { lazyComponent } from '@/ui/lazyComponent';
import { MainStack } from './MainStack';

let lastRoute: string | undefined;

/** Names where members go. Parameters never leave the app this way. */
function logRoute() {
  const name = topLevelNavigationRef.getCurrentRoute()?.name;
  if (!name || name === lastRoute) return;
  lastRoute = name;
  crashReports.log(`screen: ${name}`);
  analytics.screen(name);
}

export function AppNavigation({ children }: { children?: ReactNode }) {
  return (
    <NavigationContainer onReady={logRoute} onStateChange={logRoute} ref={topLevelNavigationRef}>
      {children ?? <MainStack />}
      <Toasts />
      <AlertHost />
    </NavigationContainer>
  );
}

const Toaster = lazyComponent(() => import('@/ui/kit/Toaster'), 'Toaster');

function Toasts() {
  const hasToasts = useAppSelector(({ toast }) => toast.length > 0);
  // The message that the connection is lost must not have to come over it.
  useEffect(() => appEvents.whenIdle(Toaster.preload), []);
  return <Suspense fallback={null}>{hasToasts && <Toaster />}</Suspense>;
}
