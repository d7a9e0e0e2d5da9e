import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { errorReducers } from '@/core/http/errors';
import { createStack } from '@/core/navigation';
import { coreReducers } from '@/core/slices';
import { connectStore } from '@/core/store';
import { colors } from '@/ui/theme';

const store = configureStore({ reducer: { ...coreReducers, ...errorReducers } });
connectStore(store as never);

const Stack = createStack<{ Stage: undefined }>();

/** A store and a navigator, for components that live on a screen of the app. */
export function Stage({ children }: { children: ReactNode }) {
  return (
    <Provider store={store}>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ contentStyle: { backgroundColor: colors.white } }}>
          <Stack.Screen name="Stage">{() => children}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
}
