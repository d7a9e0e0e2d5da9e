import { createStack, type Routes } from '@/core/navigation';
import type { DesbloquearContaRoutes } from '@/features/sign-in/unlock/routes';
import { lazyScreen } from './lazyScreen';
import { Page } from './Page';

const Stack = createStack<DesbloquearContaRoutes & Pick<Routes, 'Suporte'>>();

const DesbloquearConta = lazyScreen(
  () => import('@/features/sign-in/unlock/DesbloquearConta'),
  'DesbloquearConta',
);
const ConfirmarDados = lazyScreen(
  () => import('@/features/sign-in/unlock/ConfirmarDados'),
  'ConfirmarDados',
);
const AlterarSenha = lazyScreen(
  () => import('@/features/profile/screens/AlterarSenha'),
  'AlterarSenhaBloqueada',
);
const Suporte = lazyScreen(() => import('@/features/sign-in/screens/Suporte'), 'Suporte');

/** Stands in front of the app while the account is blocked. */
export const DesbloquearContaStack = () => (
  <Stack.Navigator screenLayout={Page}>
    <Stack.Screen component={DesbloquearConta} name="DesbloquearConta" />
    <Stack.Screen component={ConfirmarDados} name="ConfirmarDados" />
    <Stack.Screen component={AlterarSenha} name="AlterarSenha" />
    <Stack.Screen component={Suporte} name="Suporte" />
  </Stack.Navigator>
);
