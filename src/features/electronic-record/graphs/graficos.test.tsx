/*
 * Runs the tab of charts against a simulated backend and compares what is on the screen with the
 * bodies of the chart requests. It covers the way from indicators to charts, the change of period,
 * answers that fail or come late, and the filter by indicator. Most checks look at the last body
 * sent, or at how many were sent, since a needless request is as wrong here as a missing one.
 * Charts are found by the description they are read out with.
 */
import {
  backend,
  choose,
  holdAnswers,
  phone,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  waitFor,
} from '@/testing';
import { ResResultadoExamesAtendimentosGraficoOverview } from './ResResultadoExamesAtendimentosGraficoOverview';
import { ResResultadoExamesAtendimentosGraficos } from './ResResultadoExamesAtendimentosGraficos';

const INDICADORES = { method: 'GET', path: '/res/app/v1/indicadores' };
const GRAFICO = { method: 'POST', path: '/res/app/v1/indicadores/historico/grafico' };

// The last day of the year is a 31st, so choosing November has to shorten the day to the 30th.
beforeEach(() => phone.clock.set(new Date('2026-12-31T15:00:00-03:00')));

const asked = () => backend.log.filter(({ path }) => path === GRAFICO.path).map(({ body }) => body);

/**
 * All values share one moment, which is enough, as the label needs just the lowest and the
 * highest. Where another period is asked for, `graficoDe` moves them to its edge, so they still
 * count.
 */
const answer = (descricao: string, ...valores: number[]) =>
  backend.answer({
    ...GRAFICO,
    body: [
      {
        descricao,
        unidade: 'g/dL',
        dados: valores.map((valor) => ({ data: '2026-12-05T17:30:00', valor })),
      },
    ],
  });

const chart = (name: string | RegExp) => screen.findByRole('image', { name });

const isClosed = () => waitFor(() => expect(screen.queryByText('fechar')).toBeNull());

const show = () =>
  renderApp(<ResResultadoExamesAtendimentosGraficos dataUltimaSincronizacao="" />, {
    as: 'marina',
  });

it('draws what a year, a month and a day have measured', async () => {
  backend.answer({
    ...INDICADORES,
    body: [{ id: 'indicador_exame_hdl' }, { id: 'indicador_exame_creatinina' }],
  });
  await show();
  const all = { perfilId: '', indicadores: ['indicador_exame_hdl', 'indicador_exame_creatinina'] };
  await screen.findByText('Creatina');
  // One request in all: the charts wait for the indicators and are then asked for once, with both
  // ids.
  await waitFor(() =>
    expect(asked()).toEqual([{ ...all, periodo: 'ano', ano: 2026, mes: 12, dia: 31 }]),
  );
  expect(await chart(/^HDL: de /)).toBeVisible();

  await press('2024');
  await waitFor(() => expect(asked().at(-1)).toMatchObject({ periodo: 'ano', ano: 2024 }));

  await choose('Período', 'Mensal');
  await press('Fev 2025');
  await waitFor(() => expect(asked().at(-1)).toMatchObject({ periodo: 'mes', ano: 2025, mes: 2 }));

  // A month without a 31st: its last day.
  await choose('Período', 'Diário');
  await choose('Mês', 'novembro');
  await waitFor(() =>
    expect(asked().at(-1)).toMatchObject({ periodo: 'dia', ano: 2026, mes: 11, dia: 30 }),
  );
  await press('09');
  await waitFor(() =>
    expect(asked().at(-1)).toMatchObject({ periodo: 'dia', ano: 2026, mes: 11, dia: 9 }),
  );
});

it('shows a failed period as such, and never the answer of another one', async () => {
  answer('Glicemia', 90, 101.5);
  await show();
  expect(await chart('Glicemia: de 90 a 101,5 g/dL')).toBeVisible();

  backend.answer({
    ...GRAFICO,
    status: 422,
    body: { errorCode: 'RES-1', errorMessage: 'Não deu.' },
  });
  await choose('Período', 'Mensal');
  await screen.findByText(/carregar os gráficos/);
  expect(screen.queryByRole('image', { name: /^Glicemia/ })).toBeNull();

  answer('HDL', 50);
  await press('Tentar novamente');
  expect(await chart('HDL: de 50 a 50 g/dL')).toBeVisible();

  answer('Mês passado', 1);
  // November's answer is held while October is asked for, and the older one must not win on
  // release. Waiting for `mes: 11` makes sure that November's request is out before the next
  // answer is set.
  const release = holdAnswers(/grafico$/);
  await press('Nov 2026');
  await waitFor(() => expect(asked().at(-1)).toMatchObject({ mes: 11 }));
  answer('Outubro', 2);
  await press('Out 2026');
  await release();
  expect(await chart(/^Outubro/)).toBeVisible();
  expect(screen.queryByText('Mês passado')).toBeNull();
});

it('filters by indicators, and asks for nothing where none is chosen', async () => {
  backend.answer({
    ...INDICADORES,
    body: [{ id: 'indicador_exame_hdl' }, { id: 'indicador_exame_ldl' }],
  });
  await show();
  await press('Remover filtro HDL');
  await waitFor(() =>
    expect(asked().at(-1)).toMatchObject({ indicadores: ['indicador_exame_ldl'] }),
  );

  await press('Filtrar por');
  await press('HDL');
  await press('fechar');
  await isClosed();
  const before = asked().length;

  // The dismissed press on HDL must have left nothing behind. Had it stuck, this second press
  // would take HDL out again, and the request would hold LDL alone.
  await press('Filtrar por');
  await press('HDL');
  await press('filtrar resultados');
  await isClosed();
  await waitFor(() => expect(asked()).toHaveLength(before + 1));
  expect(asked().at(-1)).toMatchObject({
    indicadores: ['indicador_exame_ldl', 'indicador_exame_hdl'],
  });

  await press('Filtrar por');
  await press('Marcar todos');
  await press('filtrar resultados');
  await screen.findByText('Selecione filtros para visualizar os gráficos');
  expect(asked()).toHaveLength(before + 1);
});

it('has a second try for the list of indicators', async () => {
  backend.answer({
    ...INDICADORES,
    status: 422,
    body: { errorCode: 'RES-1', errorMessage: 'Não.' },
  });
  await show();
  await screen.findByText(/carregar os indicadores/);
  await press('Tentar novamente');
  expect(await chart(/^Glicemia: de /)).toBeVisible();
});

it('lists the values behind a chart', async () => {
  await renderApp(<ResResultadoExamesAtendimentosGraficoOverview />, {
    as: 'marina',
    params: {
      descricao: 'Hemoglobina',
      unidade: 'g/dL',
      dados: [{ data: '2026-03-05T17:30:00', valor: 13.5 }],
    },
  });
  // The moment given as 17:30 is listed as 14:30, and the decimal point becomes a comma.
  expect(await screen.findByText('Histórico Hemoglobina')).toBeVisible();
  expect(screen.getByText('05/03/2026 às 14:30')).toBeVisible();
  expect(screen.getByText('13,5 g/dL')).toBeVisible();
});

takesNulls('graphs', {
  async go() {
    await show();
    await screen.findAllByRole('image');
    await see('Filtrar por');
  },
});
