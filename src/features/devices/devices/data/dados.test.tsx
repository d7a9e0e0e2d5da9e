/*
 * Puts readings from simulated watches, scales, pressure monitors and glucometers through the
 * device data screen, and checks both what the member sees and what reaches the iPhone's health
 * record. A device must appear on `phone.devices` before `deviceSdk` connects it; its later events
 * go through `send`, so that the screen has settled before it is looked at. What was handed over
 * is read back from the recorded `healthKit.save` calls. That record also holds calls that failed,
 * which the expected lists have to count in. Several tests switch between contracts 111 and 222 to
 * show that one person's readings stay out of the other's record.
 */
import { signOut } from '@/core/session';
import { clock } from '@/platform/clock';
import {
  act,
  advance,
  back,
  choose,
  open,
  phone,
  press,
  renderApp,
  screen,
  signIn,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { deviceSdk } from '../../device-layer';
import { openContract } from '../../testContract';
import type { TypeDevice } from '../routes';

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const NOON = new Date('2027-05-06T12:00:00-03:00').getTime();

const DEVICES = {
  CLOCK: { sdk: 'MOYOUNG', name: 'Boston', address: '01' },
  WEIGHT_BALANCE: { sdk: 'HC900', name: 'BioHealth', address: '02' },
  BLOOD_PRESSURE: { sdk: 'HC205', name: 'Pressão', address: '03' },
  GLUCOMETER: { sdk: 'HC488', name: 'Yuwell Glucose', address: '04' },
} as const;

// The system and the time are set anew for each test, because one of them turns to Android and
// several move the clock on.
beforeEach(() => {
  phone.os = 'ios';
  phone.clock.set(NOON);
});
afterEach(() => deviceSdk.connection.disconnectDevice());

/** Connects the device as whoever uses the app. */
async function connect(kind: TypeDevice, answers = {}) {
  // The device has to be there with its answers before it is connected. An answer may be a value
  // or a function, which sees the arguments of the call.
  phone.devices.appear({ ...DEVICES[kind], answers });
  await act(() => deviceSdk.connection.connectDevice(DEVICES[kind]));
}

const openPage = (typeDevice: TypeDevice) =>
  open('Dispositivos', { screen: 'Dados', params: { typeDevice } });

const send = (event: string, payload: object) =>
  act(async () => phone.devices.send(event, payload));
/**
 * These are the attempts, failed ones included. In each, the second argument is the value and the
 * third its time.
 */
const saved = () => phone.calls('healthKit.save').map(({ args }) => args);
const values = () => saved().map(([, value]) => value);

describe('a watch', () => {
  /** Every ten seconds, the newest first as some watches give them. */
  const beats = (count: number) =>
    Array.from({ length: count }, (_, index) => ({
      heartRate: index % 4 === 1 ? 0 : 60 + (index % 40),
      timestamp: NOON - index * 10 * SECOND,
    }));

  it('shows what it has counted, and the heart rate of the moment', async () => {
    // From 23:00 to 06:30 makes the 7h30min expected below.
    const night = { status: 1, startHour: 23, startMinute: 0, endHour: 6, endMinute: 30 };
    await renderApp('Perfil', { as: 'marina' });
    // Here the oldest comes first, in the next test the newest. Both must show 60 bpm, the reading
    // of noon.
    await connect('CLOCK', {
      getHeartRateHistory: beats(3).reverse(),
      // The clock stands at 6 May, so today's night is answered with null and `readSleep` has to
      // ask for the day before, the 5th.
      getSleepHistory: ({ day }: { day: number }) => (day === 5 ? { sliceArray: [night] } : null),
    });
    // `lerRelogio` sets the time before it reads anything. One failure there fails the whole
    // reading, and the retry must then load everything.
    phone.fail('deviceModules.setTime', 'failed', 'BLE 133', 1);
    await openPage('CLOCK');
    await press('Tentar novamente');
    expect(await screen.findByText('60 bpm')).toBeTruthy();
    expect(screen.getByText('7h30min')).toBeTruthy();
    expect(screen.getByText('4.32K passos')).toBeTruthy();
    expect(screen.getByText('3.25 km')).toBeTruthy();

    await send('REALTIME_HEART', { heartRate: 91 });
    // A zero means no pulse was measured, so the 91 before it stays on the screen.
    await send('REALTIME_HEART', { heartRate: 0 });
    expect(screen.getByText('91 bpm')).toBeTruthy();
    await act(async () => phone.devices.drop());
    await screen.findByText('Relógio desconectado!');
    // What was read before the watch dropped remains visible.
    expect(screen.getByText('7h30min')).toBeTruthy();
  });

  // Of 450 readings ten seconds apart, each fourth is 0. More than 30 seconds must lie between two
  // written ones, so they end up 40 seconds apart: indexes 448, 444 and so on down to 0, the
  // newest.
  it('hands each heart rate to the iPhone once, half a minute apart, also after a failure', async () => {
    await renderApp('Perfil', { as: 'marina' });
    await connect('CLOCK', { getHeartRateHistory: beats(450) });
    // The call is recorded before it is answered, so the 60th one throws, at index 212.
    // `copyHistory` has then noted index 213 as the last one reached, and the next visit begins
    // with 212 again.
    phone.answer('healthKit.save', () => {
      if (saved().length === 60) throw new Error('locked');
    });
    await openPage('CLOCK');
    await waitFor(() => expect(saved()).toHaveLength(60));
    await back();
    await openPage('CLOCK');
    await screen.findByText('60 bpm');
    // Only index 0 lies within the last 40 seconds, so this waits until the second copy has come
    // to its end.
    await waitFor(() => expect(Number(saved().at(-1)?.[2])).toBeGreaterThan(NOON - 40 * SECOND));

    const moments = saved().map(([, , at]) => Number(at));
    // The failed attempt is taken out first. Its moment must still be in the rest, as it was tried
    // again, and without it no moment may occur twice.
    const [failed] = moments.splice(59, 1);
    expect(moments).toContain(failed);
    expect(new Set(moments).size).toBe(moments.length);
    expect(moments).toEqual([...moments].sort((a, b) => a - b));
    expect(values()).not.toContain(0);
  });

  // The watch was connected under the first contract. History and live rates are still shown, but
  // `isHolders` keeps both `copyHistory` and `copyLive` from writing.
  it("gives nothing of it to the holder's iPhone while another contract is open", async () => {
    await renderApp('Perfil', { as: 'marina' });
    await connect('CLOCK', { getHeartRateHistory: beats(10) });
    await openContract('222');
    await openPage('CLOCK');
    await screen.findByText('60 bpm');
    await send('REALTIME_HEART', { heartRate: 91 });
    await screen.findByText('91 bpm');
    expect(saved()).toEqual([]);
  });

  it('gives the iPhone only what it measured since the member wears it', async () => {
    const connectAnew = async () => {
      await act(() => deviceSdk.connection.disconnectDevice());
      await connect('CLOCK', {
        // As a function it is worked out at each reading, so the reading is a minute old whenever
        // the page asks.
        getHeartRateHistory: () => [{ heartRate: 70, timestamp: clock.now() - 60 * SECOND }],
      });
    };
    await renderApp('Perfil', { as: 'marina' });
    await connectAnew();
    await openContract('222');
    await connectAnew();
    await openContract('111');
    // The watch has just come back from another wearer. A reading from a minute ago is older than
    // that and may be theirs, so nothing is written.
    await connectAnew();
    await openPage('CLOCK');
    await screen.findByText('70 bpm');
    expect(saved()).toEqual([]);
    await back();
    // An hour later the reading is 59 minutes younger than the change of wearer, and so it counts
    // as the member's own.
    await advance(HOUR);
    await openPage('CLOCK');
    await screen.findByText('70 bpm');
    await waitFor(() => expect(values()).toEqual([70]));
  });

  it('asks once for the location, and for Bluetooth whenever it is off', async () => {
    phone.os = 'android';
    phone.set({ locationServices: false });
    await renderApp('Perfil', { as: 'marina' });
    await connect('CLOCK');
    await openPage('CLOCK');
    await press('OK');
    await act(async () => phone.set({ bluetooth: 'off' }));
    await screen.findByText('Aviso!');
    const titles = phone
      .calls('alerts.show')
      .map(({ args }) => (args[0] as { title: string }).title);
    // The list is compared whole: a second question about the location after the change of
    // Bluetooth would show up here.
    expect(titles).toEqual(['Localização', 'Aviso!']);
  });
});

it('a scale first learns whom it weighs; a weight goes into the iPhone once it has settled', async () => {
  await renderApp('Perfil', { as: 'marina' });
  await connect('WEIGHT_BALANCE');
  await openPage('WEIGHT_BALANCE');
  await screen.findByText('Dados para Medição');
  // The form offers no way to close it, as the scale needs these data first.
  expect(screen.queryByText('Fechar')).toBeNull();
  await type('Idade:', '131');
  await type('Altura(cm):', '9');
  await press('Inserir dados');
  await screen.findByText('Idade inválida');
  await screen.findByText('Altura inválida');
  await type('Idade:', '41');
  await type('Altura(cm):', '175');
  await choose('Genêro:', 'Masculino');
  await press('Esportista');
  await press('Inserir dados');
  await screen.findByText('Modo: esportista');
  // The choices reach the scale as numbers: Masculino as 0, Esportista as 1.
  expect(phone.calls('deviceModules.setUserInfoWeightBalance').at(-1)?.args[1]).toEqual({
    age: 41,
    gender: 0,
    height: 175,
    peopleType: 1,
  });

  const stand = (weight_kg: number, isStabilized: boolean) =>
    send('REALTIME_WEIGHT_BALANCE', { weight_kg, isStabilized, bmi: 26.1 });
  await stand(79.2, false);
  await stand(80, true);
  await back();
  await openPage('WEIGHT_BALANCE');
  await stand(80, true);
  await stand(0, false);
  await screen.findByText('80.00 kg');
  await open('Medicoes', { screen: 'Medicao', params: { atribute: 'peso', isNew: true } });
  await stand(81, true);
  // One 80 is all that may arrive: 79.2 had not settled, the second 80 repeats the first, 0 is an
  // empty scale, and 81 came while the measurement screen was open.
  await waitFor(() => expect(values()).toEqual([80]));
});

it('a scale tells of the body only whom it knows, and each person keeps their own data', async () => {
  const told = () =>
    phone.calls('deviceModules.setUserInfoWeightBalance').map(({ args }) => args[1]);
  const weigh = () =>
    send('REALTIME_WEIGHT_BALANCE', { weight_kg: 80, isStabilized: true, bodyFatPercent: 21.5 });
  await renderApp('Perfil', { as: 'marina' });
  await connect('WEIGHT_BALANCE');
  await openPage('WEIGHT_BALANCE');
  await type('Idade:', '41');
  await type('Altura(cm):', '175');
  await choose('Genêro:', 'Feminino');
  // The scale refuses the data once. The form stays, and a weight is shown without body fat, which
  // would rest on data the scale doesn't have.
  phone.fail('deviceModules.setUserInfoWeightBalance', 'failed', 'BLE 133', 1);
  await press('Inserir dados');
  await screen.findByText(/^A balança não aceitou/);
  await weigh();
  expect(screen.getByText('80.00 kg')).toBeTruthy();
  expect(screen.queryByText('21.50 %')).toBeNull();
  await press('Inserir dados');
  await waitFor(() => expect(screen.queryByText('Dados para Medição')).toBeNull());
  await weigh();
  await screen.findByText('21.50 %');

  await back();
  await openContract('222');
  await openPage('WEIGHT_BALANCE');
  // The other contract has no data yet, so the form returns, and the body fat stays hidden though
  // the scale sends it.
  await screen.findByText('Dados para Medição');
  await weigh();
  await screen.findByText('80.00 kg');
  expect(screen.queryByText('21.50 %')).toBeNull();
  await type('Idade:', '37');
  await type('Altura(cm):', '180');
  await choose('Genêro:', 'Masculino');
  await press('Inserir dados');
  await screen.findByText('Idade: 37 anos');
  await back();

  await openContract('111');
  await open('Dispositivos');
  // Opening the devices is enough to give the scale the first person's data again, in place of 37
  // and 180, without the form.
  await waitFor(() => expect(told().at(-1)).toMatchObject({ age: 41, height: 175 }));
  await open('Medicoes', { screen: 'Medicao', params: { atribute: 'peso', isNew: true } });
  await screen.findByText('Via BioHealth');
  await weigh();
  // The measurement screen writes the percentage without a space, unlike the data screen.
  await screen.findByText('21.50%');
});

describe('a pressure monitor', () => {
  const reading = (systolic: number, hoursAgo: number) => ({
    systolic,
    diastolic: 80,
    meanArterialPressure: 93,
    pulseRate: 70,
    deviceSelectedUnit: 'mmHg',
    timestamp: NOON - hoursAgo * HOUR,
  });
  const measure = (systolic: number, hoursAgo: number) =>
    send('BLOOD_PRESSURE_DATA', reading(systolic, hoursAgo));

  it('gives no date to a reading without a time, which is the newest', async () => {
    await renderApp('Perfil', { as: 'marina' });
    await connect('BLOOD_PRESSURE');
    await openPage('BLOOD_PRESSURE');
    await measure(120, 0);
    // A timestamp of 0 stands for no time. The reading goes to the top, and only the 120 has a
    // date.
    await send('BLOOD_PRESSURE_DATA', { ...reading(131, 0), timestamp: 0 });
    const shown = await screen.findAllByText(/^1\d\d mmHg$/);
    expect(shown.map(({ props }) => props.children)).toEqual(['131 mmHg', '120 mmHg']);
    expect(screen.getAllByText(/^Data: /)).toHaveLength(1);
  });

  it('shows its readings by time, and the iPhone gets each once with its own time', async () => {
    await renderApp('Perfil', { as: 'marina' });
    await connect('BLOOD_PRESSURE');
    await openPage('BLOOD_PRESSURE');
    await screen.findByText('Não possuí outros dados');
    await measure(120, 0);
    await measure(131, 2);
    // The same reading twice must give one row and wait only once for the iPhone.
    await measure(131, 2);
    await measure(142, 1);
    const shown = await screen.findAllByText(/^1\d\d mmHg$/);
    expect(shown.map(({ props }) => props.children)).toEqual(['120 mmHg', '142 mmHg', '131 mmHg']);

    // The last in the waiting list goes first, so 142 is tried after three seconds, fails, and is
    // tried again three seconds later. Both attempts are in the list below.
    phone.fail('healthKit.save', 'failed', 'locked', 1);
    await advance(3 * SECOND);
    await advance(3 * SECOND);
    await back();
    // With the screen closed the timer has stopped, and 120 and 131 go on waiting.
    await advance(9 * SECOND);
    expect(values()).toEqual([
      [142, 80],
      [142, 80],
    ]);

    await openContract('222');
    await openPage('BLOOD_PRESSURE');
    await measure(155, 0);
    await advance(3 * SECOND);
    // A reading of the other contract isn't even put among the waiting ones.
    expect(saved()).toHaveLength(2);

    await openContract('111');
    await openPage('BLOOD_PRESSURE');
    await advance(3 * SECOND);
    // Going to the background writes the next one at once. So 131 comes by the timer, 120 by this
    // event, and three more seconds bring nothing.
    await act(async () => phone.emit('appEvents.onState', 'background'));
    await advance(3 * SECOND);
    const [, , third, fourth, ...more] = saved();
    expect([third?.[1], fourth?.[1]]).toEqual([
      [131, 80],
      [120, 80],
    ]);
    expect(third?.[2]).toEqual(new Date(NOON - 2 * HOUR));
    expect(more).toEqual([]);
  });

  it('that repeats its readings fills the iPhone with none twice, nor with those of others', async () => {
    const visit = async (...readings: Parameters<typeof measure>[]) => {
      await openPage('BLOOD_PRESSURE');
      for (const each of readings) await measure(...each);
      // Each turn of three seconds writes one reading at most, so there are as many turns as
      // readings.
      for (const _ of readings) await advance(3 * SECOND);
      await back();
      return values().map((value) => (value as number[])[0]);
    };
    await renderApp('Perfil', { as: 'marina' });
    await connect('BLOOD_PRESSURE');
    expect(await visit([120, 0], [131, 48])).toEqual([131, 120]);
    expect(await visit([120, 0], [131, 48], [142, 96])).toEqual([131, 120, 142]);

    await openContract('222');
    // The visits have moved the clock past noon, so this is negative and `measure` stamps the 155
    // with the present moment, while the other contract is open.
    const meanwhile = (NOON - clock.now()) / HOUR;
    await visit([155, meanwhile]);
    await openContract('111');
    // The monitor repeats the 155 to the first member, who must not get it: it was taken during
    // the other one's time.
    expect(await visit([155, meanwhile], [131, 48])).toHaveLength(3);
    await act(signOut);
    await act(() => signIn('marina'));
    // What has been copied is remembered beyond signing out, so 120 is left out and only 118 is
    // new.
    expect(await visit([120, 0], [118, 2])).toEqual([131, 120, 142, 118]);
  });
});

it('a glucometer’s reading is shown and kept in mg/dL', async () => {
  await renderApp('Perfil', { as: 'marina' });
  await connect('GLUCOMETER');
  await openPage('GLUCOMETER');
  // The device speaks in mmol/L: 5.5 times 18.018 is 99.099, shown as 99 and kept as about 99.1.
  // It sends no time, so the clock's noon is shown.
  await send('ON_MEASURE_GLUCOSE', { glucose: 5.5 });
  await screen.findByText('99');
  expect(screen.getByText('12:00 | 2027, Maio 6')).toBeTruthy();
  await waitFor(() => expect(saved()[0]?.[1]).toBeCloseTo(99.1, 1));
  expect(toasts()).toEqual([]);

  const [green, orange, red] = ['#75B42C', '#ff8b3d', '#ff3d47'];
  // Both sides of each limit: red up to 69, green from 70 to 139, orange from 140 to 198, red from
  // 199.
  for (const [glucose, color] of [
    [45, red],
    [69, red],
    [70, green],
    [139, green],
    [140, orange],
    [198, orange],
    [199, red],
  ] as const) {
    // Divided back into mmol/L, as the device would send it; 70 becomes about 3.885.
    await send('ON_MEASURE_GLUCOSE', { glucose: glucose / 18.018 });
    expect(screen.getByText(String(glucose))).toHaveStyle({ color });
  }
});
