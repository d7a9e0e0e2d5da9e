import { compactDay } from '../../../backend/dates';
import { examesDe } from '../../../backend/seeds/exams';
import { road } from '../road';

const NOW = new Date();
const LAST_YEAR = String(NOW.getFullYear() - 1);

/** Marina's latest blood test whose result is there. */
const READY = examesDe('01000000000123458', NOW).find(
  ({ categoria, itens }) =>
    categoria === 'L' && itens.every(({ dataPrevista }) => dataPrevista <= compactDay(NOW)),
);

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
      await press(new RegExp(`Guia ${READY?.numeroGuia}`));
      await sees('Procedimentos');
      await tick(new RegExp(`${READY?.itens[0]?.codigo}`));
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
