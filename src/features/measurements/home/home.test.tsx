import assert from 'node:assert/strict';
import { deviceSdk } from '@/features/devices/device-layer';
import {
  act,
  back,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  open,
  phone,
  press,
  pull,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  waitFor,
} from '@/testing';
import { addRegistro, timelineOf } from '../../../../backend/seeds/timeline';

const RESUMO = { method: 'GET', path: '/zelora/app/v3/medicoes/resumo' };
const NONE = 'Você ainda não tem nenhum registro.';
const NOT_UPDATED = 'Não foi possível atualizar estas informações';

beforeEach(() => phone.clock.set(new Date('2026-05-02T14:30:00-03:00')));

/** The layer outlasts a screen, as it does in the app. */
afterEach(() => deviceSdk.connection.disconnectDevice());

const show = (as = 'marina') => renderApp('Medicoes', { as });

const weight = {
  id: 4,
  atributo: 'peso',
  data: '2026-05-02T01:15:00',
  valor: 81.5,
  camposAtributo: { imc_valor: 27.3, imc_situacao: 'imc_sobrepeso' },
  metadata: { dispositivo: { sdk: 'HC900' } },
};

it('shows the latest of each kind with its moment here, its unit and its source', async () => {
  const glicemia = { id: 1, atributo: 'glicemia', data: '2026-05-02T17:30:00', valor: 110 };
  backend.answer({
    ...RESUMO,
    body: {
      glicemia,
      peso: weight,
      altura: { id: 5, atributo: 'altura', data: '2024-05-12T12:15:00', valor: 170 },
      // Nobody can say how many the day has.
      passos: { id: 6, atributo: 'passos', data: null, valor: '1500' },
      metaPassos: 8000,
    },
  });
  await show();
  for (const text of [
    ...['Hoje às 14:30', '110 mg/dl', 'Ontem às 22:15', '81,5 kg', 'Sobrepeso - IMC 27.3'],
    ...['VIA BALANÇA', '12/05/2024 às 09:15', '1,70 m', 'Metas 8000', '- bpm'],
  ]) {
    expect(await screen.findByText(text)).toBeVisible();
  }
  expect(screen.getAllByText('-')).toHaveLength(2);
  expect(screen.getAllByText(NONE)).toHaveLength(3);

  await press('Glicemia');
  await isAt('Medicao');
  expect(currentRoute().params).toEqual({ atribute: 'glicemia', isNew: true, record: glicemia });
});

it('shows all steps of the day that the latest ones were made on, and the rest without them', async () => {
  const passos = { id: 6, atributo: 'passos', data: '2026-05-02T01:15:00', valor: 301 };
  backend.answer({ ...RESUMO, body: { passos, peso: weight }, times: 9 });
  const path = '/zelora/app/v3/timeline';
  backend.answer({ method: 'GET', path, status: 500 });
  const release = holdAnswers(/timeline$/);
  await show();
  await screen.findByText('81,5 kg');
  expect(screen.queryByText('301')).toBeNull();
  await release();
  backend.answer({ method: 'GET', path, body: { list: [passos, { ...passos, valor: 220 }] } });
  await press('Tentar novamente');
  expect(await screen.findByText('521')).toBeVisible();
  const { query } = backend.log.find((call) => call.path === path) ?? {};
  expect(query).toMatchObject({ atributos: 'passos', dataInicio: '2026-05-01' });

  // What the phone last saw of the same day stays until the new sum comes.
  await back();
  holdAnswers(/timeline$/);
  await open('Medicoes');
  await screen.findByText('81,5 kg');
  expect(screen.getByText('521')).toBeVisible();
});

it('shows all that was slept on the day of the last nap, and says which day is not today', async () => {
  const joao = backend.world.member(502);
  assert(joao);
  const records = backend.world.own(joao, timelineOf);
  const add = (atributo: string, data: string, valor: number, dataInicio?: string) =>
    addRegistro(records, { atributo, data, valor, camposAtributo: { dataInicio, dataFim: data } });
  add('sono', '2026-05-02T16:40:00', 40, '2026-05-02T16:00:00');
  add('sono', '2026-05-02T09:30:00', 455, '2026-05-02T01:55:00');
  add('sono', '2026-05-02T09:35:00', 450, '2026-05-02T02:05:00');
  add('passos', '2026-05-01T21:00:00', 5806);
  add('frequencia_cardiaca', '2025-04-27T21:00:00', 71.99);
  await show('joao');
  for (const text of ['08:15', '5806', 'Ontem', '72 bpm', '27/04/2025']) {
    expect(await screen.findByText(text)).toBeVisible();
  }
  expect(screen.queryByText('Hoje')).toBeNull();
});

