import { createStack, type Routes } from '@/core/navigation';
import type { AuthRoutes } from '@/features/sign-in/routes';
import { Login } from '@/features/sign-in/screens/Login';
import { lazyScreen } from './lazyScreen';
import { Page } from './Page';

const Stack = createStack<AuthRoutes & Pick<Routes, 'Suporte'>>();

const Entrar = lazyScreen(() => import('@/features/sign-in/screens/Entrar'), 'Entrar');
const Suporte = lazyScreen(() => import('@/features/sign-in/screens/Suporte'), 'Suporte');

/** The signed-out app. */
export function AuthStack() {
  return (
    <Stack.Navigator initialRouteName="Login" screenLayout={Page}>
      <Stack.Screen component={Login} name="Login" />
      <Stack.Screen component={Entrar} name="Entrar" />
      <Stack.Screen component={Suporte} name="Suporte" />
    </Stack.Navigator>
  );
}
