import { road } from '../road';

export const recordResults = [
  road(
    'record results: all of them as PDF',
    async ({ press, sees, opensFile }) => {
      await sees(/^REALIZADO ÀS/);
      await press('Baixar resultados em PDF');
      await opensFile();
    },
    {
      as: 'marina',
      before: ({ phone }) => phone((phone) => void phone.open('Res')),
      // The record is shown as it is kept where it can't be brought up to date.
      unnoticed: [/status\/cache$/, /atualizar-dados-clinicos$/],
    },
  ),
  road(
    'record results: the file of one',
    async ({ press, opensFile }) => {
      await press('Baixar laudo');
      await opensFile();
    },
    {
      as: 'marina',
      before: ({ phone }) =>
        phone((phone) => {
          const screen = 'ResResultadoExamesAtendimentosResultado';
          phone.open('Res', { screen, params: { id: 'r1' } });
        }),
    },
  ),
];
