import { createStack } from '@/core/navigation';
import type { AuthRoutes } from '@/features/sign-in/routes';
import { Login } from '@/features/sign-in/screens/Login';
import { Page } from './Page';

const Stack = createStack<AuthRoutes>();

/** The signed-out app. */
export function AuthStack() {
  return (
    <Stack.Navigator initialRouteName="Login" screenLayout={Page}>
      <Stack.Screen component={Login} name="Login" />
    </Stack.Navigator>
  );
}
