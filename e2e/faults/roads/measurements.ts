import { road } from '../road';

export const measurements = [
  road(
    'measurements: what a watch has counted arrives',
    async ({ press, sees }) => {
      await press('Conectar relógio Marte');
      await press('entendi');
      await sees('4321');
    },
    {
      as: 'joao',
      // Only the steps, which the road ends with: the rest may fail beside them.
      before: ({ phone }) =>
        phone((phone) => {
          const answers = { getHeartRateHistory: [], getSleepHistory: null };
          phone.devices.appear({ sdk: 'M1', name: 'Marte', address: '01', answers });
          phone.open('Medicoes');
        }),
      unnoticed: [/data-atualizacao/],
    },
  ),
  road(
    'measurements: a record is deleted',
    async ({ press, sees }) => {
      await press('Altura');
      await press('Excluir Altura');
      await press('excluir');
      await sees('Nenhuma medição encontrada');
    },
    {
      as: 'marina',
      before: ({ phone }) =>
        phone((phone) => {
          phone.open('Medicoes', { screen: 'RegistrosMedicoes' });
        }),
    },
  ),
];
