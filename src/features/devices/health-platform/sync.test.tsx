import { signOut } from '@/core/session';
import { type AtributoTimeline, buscaTimelineInteira } from '@/features/timeline';
import { clock } from '@/platform/clock';
import { healthConnect } from '@/platform/healthConnect';
import { storage } from '@/platform/storage';
import {
  act,
  advance,
  backend,
  holdChanges,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  signIn,
  toasts,
  waitFor,
} from '@/testing';
import { deviceSdk } from '../device-layer';
import { saveDeviceToKnownDevices } from '../devices/finding/knownDevices';
import { giveBothToMarina, openContract } from '../testContract';
import { linkAppSaude } from './appSaude';
import { connectAppSaude } from './connection';
import { saveGlucoseHK, saveHeartRateHK } from './healthKit';
import { fetchMultilaser, fetchSaude } from './index';

const HOUR = 3_600_000;
const NOON = new Date('2027-05-06T12:00:00-03:00').getTime();
const moment = (hoursAgo: number) => new Date(NOON - hoursAgo * HOUR);
const at = (hoursAgo: number) => moment(hoursAgo).toISOString();

beforeEach(() => phone.clock.set(NOON));

const Nothing = () => null;

/** What the member's record has of that kind, the oldest first. */
async function valuesOf(atributo: AtributoTimeline) {
  const found = await buscaTimelineInteira({ atributo, pageSize: 100 });
  if (!found.ok) throw new Error(found.error.message);
  return found.data.map(({ valor }) => valor).reverse();
}

const asked = () => backend.log.map(({ method, path }) => `${method} ${path}`);
const sent = (end: string) =>
  asked().filter((call) => call.startsWith('POST') && call.endsWith(end));

