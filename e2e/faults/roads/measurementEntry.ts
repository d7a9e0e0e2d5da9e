import { road } from '../road';

export const measurementEntry = [
  road(
    'measurements: a blood sugar is entered',
    async ({ press, sees }) => {
      await press('Em jejum');
      await press('salvar');
      await sees('Medição adicionada com sucesso!');
    },
    {
      as: 'marina',
      unnoticed: [/gerar-aplicacoes$/],
      before: ({ phone }) =>
        phone((phone) => {
          const params = { atribute: 'glicemia', isNew: true };
          phone.open('Medicoes', { screen: 'Medicao', params });
        }),
    },
  ),
  road(
    'measurements: the goal of steps is changed',
    async ({ press, type, sees }) => {
      await type('Meta de passos diária', '8000');
      await press('SALVAR');
      await sees(/^Olá /);
    },
    {
      as: 'marina',
      unnoticed: [/gerar-aplicacoes$/],
      before: ({ phone }) =>
        phone((phone) => {
          phone.open('Medicoes', { screen: 'MetaPassosForm', params: { meta: 6000 } });
        }),
    },
  ),
];
