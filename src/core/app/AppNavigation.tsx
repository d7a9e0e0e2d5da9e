import { NavigationContainer } from '@react-navigation/native';
import { lazy, type ReactNode, Suspense } from 'react';
import { topLevelNavigationRef } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { AlertHost } from '@/platform/alerts';
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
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

const Toaster = lazy(async () => ({ default: (await import('@/ui/kit/Toaster')).Toaster }));

function Toasts() {
  const hasToasts = useAppSelector(({ toast }) => toast.length > 0);
  return <Suspense fallback={null}>{hasToasts && <Toaster />}</Suspense>;
}
