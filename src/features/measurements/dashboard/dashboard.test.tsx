import type { AtributoMedicao, RegistroTimeline } from '@/features/timeline';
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
import { MedicoesDashboard } from './MedicoesDashboard';

const TIMELINE = { method: 'GET', path: '/zelora/app/v3/timeline' };
const NONE = 'O período selecionado não tem informação cadastrada.';

// A Wednesday, late in the evening: in UTC it is Thursday already.
beforeEach(() => phone.clock.set(new Date('2026-05-06T22:30:00-03:00')));

const show = (atribute: AtributoMedicao) =>
  renderApp(<MedicoesDashboard />, { as: 'marina', params: { atribute } });

const asked = () =>
  backend.log
    .filter(({ method, path }) => method === 'GET' && path === TIMELINE.path)
    .map(({ query }) => query);

const lastAsked = () => asked().at(-1);

const answer = (...list: Omit<RegistroTimeline, 'id'>[]) =>
  backend.answer({ ...TIMELINE, body: { list: list.map((each, id) => ({ id, ...each })) } });

const chart = (name: RegExp) => screen.findByRole('image', { name });

it('shows a week of blood sugar, cut to a situation, and any other period', async () => {
  answer(
    { atributo: 'glicemia', data: '2026-05-06T10:00:00', valor: 110 },
    { atributo: 'glicemia', data: '2026-05-04T10:00:00', valor: 90 },
  );
  await show('glicemia');
  expect(await chart(/^Glicemia: de 90 a 110 mg\/dl$/)).toBeVisible();
  expect(screen.getByText(/^100.0/)).toBeVisible();
  expect(lastAsked()).toMatchObject({
    atributos: 'glicemia',
    dataInicio: '2026-05-03',
    dataFim: '2026-05-09',
    timezone: 'America/Sao_Paulo',
  });
  expect(lastAsked()).not.toHaveProperty('situacao');

  await choose('Situação', 'Em jejum');
  await waitFor(() => expect(lastAsked()).toMatchObject({ situacao: 'jejum' }));

  await choose('Semana início', '05');
  await waitFor(() =>
    expect(lastAsked()).toMatchObject({ dataInicio: '2026-05-05', dataFim: '2026-05-11' }),
  );
  expect(screen.getByText('11/05/2026')).toBeVisible();
});

it('opens the month of today, whose month and year are chosen apart', async () => {
  await show('passos');
  await press('Mês');
  await waitFor(() =>
    expect(lastAsked()).toMatchObject({ dataInicio: '2026-05-01', dataFim: '2026-05-31' }),
  );
  await choose('Ano', '2024');
  await choose('Maio', 'fevereiro');
  await waitFor(() =>
    expect(lastAsked()).toMatchObject({ dataInicio: '2024-02-01', dataFim: '2024-02-29' }),
  );
});

it('says that a period could not be loaded, in place of the one before', async () => {
  backend.answer({ ...TIMELINE, status: 500 });
  await show('peso');
  await screen.findByText('Tentar novamente');
  expect(screen.queryByText(NONE)).toBeNull();
  answer({ atributo: 'peso', data: '2026-05-06T10:00:00', valor: 80.0123 });
  await press('Tentar novamente');
  await screen.findByText('80kg');

  backend.answer({ ...TIMELINE, status: 500 });
  await choose('Semana início', '05');
  await screen.findByText('Tentar novamente');
  expect(screen.queryByText('80kg')).toBeNull();
});

it('asks for all that a watch has counted, but not for a period that was left', async () => {
  backend.answer({ ...TIMELINE, body: { list: [], totalPages: 50 } });
  const release = holdAnswers(/timeline$/);
  await show('frequencia_cardiaca');
  await choose('06/05/2026', '05');
  await release();
  await screen.findByText(/bpm/);
  const pages = asked().filter(({ dataInicio }) => dataInicio === '2026-05-06');
  expect(pages).toHaveLength(1);
});

it('adds up the steps of a day beside the goal', async () => {
  answer(
    { atributo: 'passos', data: '2026-05-06T15:00:00', valor: 500 },
    { atributo: 'passos', data: '2026-05-06T11:00:00', valor: '1500' },
  );
  await show('passos');
  // Some services begin a day at midnight in UTC.
  answer(
    { atributo: 'passos', data: '2026-05-06T15:00:00', valor: 500 },
    { atributo: 'passos', data: '2026-05-06T00:00:00', valor: '1500' },
  );
  await press('Dia');
  expect(await screen.findByText('2000')).toBeVisible();
  expect(await screen.findByText('4000')).toBeVisible();
  expect(screen.queryByText(/média/)).toBeNull();
});