describe('Health Connect', () => {
  const beat = (hoursAgo: number, beatsPerMinute: number) => ({
    startTime: at(hoursAgo),
    endTime: at(hoursAgo),
    samples: [{ time: at(hoursAgo), beatsPerMinute }],
  });
  const kilograms = (hoursAgo: number, inKilograms: number) => ({
    time: at(hoursAgo),
    weight: { inKilograms },
  });

  let records: Record<string, { time?: string; startTime?: string }[]>;
  beforeEach(() => {
    records = {
      HeartRate: [beat(3, 70), beat(2, 74)],
      Steps: [
        { startTime: at(4), endTime: at(3), count: 900 },
        { startTime: at(3.5), endTime: at(2), count: 1200, metadata: { dataOrigin: 'watch' } },
        { startTime: at(3), endTime: at(2), count: 350 },
      ] as object[],
      Weight: [kilograms(30, 80.5)],
    };
    phone.answer('healthConnect.read', (type: string, from: Date, to: Date) =>
      (records[type] ?? []).filter(({ time, startTime = time ?? '' }) => {
        return startTime >= from.toISOString() && startTime <= to.toISOString();
      }),
    );
  });

  async function connect(as = 'joao') {
    await renderApp(as === 'marina' ? 'Perfil' : <Nothing />, { as });
    await healthConnect.request(Object.keys(records));
    await linkAppSaude();
  }

  it('brings each reading once, also over a line that drops and one that loses an answer', async () => {
    await connect();
    const path = '/zelora/app/v3/health-connect/frequencia-cardiaca';
    backend.answer({ method: 'POST', path, status: 500, times: 2 });
    loseAnswer(/health-connect\/peso/);
    await act(fetchSaude);
    expect(sent('/agora')).toEqual([]);
    expect(toasts()).toHaveLength(1);

    await advance(HOUR);
    await act(fetchSaude);
    expect(sent('health-connect/agora')).toHaveLength(1);
    expect(await valuesOf('frequencia_cardiaca')).toEqual([70, 74]);
    expect(await valuesOf('peso')).toEqual([80.5]);
    expect(await valuesOf('passos')).toEqual([1250]);
  });

  it('begins where the back end says, by its clock in UTC', async () => {
    await connect();
    backend.answer({
      method: 'GET',
      path: '/zelora/app/v3/timeline/ultima-sincronizacao-integracoes',
      body: { HEALTH_CONNECT: { frequenciaCardiaca: at(2.5).slice(0, 19) } },
    });
    await act(fetchSaude);
    expect(await valuesOf('frequencia_cardiaca')).toEqual([74]);
  });

  it('goes on with a long history where it broke off', async () => {
    // All of it came from a watch just now.
    const came = { lastModifiedTime: at(0.1) };
    records = {
      HeartRate: Array.from({ length: 1100 }, (_, index) => ({
        ...beat(20 - index / 60, 70),
        metadata: { id: String(index), ...came },
      })),
    };
    await connect();
    const script = { method: 'POST', path: '/zelora/app/v3/health-connect/frequencia-cardiaca' };
    backend.answer({ ...script, delay: 1 });
    backend.answer({ ...script, status: 500, times: 2 });
    await act(fetchSaude);
    const before = backend.log.length;
    await act(fetchSaude);
    const portions = backend.log.slice(before).filter(({ path }) => path === script.path);
    expect(portions.map(({ body }) => (body as object[]).length)).toEqual([500, 100]);
    expect(await valuesOf('frequencia_cardiaca')).toHaveLength(1100);
  });

  it('also brings what is measured while it sends, and what a watch hands over late', async () => {
    await connect();
    const arrive = holdChanges(/health-connect/);
    const runs = [fetchSaude(), fetchSaude()];
    await waitFor(() => expect(phone.calls('healthConnect.read')).toHaveLength(3));
    await advance(60_000);
    records.HeartRate?.push(beat(-1 / 120, 81));
    await advance(60_000);
    await arrive();
    await act(async () => void (await Promise.all(runs)));
    expect(sent('health-connect/agora')).toHaveLength(1);

    const late = { ...beat(5, 66), metadata: { lastModifiedTime: at(-0.5) } };
    records.HeartRate?.unshift(late);
    const grown = { startTime: at(3), count: 500, metadata: { lastModifiedTime: at(-0.5) } };
    records.Steps?.splice(2, 1, grown);
    await advance(HOUR);
    await act(fetchSaude);
    expect(await valuesOf('passos')).toEqual([1400]);
    expect(await valuesOf('frequencia_cardiaca')).toEqual([66, 70, 74, 81]);
  });

  it("puts nothing into another contract's record, though it opens in the middle", async () => {
    await connect('marina');
    phone.hang('healthConnect.read');
    const run = fetchSaude();
    await waitFor(() => expect(phone.calls('healthConnect.read')).toHaveLength(3));
    await press('Trocar');
    await press('Contrato 222');
    await screen.findByText('Rui Prado');
    phone.release('healthConnect.read', [beat(1, 99)]);
    await act(() => run);
    await act(fetchSaude);
    expect(asked().filter((call) => call.includes('health-connect'))).toEqual([]);
  });

  it('holds up no switch of contract, and what it sends meanwhile arrives once', async () => {
    records.HeartRate = [beat(3, 201), beat(2, 202)];
    await connect('marina');
    const arrive = holdChanges(/health-connect/);
    const run = fetchSaude();
    await waitFor(() => expect(phone.calls('healthConnect.read')).toHaveLength(3));
    await openContract('222');
    await arrive();
    await act(() => run);
    await openContract('111');
    await act(fetchSaude);
    const values = await valuesOf('frequencia_cardiaca');
    expect(values.filter((value) => Number(value) > 200)).toEqual([201, 202]);
    expect(toasts()).toEqual([]);
  });

  it('tells whoever signs in next only what is measured from then on', async () => {
    await connect('marina');
    await act(fetchSaude);
    await act(signOut);
    await act(() => signIn('joao'));
    await act(connectAppSaude);
    await advance(HOUR);
    records.Weight?.push(kilograms(-0.5, 92));
    await act(fetchSaude);
    expect(await valuesOf('peso')).toEqual([92]);
    expect(await valuesOf('frequencia_cardiaca')).toEqual([]);
  });

  it('asks for nothing when the member has taken back their leave', async () => {
    await connect();
    phone.answer('healthConnect.granted', []);
    await act(fetchSaude);
    expect(phone.calls('healthConnect.request')).toHaveLength(1);
    expect(asked().filter((call) => call.includes('integracoes'))).toEqual([]);
  });
});

