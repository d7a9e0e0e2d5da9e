import { road } from '../road';

export const recordGraphs = [
  road(
    'electronic record: the graph of an indicator, and the values behind it',
    async ({ press, sees }) => {
      await press('Gráficos');
      // Without waiting for these, the filter would ask anew before they are there.
      await sees(/^LDL: de/);
      await press('Remover filtro LDL');
      await press(/Hemoglobina: de/);
      await sees('Histórico Hemoglobina');
      await sees(/ g\/dL$/);
    },
    {
      as: 'marina',
      before: async ({ phone, sees }) => {
        await phone((phone) => void phone.open('Res'));
        await sees('Gráficos');
      },
    },
  ),
];
