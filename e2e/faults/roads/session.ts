import { road } from '../road';
import { MARINA } from './people';

export const session = [
  road('sign in, home, token', async ({ open, pressFirst, rest, sees, signIn }) => {
    await open();
    await signIn('marina');
    await sees('Olá Marina');
    await rest();
    await pressFirst('Gerar token');
    await sees('Token gerado com sucesso!');
  }),

  road('home', ({ sees }) => sees(/^Olá /), { as: 'marina' }),

  road('sign in by a provider', async ({ open, press, sees }) => {
    await open();
    await press('Entrar');
    await press('Google');
    await sees('Olá Marina');
  }),

  road('code by SMS', async ({ open, press, sees, signIn, typeCode }) => {
    await open();
    await signIn('sms');
    await press('Receber código por SMS');
    await sees('Insira o código');
    await typeCode('Código de validação');
    await sees('Olá Samuel');
  }),

  road('code by e-mail', async ({ open, press, sees, signIn, typeCode }) => {
    await open();
    await signIn('email');
    await press('Não recebeu o e-mail, toque aqui');
    await press('OK, ENTENDI');
    await typeCode(/código/);
    await press('Entrar');
    await sees('Olá Eva');
  }),

  road(
    'restart with an expired token',
    async ({ backend, press, reopen, rest, sees }) => {
      await reopen(() => backend.revoke(MARINA));
      await sees('Olá Marina');
      await rest();
      await press('Perfil');
      await sees('Sair do aplicativo');
    },
    // The stored card has to show all the same.
    { as: 'marina', unnoticed: [/oauth\/token/] },
  ),

  road(
    'contract switch',
    async ({ press, sees }) => {
      await press('Olá Marina');
      await press(/CORVIA FAMÍLIA/);
      await sees('Olá Rui');
    },
    { as: 'marina' },
  ),

  road(
    'sign out and in again',
    async ({ press, sees, signIn }) => {
      await press('Perfil');
      await press('Sair do aplicativo');
      await press('Sair');
      await signIn('ana');
      await sees('Olá Ana');
    },
    // Ana's campaign shows once: she has seen it by her second sign-in.
    { as: 'marina', spared: ['morning'] },
  ),
];
