import { createStack, type Routes } from '@/core/navigation';
import type { AuthRoutes } from '@/features/sign-in/routes';
import { Login } from '@/features/sign-in/screens/Login';
import { lazyScreen } from './lazyScreen';
import { Page } from './Page';

const Stack = createStack<AuthRoutes & Pick<Routes, 'Suporte'>>();

const AlterarEmail = lazyScreen(
  () => import('@/features/sign-in/recovery/AlterarEmailStack'),
  'AlterarEmailStack',
);
const Cadastro = lazyScreen(
  () => import('@/features/sign-in/registration/CadastroStack'),
  'CadastroStack',
);
const Entrar = lazyScreen(() => import('@/features/sign-in/screens/Entrar'), 'Entrar');
const EsqueciSenha = lazyScreen(
  () => import('@/features/sign-in/recovery/EsqueciSenha'),
  'EsqueciSenha',
);
const EsqueciSenhaComPositivacaoStack = lazyScreen(
  () => import('./EsqueciSenhaComPositivacaoStack'),
  'EsqueciSenhaComPositivacaoStack',
);
const Suporte = lazyScreen(() => import('@/features/sign-in/screens/Suporte'), 'Suporte');

/** The signed-out app. */
export function AuthStack() {
  return (
    <Stack.Navigator initialRouteName="Login" screenLayout={Page}>
      <Stack.Screen component={Login} name="Login" />
      <Stack.Screen component={Cadastro} name="Cadastro" />
      <Stack.Screen component={Entrar} name="Entrar" />
      <Stack.Screen component={EsqueciSenha} name="EsqueciSenha" />
      <Stack.Screen
        component={EsqueciSenhaComPositivacaoStack}
        name="EsqueciSenhaComPositivacaoStack"
      />
      <Stack.Screen component={AlterarEmail} name="AlterarEmail" />
      <Stack.Screen component={Suporte} name="Suporte" />
    </Stack.Navigator>
  );
}