it('shows the steps of each day together, of phones and watch those that counted more', async () => {
  const counted = (data: string, valor: number, metadata?: RegistroTimeline['metadata']) => ({
    atributo: 'passos' as const,
    data,
    valor,
    metadata,
  });
  const phoneRecord = { plataformaExterna: { plataforma: 'HEALTH_CONNECT' as const } };
  const iPhoneRecord = { plataformaExterna: { plataforma: 'APPLE_HEALTH' as const } };
  const days = [
    ...Array.from({ length: 12 }, () => counted('2026-05-06T15:00:00', 700)),
    counted('2026-05-05T23:00:00', 5000, phoneRecord),
    counted('2026-05-05T22:00:00', 4000, iPhoneRecord),
    counted('2026-05-05T21:00:00', 2600, { dispositivo: { sdk: 'M1' } }),
    counted('2026-05-05T12:00:00', 2600, { dispositivo: { sdk: 'M1' } }),
  ];
  answer(...days);
  await show('passos');
  expect(await chart(/^Passos: de 5200 a 8400/)).toBeVisible();
  expect(screen.getByText(/^6800.0/)).toBeVisible();

  answer(...days.slice(-4).map((each) => ({ ...each, data: each.data.replace('-05T', '-06T') })));
  await press('Dia');
  expect(await screen.findByText('5200')).toBeVisible();
});

it('shows a night and the average of the nights', async () => {
  const night = (valor: number, estagio: 'REM' | 'ACORDADO'): Omit<RegistroTimeline, 'id'> => ({
    atributo: 'sono',
    data: '2026-05-06T09:40:00',
    valor,
    camposAtributo: {
      intervalos: [{ dataInicio: '2026-05-06T02:10:00', dataFim: '2026-05-06T03:10:00', estagio }],
    },
  });
  answer(night(120, 'REM'), night(360, 'ACORDADO'));
  await show('sono');
  expect(await screen.findByText('8h 0min')).toBeVisible();
  expect(screen.getByText('25,0%')).toBeVisible();
  expect(await chart(/^Sono das 23:10 às 00:10$/)).toBeVisible();

  answer(
    { atributo: 'sono', data: '2026-05-06T09:40:00', valor: 420 },
    { atributo: 'sono', data: '2026-05-05T09:40:00', valor: 59 },
    { atributo: 'sono', data: '2026-05-05T20:40:00', valor: 400 },
  );
  await press('Semana');
  expect(await screen.findByText(/^07:19/)).toBeVisible();
});

it('counts a night once, whoever tells of it, and its naps', async () => {
  const slept = (dataInicio: string, dataFim: string, valor: number, metadata = {}) => ({
    ...{ atributo: 'sono' as const, data: dataFim, valor, metadata },
    camposAtributo: { dataInicio, dataFim },
  });
  const nights = [
    slept('2026-05-06T17:00:00', '2026-05-06T17:30:00', 30),
    slept('2026-05-06T02:00:00', '2026-05-06T09:30:00', 450, { dispositivo: { sdk: 'M1' } }),
    slept('2026-05-06T02:05:00', '2026-05-06T09:30:00', 445, {
      plataformaExterna: { plataforma: 'HEALTH_CONNECT' },
    }),
    slept('2026-05-05T02:00:00', '2026-05-05T09:00:00', 420),
    slept('2026-05-05T01:30:00', '2026-05-05T08:30:00', 419),
  ];
  answer(...nights.slice(0, 3));
  await show('sono');
  expect(await screen.findByText('8h 0min')).toBeVisible();
  expect(screen.getByText('VIA RELÓGIO')).toBeVisible();
  expect(screen.getByText('VIA HEALTH CONNECT')).toBeVisible();

  answer(...nights);
  await press('Semana');
  expect(await screen.findByText(/^07:30/)).toBeVisible();
});

it('lists the latest heights, each with its bin', async () => {
  const height = { id: 9, atributo: 'altura', data: '2026-05-03T00:00:00', valor: 170 };
  backend.answer({ ...TIMELINE, body: { list: [height] } });
  backend.answer({ method: 'DELETE', path: `${TIMELINE.path}/{id}`, body: { ok: true } });
  await show('altura');
  await press(/^Excluir Altura/);
  await press('excluir');
  await screen.findByText('Nenhuma medição encontrada');
  expect(backend.log.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
});

it('until three in the morning the day is still the one before', async () => {
  phone.clock.set(new Date('2026-05-07T01:30:00-03:00'));
  await show('sono');
  await waitFor(() => expect(lastAsked()).toMatchObject({ dataInicio: '2026-05-06' }));
  expect(screen.getByText('06/05/2026')).toBeVisible();
});

takesNulls('a dashboard', {
  async go() {
    await show('peso');
    await see('Histórico de medidas');
    await press('Dia');
    await see(/kg$/);
  },
});