it("brings what an iPhone gets late, each sample once, and none of the app's own watch", async () => {
  phone.os = 'ios';
  await renderApp(<Nothing />, { as: 'joao' });
  await linkAppSaude();
  await saveHeartRateHK(72, moment(2));
  const ownMark = phone.calls('healthKit.save')[0]?.args[3];
  const sample = (value: number, from: number, to = from, metadata: unknown = {}) => ({
    ...{ id: `${from}`, value, startDate: at(from), endDate: at(to), metadata },
  });
  const samples: Record<string, ReturnType<typeof sample>[]> = {
    steps: [sample(4000, 2)],
    heartRate: [sample(72, 2, 2, ownMark), sample(88, 2.5)],
    sleep: [sample(3, 8, 7)],
  };
  phone.answer('healthKit.read', (kind: string, from: Date) =>
    (samples[kind] ?? []).filter(
      ({ endDate }) => kind === 'steps' || endDate >= from.toISOString(),
    ),
  );
  loseAnswer(/apple-health.frequencia/);
  await act(fetchSaude);
  await act(signOut);
  await act(() => signIn('joao'));
  await linkAppSaude();

  samples.steps = [sample(5200, 2)];
  samples.heartRate?.unshift(sample(81, 3));
  samples.sleep?.push(sample(4, 7, 5));
  await advance(HOUR);
  await act(fetchSaude);
  const uploads = sent('apple-health/sono').length;
  await advance(HOUR);
  await act(fetchSaude);
  expect(sent('apple-health/sono')).toHaveLength(uploads);
  expect(await valuesOf('passos')).toEqual([5200]);
  expect(await valuesOf('frequencia_cardiaca')).toEqual([81, 88]);
  expect(await valuesOf('sono')).toEqual([180]);
  expect(sent('apple-health/peso')).toEqual([]);
});

it('an iPhone brings each member what the app has put there for them, whoever else did so', async () => {
  phone.os = 'ios';
  async function bring() {
    const former = await valuesOf('glicemia');
    await act(connectAppSaude);
    await act(fetchSaude);
    return (await valuesOf('glicemia')).slice(former.length);
  }
  await renderApp(<Nothing />, { as: 'marina' });
  await saveGlucoseHK(99, moment(1));
  await act(signOut);
  await act(() => signIn('joao'));
  await saveGlucoseHK(180, clock.date());
  await advance(HOUR);
  expect(await bring()).toEqual([180]);
  await act(signOut);
  await act(() => signIn('marina'));
  expect(await bring()).toEqual([99]);
});

