import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { DAY, HOUR } from '@/core/util/durations';
import { deviceSdk } from '@/features/devices/device-layer';
import type { RegistroTimeline } from '@/features/timeline';
import type { DeviceSdk } from '@/platform/deviceModules';
import {
  act,
  away,
  back,
  backend,
  fireEvent,
  isAt,
  loseAnswer,
  open as openRoute,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import type { MedicaoRoutes } from '../routes';
import { Medicao } from './Medicao';

const TIMELINE = '/zelora/app/v3/timeline';
const MARINA = 501;

// Late in the evening, when it is tomorrow already in UTC.
beforeEach(() => phone.clock.set(new Date('2026-05-01T22:30:20-03:00')));

const NOW = expect.stringMatching(/^2026-05-02T01:30:2.*Z$/);

const open = (params: MedicaoRoutes['Medicao']) => renderApp(<Medicao />, { as: 'marina', params });

const changes = () =>
  backend.log
    .filter(({ method, path }) => method !== 'GET' && path.includes(TIMELINE))
    .map(({ body }) => body as RegistroTimeline);

const button = () => screen.getByRole('button', { name: 'salvar' });

const earlier = (valor: RegistroTimeline['valor'], camposAtributo = {}) => ({
  id: 7,
  atributo: 'glicemia' as const,
  data: '2026-05-01T23:00:00',
  valor,
  camposAtributo,
});

const notes = { situacao: 'outro', descricao: 'Festa', observacoes: 'nota antiga' };

it('is of the moment at which the member comes back, unless something is entered by then', async () => {
  await open({ atribute: 'passos', isNew: true });
  await screen.findByText('Hoje, 01 de maio às 22:30');
  await away(HOUR);
  await screen.findByText('Hoje, 01 de maio às 23:30');
  await away(8 * HOUR);
  await screen.findByText('Hoje, 02 de maio às 07:30');
  await type(/passos/i, '3000');
  await away(DAY);
  await screen.findByText('Ontem, 02 de maio às 07:30');
});

it('takes a new blood sugar without the notes of the last one, and says what it brought', async () => {
  await open({ atribute: 'glicemia', isNew: true, record: earlier(110, notes) });
  expect(await screen.findByText('Hoje, 01 de maio às 22:30')).toBeVisible();
  expect(button()).toBeDisabled();

  // What was told of another situation is not true of this one.
  await press('Outro');
  await type('Qual situação aconteceu essa medição?', 'Festa');
  await press('Em jejum');
  await type('Observações', 'Dormi bem');
  await press('salvar');
  await isAt('Before');
  expect(toasts()).toContain('Medição adicionada com sucesso!');
  expect(await screen.findByText(/5 pontos/)).toBeOnTheScreen();
  expect(changes()).toEqual([
    {
      atributo: 'glicemia',
      data: NOW,
      valor: 85,
      camposAtributo: { situacao: 'jejum', observacoes: 'Dormi bem' },
    },
  ]);
});

it('takes a pressure within its limits, the lower value not above the upper one', async () => {
  await open({ atribute: 'pressao_arterial', isNew: true, record: earlier([140, 90], notes) });
  await press('Com dor');
  for (const [max, min, message] of [
    ['39', '80', 'Valor deve ser entre 40 e 270'],
    ['120', '130', 'O valor da mínima não pode ser maior que a máxima'],
    ['120', '', 'Campo obrigatório'],
  ] as const) {
    await type('Valor da máxima', max);
    await type('Valor da mínima', min);
    await press('salvar');
    expect(await screen.findByText(message)).toBeOnTheScreen();
  }
  await type('Valor da mínima', '120');
  await press('salvar');
  await isAt('Before');
  expect(changes()).toMatchObject([{ valor: [120, 120], camposAtributo: { situacao: 'com_dor' } }]);
});

it.each<[MedicaoRoutes['Medicao'], string, string, object]>([
  [{ atribute: 'passos' }, 'Quantidade de passos', '1.500', { valor: '1500' }],
  [{ atribute: 'frequencia_cardiaca' }, 'Valor frequência cardíaca', '', {}],
])('keeps what is counted as it was typed, once: %j', async (params, field, text, sent) => {
  await open({ ...params, isNew: true });
  await type(field, '999');
  await type(field, text);
  loseAnswer(/timeline$/);
  await press('salvar');
  await isAt('Before');
  expect(changes()).toEqual([{ atributo: params.atribute, data: NOW, ...sent }]);
});

it('changes a weight at its own time, once, also when the answer is lost', async () => {
  const record = earlier(72.3, { imc_valor: 25, imc_situacao: 'imc_sobrepeso', bioimpedancia: {} });
  await open({ atribute: 'peso', record: { ...record, id: 9001 } });
  expect(await screen.findByText('Sobrepeso - IMC 25')).toBeVisible();
  expect(screen.getByText('Hoje, 01 de maio às 20:00')).toBeVisible();
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  await waitFor(() =>
    expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({ text: '72,4 kg' }),
  );
  loseAnswer(/timeline/);
  await press('salvar');
  await isAt('Before');
  expect(toasts()).toEqual(['Medição editada com sucesso!']);
  expect(changes().at(-1)).toEqual({
    id: 9001,
    atributo: 'peso',
    data: '2026-05-01T23:00:00.000Z',
    valor: 72.4,
    camposAtributo: { imc_valor: 25, imc_situacao: 'imc_sobrepeso' },
  });
});

it.each<[string, MedicaoRoutes['Medicao']['atribute'], () => unknown]>([
  [
    'the ruler',
    'altura',
    () =>
      fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
        nativeEvent: { actionName: 'increment' },
      }),
  ],
  ['a situation', 'glicemia', () => press('Em jejum')],
])('asks before it loses what was chosen by %s, and only then', async (_, atribute, choose) => {
  await open({ atribute, isNew: true });
  await back();
  await isAt('Before');

  await open({ atribute, isNew: true });
  await act(async () => void (await choose()));
  await back();
  expect(await screen.findByText('Deseja sair?')).toBeOnTheScreen();
});

