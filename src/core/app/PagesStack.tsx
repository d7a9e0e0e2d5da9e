import { useEffect } from 'react';
import { createStack, type Routes } from '@/core/navigation';
import { appEvents } from '@/platform/appEvents';
import { AuthLoading } from './AuthLoading';
import { lazyScreen } from './lazyScreen';
import { Page } from './Page';

export type PagesRoutes = Pick<
  Routes,
  | 'AlteracaoCadastralPositivacao'
  | 'AlterarEmail'
  | 'AlterarSenha'
  | 'CartaoVirtual'
  | 'CartaoVirtualTokenPositivacao'
  | 'ConfirmacaoIdentidade'
  | 'ConfirmarDadosOperadora'
  | 'DesbloqueioPositivacao'
  | 'Home'
  | 'HomeSubmenu'
  | 'HomeTelefones'
  | 'Perfil'
  | 'PositivacaoFacial'
  | 'ServicoExterno'
  | 'Suporte'
  | 'TeleatendimentoPositivacao'
>;

const Stack = createStack<PagesRoutes>();

const AlteracaoCadastralPositivacao = lazyScreen(
  () => import('@/features/identity/flows/AlteracaoCadastralPositivacaoStack'),
  'AlteracaoCadastralPositivacaoStack',
);
const AlterarEmail = lazyScreen(
  () => import('@/features/profile/screens/AlterarEmail'),
  'AlterarEmail',
);
const AlterarSenha = lazyScreen(
  () => import('@/features/profile/screens/AlterarSenha'),
  'AlterarSenha',
);
const CartaoVirtual = lazyScreen(
  () => import('@/features/card/CartaoVirtualStack'),
  'CartaoVirtualStack',
);
const CartaoVirtualTokenPositivacao = lazyScreen(
  () => import('@/features/identity/flows/CartaoVirtualTokenPositivacaoStack'),
  'CartaoVirtualTokenPositivacaoStack',
);
const ConfirmacaoIdentidade = lazyScreen(
  () => import('./ConfirmacaoIdentidadeStack'),
  'ConfirmacaoIdentidadeStack',
);
const ConfirmarDadosOperadora = lazyScreen(
  () => import('@/features/profile/confirmation/ConfirmarDadosOperadoraStack'),
  'ConfirmarDadosOperadoraStack',
);
const DesbloqueioPositivacao = lazyScreen(
  () => import('@/features/identity/flows/DesbloqueioPositivacaoStack'),
  'DesbloqueioPositivacaoStack',
);
const Home = lazyScreen(() => import('@/features/home/screens/Home'), 'Home');
const HomeSubmenu = lazyScreen(() => import('@/features/home/screens/Submenu'), 'Submenu');
const HomeTelefones = lazyScreen(
  () => import('@/features/home/screens/HomeTelefones'),
  'HomeTelefones',
);
const Perfil = lazyScreen(() => import('@/features/profile/screens/Perfil'), 'Perfil');
const PositivacaoFacial = lazyScreen(
  () => import('@/features/identity/checkin/PositivacaoFacialStack'),
  'PositivacaoFacialStack',
);
const ServicoExterno = lazyScreen(
  () => import('@/features/home/screens/ServicoExterno'),
  'ServicoExterno',
);
const Suporte = lazyScreen(() => import('@/features/sign-in/screens/Suporte'), 'Suporte');
const TeleatendimentoPositivacao = lazyScreen(
  () => import('@/features/identity/flows/TeleatendimentoPositivacaoStack'),
  'TeleatendimentoPositivacaoStack',
);

/** The signed-in app: every feature under its route name. */
export function PagesStack() {
  // At a counter the card has to be there at the press.
  useEffect(() => appEvents.whenIdle(CartaoVirtual.preload), []);

  return (
    <>
      <Stack.Navigator initialRouteName="Home" screenLayout={Page}>
        <Stack.Screen component={Home} name="Home" />
        <Stack.Screen
          component={AlteracaoCadastralPositivacao}
          name="AlteracaoCadastralPositivacao"
        />
        <Stack.Screen component={AlterarEmail} name="AlterarEmail" />
        <Stack.Screen component={AlterarSenha} name="AlterarSenha" />
        <Stack.Screen component={CartaoVirtual} name="CartaoVirtual" />
        <Stack.Screen
          component={CartaoVirtualTokenPositivacao}
          name="CartaoVirtualTokenPositivacao"
        />
        <Stack.Screen component={ConfirmacaoIdentidade} name="ConfirmacaoIdentidade" />
        <Stack.Screen component={ConfirmarDadosOperadora} name="ConfirmarDadosOperadora" />
        <Stack.Screen component={DesbloqueioPositivacao} name="DesbloqueioPositivacao" />
        <Stack.Screen component={HomeSubmenu} name="HomeSubmenu" />
        <Stack.Screen component={HomeTelefones} name="HomeTelefones" />
        <Stack.Screen component={Perfil} name="Perfil" />
        <Stack.Screen component={PositivacaoFacial} name="PositivacaoFacial" />
        <Stack.Screen component={ServicoExterno} name="ServicoExterno" />
        <Stack.Screen component={Suporte} name="Suporte" />
        <Stack.Screen component={TeleatendimentoPositivacao} name="TeleatendimentoPositivacao" />
      </Stack.Navigator>
      <AuthLoading />
    </>
  );
}
