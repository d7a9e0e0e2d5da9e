import { road } from '../road';

const LAST_YEAR = String(new Date().getFullYear() - 1);

export const examResults = [
  road(
    'exam results: some of a request, as PDF',
    async ({ press, choose, sees, tick, opensFile }) => {
      await press('Ver Mais');
      await press('Consultar Exames, Procedimentos e Laudos');
      await choose('Realizado', LAST_YEAR);
      await choose('Até');
      await press('Buscar');
      await press('Laboratório');
      await press(/Guia 23451008/);
      await sees('Procedimentos');
      await tick(/GLICOSE/);
      await press('Baixar selecionados');
      await opensFile();
    },
    {
      as: 'marina',
      // A search does without what narrows it. Where types are offered, one must be chosen, and the
      // road would stop where they failed.
      prepare: (backend) =>
        backend.answer({
          method: 'GET',
          path: '/beneficiario/app/v1/exames/{cartao}/tipos',
          body: [],
          // They are asked for anew after each night.
          times: 20,
        }),
      unnoticed: [/\/exames\/[^/]+\/(tipos|locais)/],
    },
  ),
];
