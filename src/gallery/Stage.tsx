/*
 * Renders its children as the only screen of a navigator, with the overlay hosts as its siblings
 * under one Redux provider. The store is made once, when the module loads, so what one page
 * dispatches is still there for the next page that mounts a Stage.
 */
import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/app/store';
import { createStack } from '@/core/navigation';
import { CameraHost } from '@/forms/attachments/CameraHost';
import { AlertHost } from '@/platform/alerts';
import { AlertShield, Shield } from '@/ui/kit/Shield';
import { Toaster } from '@/ui/kit/Toaster';
import { colors } from '@/ui/theme';

const store = createStore([]);

/**
 * Made outside the component, since a new navigator on each render would make React remount the
 * page.
 */
const Stack = createStack<{ Stage: undefined }>();

/** What the app has around every screen: a store, a navigator, toasts and alerts. */
export function Stage({ children }: { children: ReactNode }) {
  return (
    <Provider store={store}>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ contentStyle: { backgroundColor: colors.white } }}>
          <Stack.Screen name="Stage">{() => children}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <AlertShield />
      <Toaster />
      <AlertHost>
        <Shield />
      </AlertHost>
      <CameraHost />
    </Provider>
  );
}
