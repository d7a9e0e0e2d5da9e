import { road } from '../road';

export const water = [
  road(
    'a glass of water',
    async ({ tapNotification, press, type, sees }) => {
      await tapNotification({ page: 'BeberAgua', idNotificacao: '297' });
      await press('Adicionar');
      await type('Horário', '0000');
      await type('Quantidade de água ingerida', '200');
      await press('SALVAR');
      await sees('00:00');
    },
    {
      as: 'marina',
      // What was drunk shows without its goal.
      unnoticed: [/ingestao-agua\/config$/],
      // A time that was typed keeps its day, where a form opened anew has the present one.
      spared: ['morning'],
    },
  ),
];
