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
