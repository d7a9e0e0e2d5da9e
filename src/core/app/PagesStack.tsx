import { useEffect } from 'react';
import { createStack, type Routes } from '@/core/navigation';
import { appEvents } from '@/platform/appEvents';
import { AuthLoading } from './AuthLoading';
import { lazyScreen, screensIn } from './lazyScreen';
import { Page } from './Page';

/** Every feature's screen or stack under its route name. */
const PAGES = {
  Home: lazyScreen(() => import('@/features/home/screens/Home'), 'Home'),
  AlteracaoCadastralPositivacao: lazyScreen(
    () => import('@/features/identity/flows/AlteracaoCadastralPositivacaoStack'),
    'AlteracaoCadastralPositivacaoStack',
  ),
  AlterarEmail: lazyScreen(() => import('@/features/profile/screens/AlterarEmail'), 'AlterarEmail'),
  AlterarSenha: lazyScreen(() => import('@/features/profile/screens/AlterarSenha'), 'AlterarSenha'),
  CartaoVirtual: lazyScreen(
    () => import('@/features/card/CartaoVirtualStack'),
    'CartaoVirtualStack',
  ),
  CartaoVirtualTokenPositivacao: lazyScreen(
    () => import('@/features/identity/flows/CartaoVirtualTokenPositivacaoStack'),
    'CartaoVirtualTokenPositivacaoStack',
  ),
  ConfirmacaoIdentidade: lazyScreen(
    () => import('./ConfirmacaoIdentidadeStack'),
    'ConfirmacaoIdentidadeStack',
  ),
  ConfirmarDadosOperadora: lazyScreen(
    () => import('@/features/profile/confirmation/ConfirmarDadosOperadoraStack'),
    'ConfirmarDadosOperadoraStack',
  ),
  DesbloqueioPositivacao: lazyScreen(
    () => import('@/features/identity/flows/DesbloqueioPositivacaoStack'),
    'DesbloqueioPositivacaoStack',
  ),
  HomeSubmenu: lazyScreen(() => import('@/features/home/screens/Submenu'), 'Submenu'),
  HomeTelefones: lazyScreen(() => import('@/features/home/screens/HomeTelefones'), 'HomeTelefones'),
  Perfil: lazyScreen(() => import('@/features/profile/screens/Perfil'), 'Perfil'),
  PositivacaoFacial: lazyScreen(
    () => import('@/features/identity/checkin/PositivacaoFacialStack'),
    'PositivacaoFacialStack',
  ),
  ServicoExterno: lazyScreen(
    () => import('@/features/home/screens/ServicoExterno'),
    'ServicoExterno',
  ),
  Suporte: lazyScreen(() => import('@/features/sign-in/screens/Suporte'), 'Suporte'),
  TeleatendimentoPositivacao: lazyScreen(
    () => import('@/features/identity/flows/TeleatendimentoPositivacaoStack'),
    'TeleatendimentoPositivacaoStack',
  ),
};

const Stack = createStack<Pick<Routes, keyof typeof PAGES>>();

/** The signed-in app. */
export function PagesStack() {
  // At a counter the card has to be there at the press.
  useEffect(() => appEvents.whenIdle(PAGES.CartaoVirtual.preload), []);

  return (
    <>
      <Stack.Navigator initialRouteName="Home" screenLayout={Page}>
        {screensIn(PAGES).map(([name, component]) => (
          <Stack.Screen component={component} key={name} name={name} />
        ))}
      </Stack.Navigator>
      <AuthLoading />
    </>
  );
}