it('saves the value that the ruler shows, also where "salvar" is pressed before it is drawn', async () => {
  await open({ atribute: 'peso', isNew: true });
  await screen.findByText('salvar');
  await act(async () => {
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    });
    // The ruler turns on another thread.
    await Promise.resolve();
    fireEvent.press(screen.getByText('salvar'));
  });
  await isAt('Before');
  expect(changes()).toMatchObject([{ valor: 75.1 }]);
});

it('changes a pressure over what another phone has saved of it', async () => {
  const stored = (valor: number[], observacoes: string) => ({
    ...earlier(valor, { situacao: 'com_dor', observacoes }),
    ...{ id: 9001, atributo: 'pressao_arterial' as const },
  });
  const answer = (now: object) =>
    backend.answer({ method: 'GET', path: TIMELINE, body: { list: [now], totalPages: 1 } });
  await open({ atribute: 'pressao_arterial', record: stored([140, 90], 'Sentada') });
  await type('Observações', 'Deitada');
  answer(stored([130, 85], 'Em pé'));
  await away(2 * HOUR);
  expect(await screen.findByDisplayValue('130')).toBeVisible();
  await press('Em repouso');

  backend.answer({ method: 'GET', path: TIMELINE, status: 500 });
  await away(2 * HOUR);
  await screen.findByText(/^Não foi possível atualizar/);
  // As only a monitor may say.
  answer({ ...stored([280, 38], 'Em pé'), data: '2026-05-01T22:00:00' });
  await press('salvar');
  await isAt('Before');
  expect(changes().at(-1)).toMatchObject({
    data: '2026-05-01T22:00:00.000Z',
    valor: [280, 38],
    camposAtributo: { situacao: 'em_repouso', observacoes: 'Deitada' },
  });
});

it.each([
  ['Glicemia', 'glicemia', 135],
  // On file with fractions.
  ['Pressão Arterial', 'pressao_arterial', [136, 88]],
])(
  'adds a note to a %s of the phone, and nothing that nobody said',
  async (name, atribute, valor) => {
    const params = { screen: 'RegistrosMedicoes', params: { atribute } };
    await renderApp('Medicoes', { as: 'marina', params });
    const [newest] = await screen.findAllByLabelText(new RegExp(`^Editar ${name}`));
    await act(async () => fireEvent.press(newest as never));
    await type('Observações', 'Sentada');
    for (const each of screen.getAllByRole('radio')) expect(each).not.toBeChecked();
    await press('salvar');
    await waitFor(() => expect(toasts()).toEqual(['Medição editada com sucesso!']));
    expect(changes()).toEqual([
      expect.objectContaining({ valor, camposAtributo: { observacoes: 'Sentada' } }),
    ]);
  },
);

