import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { topLevelNavigationRef } from '@/core/navigation';
import { CameraHost } from '@/forms/attachments/CameraHost';
import { AlertHost } from '@/platform/alerts';
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { Boundary } from '@/ui/Boundary';
import { AlertShield, DialogShield, PageShield, Shield } from '@/ui/kit/Shield';
import { MainStack } from './MainStack';
import { PointsToast } from './PointsToast';
import { Toasts } from './Toasts';

let lastRoute: string | undefined;

/** Names where members go. Parameters never leave the app this way. */
function logRoute() {
  const name = topLevelNavigationRef.getCurrentRoute()?.name;
  if (!name || name === lastRoute) return;
  lastRoute = name;
  crashReports.log(`screen: ${name}`);
  analytics.screen(name);
}

/** Android may draw the app anew, as after a change of the text size, before the former one has gone. */
function holdNavigator(navigator: typeof topLevelNavigationRef.current) {
  topLevelNavigationRef.current = navigator;
  return () => {
    if (topLevelNavigationRef.current === navigator) topLevelNavigationRef.current = null;
  };
}

export function AppNavigation({ children }: { children?: ReactNode }) {
  return (
    <NavigationContainer onReady={logRoute} onStateChange={logRoute} ref={holdNavigator}>
      {children ?? <MainStack />}
      <Toasts />
      <PageShield />
      <AlertShield />
      <DialogShield />
      <PointsToast />
      <Boundary>
        <AlertHost>
          <Shield />
        </AlertHost>
      </Boundary>
      <CameraHost />
    </NavigationContainer>
  );
}
