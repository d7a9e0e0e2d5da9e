import { createStack, type Routes } from '@/core/navigation';
import type { AuthRoutes } from '@/features/sign-in/routes';
import { Login } from '@/features/sign-in/screens/Login';
import { lazyScreen, screensIn } from './lazyScreen';
import { Page } from './Page';

const SCREENS = {
  Login,
  Cadastro: lazyScreen(
    () => import('@/features/sign-in/registration/CadastroStack'),
    'CadastroStack',
  ),
  Entrar: lazyScreen(() => import('@/features/sign-in/screens/Entrar'), 'Entrar'),
  EsqueciSenha: lazyScreen(
    () => import('@/features/sign-in/recovery/EsqueciSenha'),
    'EsqueciSenha',
  ),
  EsqueciSenhaComPositivacaoStack: lazyScreen(
    () => import('./EsqueciSenhaComPositivacaoStack'),
    'EsqueciSenhaComPositivacaoStack',
  ),
  AlterarEmail: lazyScreen(
    () => import('@/features/sign-in/recovery/AlterarEmailStack'),
    'AlterarEmailStack',
  ),
  Suporte: lazyScreen(() => import('@/features/sign-in/screens/Suporte'), 'Suporte'),
};

const Stack = createStack<AuthRoutes & Pick<Routes, 'Suporte'>>();

/** The signed-out app. */
export const AuthStack = () => (
  <Stack.Navigator initialRouteName="Login" screenLayout={Page}>
    {screensIn(SCREENS).map(([name, component]) => (
      <Stack.Screen component={component} key={name} name={name} />
    ))}
  </Stack.Navigator>
);
