import { road } from '../road';

export const letters = [
  road(
    'letters: overdue payment',
    async ({ tapNotification, sees }) => {
      await tapNotification({ page: 'CartaInadimplenciaPage', id: '41', idNotificacao: '301' });
      await sees('ABRIR PDF');
    },
    { as: 'marina', unnoticed: [/beneficiario\/count$/] },
  ),

  road(
    'letters: an only readjustment',
    async ({ press, sees }) => {
      await press(/^Financeiro/);
      await press('Carta de Reajuste');
      await sees('Abrir PDF');
    },
    { as: 'caio' },
  ),
];