it('takes an empty answer for none, and leads to a first measurement', async () => {
  backend.answer({ ...RESUMO, status: 204 });
  await show();
  expect(await screen.findAllByText(NONE)).toHaveLength(6);
  await press('Glicemia');
  await isAt('Medicao');
});

it('never says "none" of what could not be loaded, leads on all the same, and keeps what was there', async () => {
  const measuresWithout = async () => {
    expect(screen.queryByText(NONE)).toBeNull();
    await press('Glicemia');
    await isAt('Medicao');
    await back();
  };
  // Once more for who comes back from the measurement.
  backend.answer({ ...RESUMO, status: 500, times: 2 });
  await show();
  await screen.findByText(NOT_UPDATED);
  await measuresWithout();

  backend.answer({ ...RESUMO, body: { peso: weight } });
  const release = holdAnswers(/resumo$/);
  await press('Tentar novamente');
  await measuresWithout();
  await release();
  await screen.findByText('81,5 kg');
  expect(screen.getAllByText(NONE)).toHaveLength(5);
  expect(screen.queryByText(NOT_UPDATED)).toBeNull();

  await back();
  backend.answer({ ...RESUMO, status: 500, times: 9 });
  await open('Medicoes');
  await screen.findByText(NOT_UPDATED);
  expect(screen.getByText('81,5 kg')).toBeVisible();
  await measuresWithout();
});

it("brings in what the phone's health record has, once it is connected", async () => {
  const reading = { time: '2026-05-02T12:00:00Z', weight: { inKilograms: 80.5 } };
  phone.answer('healthConnect.read', (type: string) => (type === 'Weight' ? [reading] : []));
  await show('joao');
  await press('Trazer dados do Conexão Saúde Google');
  await press('Conectar');
  expect(await screen.findByText('80,5 kg')).toBeVisible();
  expect(screen.getByText('VIA HEALTH CONNECT')).toBeVisible();
});

it('brings in what a watch has counted as soon as it is connected, or at a second try, not at each pull', async () => {
  const path = '/zelora/app/v3/timeline/ultima-sincronizacao-integracoes';
  backend.answer({ method: 'GET', path, status: 500 });
  phone.devices.appear({ sdk: 'M1', name: 'Marte', address: '01' });
  await show('joao');
  await press('Conectar relógio Marte');
  await screen.findByText('Relógio conectado!');
  await press('entendi');
  await press('Tentar novamente');
  expect(await screen.findByText('4321')).toBeVisible();
  expect(screen.queryByText('Tentar novamente')).toBeNull();

  const asked = () => backend.log.filter(({ path }) => path === RESUMO.path).length;
  const before = asked();
  const read = phone.calls('deviceModules.getSleepHistory').length;
  await pull();
  await waitFor(() => expect(asked()).toBeGreaterThan(before));
  expect(phone.calls('deviceModules.getSleepHistory')).toHaveLength(read);
});

it('connects a scale, also at a second try, measures with it, and parts from it', async () => {
  phone.devices.appear({ sdk: 'HC900', name: 'BioHealth', address: '02' });
  await show();
  phone.fail('deviceModules.connectDevice', 'failed', 'BLE 133', 1);
  await press('Conectar balança BioHealth');
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Não foi .* conectar/)]));

  await press('Conectar balança BioHealth');
  await screen.findByText('Balança conectada!');
  await press('iniciar medição');
  await isAt('Medicao');
  await screen.findByText('Via BioHealth');
  await open('Medicoes');

  await press('Desconectar balança BioHealth');
  await screen.findByText('Balança desconectada!');
  await press('Ok');
  await act(async () => phone.set({ bluetooth: 'off' }));
  expect(await screen.findAllByText('Ative o bluetooth')).toHaveLength(4);
});

takesNulls('the latest measurements', {
  needs: ['atributo'],
  async go() {
    await show();
    await see('Registro de medidas');
  },
});
