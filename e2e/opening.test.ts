import { journey } from './journey';

journey('a visitor sees the landing screen', async ({ sees }) => {
  await sees('Criar nova conta');
});

journey(
  'a member stays signed in when the app is opened again',
  async ({ reopen, sees, signIn }) => {
    await signIn('marina');
    await sees('Olá Marina');
    await reopen();
    await sees('Olá Marina');
  },
);

journey('a page whose code did not arrive opens at the next try', async ({ page, press, sees }) => {
  await page.route('**/Entrar-*.js', (script) => script.abort(), { times: 1 });
  await press('Entrar');
  await sees('Verifique sua conexão e tente novamente.');
  await press('Tentar novamente');
  await sees('Sua senha');
});