it('keeps what was entered when the back end refuses it', async () => {
  const body = { errorCode: 'ZELORA-159', errorMessage: 'Confira a data.' };
  backend.answer({ method: 'POST', path: TIMELINE, status: 422, body });
  await open({ atribute: 'passos', isNew: true });
  await type('Quantidade de passos', '1500');
  await press('salvar');
  await waitFor(() => expect(toasts()).toEqual(['Confira a data.']));
  await press('salvar');
  await isAt('Before');
  expect(changes()).toHaveLength(2);
});

it('says the year of a measurement of an earlier one', async () => {
  await open({ atribute: 'altura', record: { ...earlier(170), data: '2024-05-12T12:15:00' } });
  expect(await screen.findByText('12 de maio de 2024 às 09:15')).toBeVisible();
});

it('changes when it was measured, to no time that is to come', async () => {
  await open({ atribute: 'altura', isNew: true });
  await press(/^Hoje, /);
  // That of the sheet stands before the form's.
  const saveDate = () =>
    act(async () => void fireEvent.press(screen.getAllByText('salvar')[0] as never));
  for (const [hour, message] of [
    ['', 'Preencha todos os campos.'],
    ['2460', 'Horário inválido.'],
    ['2231', 'Data não pode ser futura.'],
  ] as const) {
    await type('Horário', hour);
    await saveDate();
    expect(await screen.findByText(message)).toBeOnTheScreen();
  }
  await type('Horário', '2230');
  expect(screen.queryByText('Data não pode ser futura.')).toBeNull();
  await saveDate();
  await waitFor(() => expect(screen.queryByLabelText('Horário')).toBeNull());
  await press('salvar');
  await isAt('Before');
  expect(changes()).toMatchObject([{ valor: 160, data: '2026-05-02T01:30:00.000Z' }]);
});

it('makes way for what was measured, lest a correction from there meets its entries', async () => {
  await renderApp('Medicoes', { as: 'marina' });
  await openRoute('Medicao', { atribute: 'peso', isNew: true });
  await press('Acompanhar minhas medições');
  await isAt('MedicoesDashboard');
  await back();
  await isAt('Medicoes');
});

it.each([
  ['circunferencia_abdominal', 'Como medir o abdomên', /umbigo/],
  ['circunferencia_quadril', 'Como medir o quadril', /parte mais larga/],
])('shows where the tape lies for %s', async (atribute, title, place) => {
  await renderApp('Medicoes', { as: 'marina' });
  await openRoute('Medicao', { atribute, isNew: true });
  await press('Ajuda');
  await screen.findAllByText(title);
  expect(screen.getByLabelText(place)).toBeVisible();
  await press('entendi');
  await isAt('Medicao');
});

