import { road } from '../road';

export const measurementCharts = [
  road(
    'measurements: heart rates of a day and a month',
    async ({ press, sees }) => {
      await sees('média diária');
      await press('Mês');
      await sees('média mensal');
    },
    {
      as: 'marina',
      before: ({ phone }) =>
        phone((phone) => {
          const params = { atribute: 'frequencia_cardiaca' };
          phone.open('Medicoes', { screen: 'MedicoesDashboard', params });
        }),
    },
  ),
];
