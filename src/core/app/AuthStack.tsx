import { createStack } from '@/core/navigation';
import { lazyScreen } from './lazyScreen';
import { Page } from './Page';

export type AuthRoutes = {
  Login: undefined;
  Entrar: undefined;
  Suporte: object | undefined;
};

const Stack = createStack<AuthRoutes>();

const Login = lazyScreen(() => import('@/features/sign-in/screens/Login'), 'Login');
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