describe('with a device', () => {
  async function connect(sdk: DeviceSdk, name: string) {
    const authorities = [...BASE_AUTHORITIES, FUNCIONALIDADES.ZL_PAGE_DISPOSITIVOS_IOT];
    backend.change(MARINA, { authorities });
    phone.devices.appear({ sdk, name, address: 'AA:03' });
    await renderApp('Perfil', { as: 'marina' });
    await act(() => deviceSdk.connection.connectDevice({ sdk, name, address: 'AA:03' }));
  }
  const measure = (event: string, reading: object) =>
    act(async () => phone.devices.send(event, reading));
  const show = (params: MedicaoRoutes['Medicao']) =>
    openRoute('Medicoes', { screen: 'Medicao', params: { isNew: true, ...params } });

  it('saves a weight once it stands still, as measured by the scale that has gone since', async () => {
    await connect('HC900', 'BioHealth');
    await show({ atribute: 'peso' });
    await screen.findByText('Via BioHealth');
    expect(button()).toBeDisabled();
    await measure('REALTIME_WEIGHT_BALANCE', { weight_kg: 71.2, isStabilized: false });
    expect(button()).toBeDisabled();
    await measure('REALTIME_WEIGHT_BALANCE', { weight_kg: 72.34, isStabilized: true });
    await act(async () => phone.devices.drop());
    await press('salvar');
    await isAt('Perfil');
    const dispositivo = { sdk: 'HC900', nome: 'BioHealth', address: 'AA:03', mac: 'AA:03' };
    expect(changes()).toMatchObject([{ valor: 72.3, metadata: { dispositivo } }]);
  });

  it('replaces the pressure alone, and a value of one’s own is nobody else’s', async () => {
    await connect('HC205', 'Monitor');
    await show({ atribute: 'pressao_arterial' });
    await press('Em repouso');
    await type('Observações', 'Sentada');
    expect(button()).toBeDisabled();
    await measure('BLOOD_PRESSURE_DATA', { systolic: 131, diastolic: 84 });
    expect(screen.getByLabelText('Valor da máxima')).toBeDisabled();
    expect(screen.getByDisplayValue('Sentada')).toBeOnTheScreen();

    await press('Via Monitor');
    await type('Valor da mínima', '85');
    await press('salvar');
    await isAt('Perfil');
    expect(changes()).toEqual([
      {
        atributo: 'pressao_arterial',
        data: expect.any(String),
        valor: [131, 85],
        camposAtributo: { situacao: 'em_repouso', observacoes: 'Sentada' },
      },
    ]);
  });

  it.each([
    [130, 38],
    [280, 150],
  ])('saves what the monitor has measured, however bad: %i/%i', async (systolic, diastolic) => {
    await connect('HC205', 'Monitor');
    await show({ atribute: 'pressao_arterial' });
    await press('Em repouso');
    await measure('BLOOD_PRESSURE_DATA', { systolic, diastolic });
    await press('salvar');
    await isAt('Perfil');
    expect(changes()).toMatchObject([{ valor: [systolic, diastolic] }]);
  });

  it('takes the newest pressure that the monitor has kept, at its own time and in mmHg', async () => {
    await connect('HC205', 'Monitor');
    await show({ atribute: 'pressao_arterial' });
    await press('Em repouso');
    const at = (text: string) => new Date(text).getTime();
    const kept = (systolic: number, diastolic: number, timestamp: number) =>
      measure('BLOOD_PRESSURE_DATA', {
        systolic,
        diastolic,
        timestamp,
        deviceSelectedUnit: 'kPa',
      });
    await kept(16.3, 10.4, at('2026-05-01T22:10:00-03:00'));
    await kept(24.1, 14.5, at('2026-04-26T08:00:00-03:00'));
    expect(screen.getByText('Hoje, 01 de maio às 22:10')).toBeVisible();
    expect(screen.getByLabelText('Valor da máxima')).toHaveDisplayValue('122');
    await press('salvar');
    await isAt('Perfil');
    expect(changes()).toMatchObject([{ valor: [122, 78], data: '2026-05-02T01:10:00.000Z' }]);

    await show({ atribute: 'pressao_arterial' });
    await kept(16.3, 10.4, at('2026-05-03T08:00:00-03:00'));
    expect(screen.getByText('Hoje, 01 de maio às 22:30')).toBeVisible();
    await back();
    await press('Sim, sair');
    await isAt('Perfil');

    await show({ atribute: 'pressao_arterial' });
    await kept(24.1, 14.5, at('2026-04-26T08:00:00-03:00'));
    await screen.findByText('26 de abril às 08:00');
    await press('Via Monitor');
    expect(screen.getByText('Hoje, 01 de maio às 22:30')).toBeVisible();
    expect(screen.getByLabelText('Valor da máxima')).toHaveDisplayValue('');
  });

  it('goes on waiting for a scale that leaves before it has weighed', async () => {
    await connect('HC900', 'BioHealth');
    await show({ atribute: 'peso' });
    await screen.findByText(/^Faça a medição/);
    await act(async () => phone.set({ bluetooth: 'off' }));
    await screen.findByText(/^Balança desconectada!/);
    expect(button()).toBeDisabled();

    await act(async () => phone.set({ bluetooth: 'on' }));
    await screen.findByText(/^Faça a medição/);
    await act(async () => phone.devices.drop());
    await screen.findByText(/^Faça a medição/);
    await measure('REALTIME_WEIGHT_BALANCE', { weight_kg: 72.3, isStabilized: true });
    await press('salvar');
    await isAt('Perfil');
    expect(changes()).toMatchObject([{ valor: 72.3, metadata: { dispositivo: {} } }]);
  });
});