describe('a watch', () => {
  const asleep = (from: number, to: number) => ({
    sliceArray: [{ status: 2, startHour: from, startMinute: 0, endHour: to, endMinute: 0 }],
  });
  const nights: Record<number, object> = {
    4: asleep(0, 7),
    5: asleep(1, 7),
    6: asleep(2, 7),
    7: asleep(3, 7),
  };

  const WATCH = { sdk: 'M1', name: 'Boston', address: '01' } as const;

  async function connectWatch() {
    phone.devices.appear({
      ...WATCH,
      answers: {
        getHeartRateHistory: () =>
          [
            { heartRate: 66, timestamp: NOON + 3 * HOUR },
            { heartRate: 74, timestamp: NOON - HOUR },
            { heartRate: 70, timestamp: NOON - 2 * HOUR },
          ].filter(({ timestamp }) => timestamp <= clock.now()),
        getSleepHistory: ({ day }: { day: number }) => nights[day],
      },
    });
    deviceSdk.connection.initializeSdk();
    await deviceSdk.connection.connectDevice(WATCH);
  }

  it('hands over each night by itself, also those of a run that failed', async () => {
    await renderApp(<Nothing />, { as: 'joao' });
    await connectWatch();
    backend.answer({
      method: 'POST',
      path: '/zelora/app/v3/multilaser/sono',
      status: 500,
      times: 2,
    });
    await act(fetchMultilaser);
    expect(await valuesOf('frequencia_cardiaca')).toEqual([70, 74]);
    expect(sent('/agora')).toEqual([]);

    await advance(HOUR);
    await act(fetchMultilaser);
    await act(fetchMultilaser);
    expect(sent('smartwatch/agora')).toHaveLength(2);
    expect(await valuesOf('sono')).toEqual([420, 360, 300]);
    expect(await valuesOf('frequencia_cardiaca')).toEqual([70, 74]);
    expect(await valuesOf('passos')).toEqual([4321]);
  });

  it('hands over all that it has, also to a phone without room for a note', async () => {
    await renderApp(<Nothing />, { as: 'joao' });
    for (const store of ['storage', 'secureStorage'] as const) phone.fail(`${store}.set`, 'failed');
    await connectWatch();
    await act(fetchMultilaser);
    expect(toasts()).toEqual([]);
    expect(await valuesOf('sono')).toEqual([420, 360, 300]);
  });

  it('is read anew when it comes back before a run has noticed that it was gone', async () => {
    await renderApp(<Nothing />, { as: 'joao' });
    await connectWatch();
    phone.hang('deviceModules.getSleepHistory');
    const broken = fetchMultilaser();
    await waitFor(() => expect(phone.calls('deviceModules.getSleepHistory')).toHaveLength(1));
    phone.devices.drop();
    phone.devices.connect('01');
    const next = fetchMultilaser();
    phone.answer(
      'deviceModules.getSleepHistory',
      (_: string, { day }: { day: number }) => nights[day],
    );
    await advance(5000);
    await act(async () => void (await Promise.all([broken, next])));
    expect(toasts()).toEqual([]);
    expect(sent('smartwatch/agora')).toHaveLength(1);
    expect(await valuesOf('sono')).toEqual([420, 360, 300]);
    expect(await valuesOf('frequencia_cardiaca')).toEqual([70, 74]);
  });

  it('counts no steps for a day that ended while it was asked', async () => {
    phone.clock.set(new Date('2027-05-06T23:59:58-03:00'));
    await renderApp(<Nothing />, { as: 'joao' });
    await connectWatch();
    phone.answer('deviceModules.getMotionRealTimeSportData', () => {
      phone.clock.set(new Date('2027-05-07T00:00:01-03:00'));
      return { runSteps: 3 };
    });
    await act(fetchMultilaser);
    expect(sent('smartwatch/agora')).toHaveLength(1);
    expect(await valuesOf('passos')).toEqual([]);
  });

  describe('that changes hands', () => {
    interface Reading {
      heartRate?: number;
      data?: string;
    }
    /** What a run sends of each kind: heart rates, or days. */
    async function bring() {
      const before = backend.log.length;
      await act(fetchMultilaser);
      const uploads = backend.log.slice(before).filter(({ path }) => path.includes('/multilaser/'));
      return uploads
        .flatMap(({ path, body }) =>
          (body as Reading[]).map(
            ({ heartRate, data }) => `${path.split('/').at(-1)} ${heartRate ?? data}`,
          ),
        )
        .sort();
    }
    const connectAnew = async () => {
      await act(() => deviceSdk.connection.disconnectDevice());
      await connectWatch();
    };
    const TEN_DAYS = [
      ...['frequencia-cardiaca 70', 'frequencia-cardiaca 74', 'passos 2027-05-06'],
      ...['sono 2027-05-04', 'sono 2027-05-05', 'sono 2027-05-06'],
    ];

    it('tells of nobody what it measured before they wore it', async () => {
      await renderApp('Perfil', { as: 'marina' });
      await connectWatch();
      expect(await bring()).toEqual(TEN_DAYS);

      await openContract('222');
      await connectAnew();
      expect(await bring()).toEqual([]);
      await advance(24 * HOUR);
      const firstDay = ['frequencia-cardiaca 66', 'passos 2027-05-07', 'sono 2027-05-07'];
      expect(await bring()).toEqual(firstDay);

      await openContract('111');
      await connectAnew();
      expect(await bring()).toEqual([]);
      await act(signOut);
      await act(() => signIn('joao'));
      await connectAnew();
      expect(await bring()).toEqual([]);
    });

    it('tells of nobody what another one measured, though the phone has no room to note it', async () => {
      phone.fail('secureStorage.set', 'failed');
      await renderApp('Perfil', { as: 'marina' });
      await connectWatch();
      await openContract('222');
      await connectAnew();
      expect(await bring()).toEqual([]);
      phone.release('secureStorage.set');
      await openContract('111');
      await connectAnew();
      expect(await bring()).toEqual([]);
    });

    it.each([
      ['keeps its ten days when it is new to the phone', [], TEN_DAYS],
      ['was perhaps worn by another one when an earlier version knew it', [WATCH], []],
    ])('%s', async (_, known, brought) => {
      await storage.set('knownDevices', JSON.stringify(known));
      await renderApp('Perfil', { as: 'marina' });
      // The first try may fail.
      await saveDeviceToKnownDevices(WATCH);
      await saveDeviceToKnownDevices(WATCH);
      await connectWatch();
      expect(await bring()).toEqual(brought);
    });

    it('is still worn by the same person under another contract', async () => {
      giveBothToMarina();
      await renderApp('Perfil', { as: 'marina' });
      await connectWatch();
      await openContract('222');
      await connectAnew();
      expect(await bring()).toEqual(TEN_DAYS);
    });
  });

  it('tells when it does not answer, and is not asked for another member', async () => {
    await renderApp('Perfil', { as: 'marina' });
    await connectWatch();
    phone.fail('deviceModules.getSleepHistory', 'failed', 'BLE 133 token=abc', 1);
    await act(fetchMultilaser);
    expect(toasts()).toEqual(['Erro na sincronização de dados de dispositivos']);
    expect(sent('/agora')).toEqual([]);

    await press('Trocar');
    await press('Contrato 222');
    await screen.findByText('Rui Prado');
    const before = backend.log.length;
    await act(fetchMultilaser);
    expect(
      asked()
        .slice(before)
        .filter((call) => call.includes('multilaser')),
    ).toEqual([]);
  });
});
