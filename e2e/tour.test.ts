import { journey } from './journey';

journey(
  'a newcomer is led through the tour, once',
  async ({ press, reopen, sees }) => {
    for (const title of [/cara nova!/, /plano de saúde,/, /Fique por dentro/]) {
      await sees(title);
      await press('Próximo');
    }
    await sees('Olá Marina');
    await reopen();
    await press('Perfil');
    await press('Voltar');
    await press('Olá Marina');
    await sees(/CORVIA FAMÍLIA/);
  },
  { as: 'marina', tour: true },
);
