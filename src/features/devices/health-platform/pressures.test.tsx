import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { buscaTimelineInteira } from '@/features/timeline';
import { clock } from '@/platform/clock';
import {
  act,
  advance,
  back,
  backend,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
} from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import { deviceSdk } from '../device-layer';
import { openContract } from '../testContract';
import { linkAppSaude, pauseAppSaude } from './appSaude';
import { fetchSaude } from './index';
import { notePressure, withoutSaved } from './pressures';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
/** Tells them from all that the record has from before. */
const DIASTOLIC = 61;

/** By a clock that has begun anew. */
const RESET = new Date('2020-01-01T00:05:00-03:00').getTime();

const MONITOR = { sdk: 'HC205', name: 'Monitor', address: '03' } as const;

type Reading = [systolic: number, timestamp: number];

async function tell(readings: Reading[]) {
  for (const [systolic, timestamp] of readings) {
    await act(async () =>
      phone.devices.send('BLOOD_PRESSURE_DATA', { systolic, diastolic: DIASTOLIC, timestamp }),
    );
  }
}

/** "Ver dados", for as long as the iPhone's health record takes all of them. */
async function look(...readings: Reading[]) {
  await open('Dispositivos', { screen: 'Dados', params: { typeDevice: 'BLOOD_PRESSURE' } });
  await tell(readings);
  for (const _ of readings) await advance(3000);
  await back();
}

/**
 * What the form offers of those that the monitor keeps, or of those measured after them, which is
 * saved if the member wishes so.
 */
async function enter(readings: Reading[], saves = false, measured: Reading[] = []) {
  await open('Medicoes', {
    screen: 'Medicao',
    params: { atribute: 'pressao_arterial', isNew: true },
  });
  await screen.findByText('Via Monitor');
  await tell(readings);
  for (const reading of measured) {
    await advance(MINUTE / 2);
    await tell([reading]);
  }
  const isWaiting = screen.queryByText(/^Faça a medição/) !== null;
  const offered = isWaiting ? undefined : screen.getByLabelText('Valor da máxima').props.value;
  if (saves) {
    await press('Em repouso');
    await press('salvar');
  } else {
    await back();
    if (!isWaiting) await press('Sim, sair');
  }
  await isAt('Perfil');
  return offered;
}

/** The record of the member in use, when the iPhone's has been brought in. */
async function recorded() {
  await act(fetchSaude);
  const found = await buscaTimelineInteira({ atributo: 'pressao_arterial', pageSize: 100 });
  if (!found.ok) throw new Error(found.error.message);
  const pressures = found.data.map(({ valor }) => valor as number[]);
  return pressures
    .flatMap(([systolic, diastolic]) => (diastolic === DIASTOLIC ? [systolic] : []))
    .sort();
}

/** Marina's iPhone, with her health record connected. */
async function renderWithMonitor() {
  phone.os = 'ios';
  const authorities = [...BASE_AUTHORITIES, F.ZL_PAGE_DISPOSITIVOS_IOT];
  for (const id of [501, 777]) backend.change(id, { authorities });
  phone.devices.appear(MONITOR);
  await renderApp('Perfil', { as: 'marina' });
  await act(() => deviceSdk.connection.connectDevice(MONITOR));
  await act(linkAppSaude);
}

it('a pressure gets into the record of whom it was measured on, once, however often it is told', async () => {
  await renderWithMonitor();
  const start = clock.now();
  const kept: Reading = [121, start - 2 * DAY];
  const keptLonger: Reading = [122, start - 5 * DAY];

  await look(kept);
  expect(await recorded()).toEqual([121]);
  expect(await enter([kept])).toBeUndefined();
  const measured: Reading = [131, clock.now()];
  expect(await enter([measured, kept], true)).toBe('131');
  await look(measured, kept);
  expect(await recorded()).toEqual([121, 131]);

  await openContract('222');
  await look(keptLonger);
  expect(await enter([measured, kept, keptLonger])).toBeUndefined();
  expect(await enter([[141, clock.now() - 10 * MINUTE]])).toBe('141');
  await advance(2 * MINUTE);
  const ruis: Reading = [151, clock.now()];
  expect(await enter([ruis, measured])).toBe('151');
  expect(await enter([ruis, measured])).toBe('151');

  await openContract('111');
  expect(await enter([ruis])).toBeUndefined();
  await act(pauseAppSaude);
  await look(ruis, measured, kept, keptLonger);
  expect(await enter([keptLonger], true)).toBe('122');
  await act(linkAppSaude);
  expect(await recorded()).toEqual([121, 122, 131]);
});

it('a pressure of a monitor whose clock is ahead is of when it was first told, and there once', async () => {
  await renderWithMonitor();
  const told = clock.now();
  const ahead: Reading = [131, told + 60 * MINUTE];
  expect(await enter([ahead])).toBe('131');
  await advance(10 * MINUTE);
  expect(await enter([ahead], true)).toBe('131');
  const saved = backend.log.findLast(({ method }) => method === 'POST')?.body as { data: string };
  expect(Date.parse(saved.data)).toBeLessThan(told + MINUTE);
  await look(ahead);
  expect(await recorded()).toEqual([131]);
});

it('a pressure of a monitor whose clock is slow is offered to whom it was told first, and nobody else', async () => {
  await renderWithMonitor();
  await enter([[121, clock.now()]], true);
  await openContract('222');
  await advance(10 * MINUTE);
  const slow: Reading = [131, clock.now() - 5 * MINUTE];
  expect(await enter([slow])).toBe('131');
  await openContract('111');
  expect(await enter([slow])).toBeUndefined();
  await openContract('222');
  expect(await enter([slow])).toBe('131');
});

it('a pressure that the iPhone has brought is offered no more, though the link has ended since', async () => {
  await renderWithMonitor();
  const measured: Reading = [131, clock.now()];
  await look(measured);
  expect(await recorded()).toEqual([131]);
  await act(pauseAppSaude);
  expect(await enter([measured])).toBeUndefined();
});

it('a pressure that was saved is known again where the iPhone gives fractions of it', async () => {
  await renderWithMonitor();
  const at = clock.now();
  await notePressure({ systolic: 120, diastolic: 80, timestamp: at }, { isSaved: true });
  const sample = (systolic: number) => ({
    startDate: new Date(at).toISOString(),
    value: [systolic, 80.0001],
  });
  expect(await withoutSaved([sample(119.9999), sample(121)])).toEqual([sample(121)]);
});

it('a monitor whose clock was never set tells of now, and of whoever measures with it', async () => {
  await renderWithMonitor();
  const first: Reading = [121, RESET];
  const atOnce: Reading = [131, RESET];
  const ruis: Reading = [141, RESET + 10 * MINUTE];
  expect(await enter([first], true)).toBe('121');
  const saved = backend.log.findLast(({ method }) => method === 'POST')?.body as { data: string };
  expect(Date.parse(saved.data)).toBeGreaterThan(clock.now() - MINUTE);
  expect(await enter([first])).toBeUndefined();
  expect(await enter([first, atOnce, first], true)).toBe('131');

  await openContract('222');
  expect(await enter([first, atOnce])).toBeUndefined();
  expect(await enter([first, atOnce, ruis])).toBe('141');
  await openContract('111');
  expect(await enter([ruis])).toBeUndefined();
  await look(first, atOnce, ruis);
  expect(await recorded()).toEqual([121, 131]);
});

it("what a monitor tells first is of the phone's owner, unless it was measured just now", async () => {
  await renderWithMonitor();
  await openContract('222');
  const kept: Reading = [181, clock.now() - 5 * DAY];
  expect(await enter([kept])).toBeUndefined();
  await openContract('111');
  expect(await enter([kept])).toBe('181');
});

it('an old pressure keeps its date, and is offered to nobody as measured now', async () => {
  await renderWithMonitor();
  const start = clock.now();
  const kept = [700, 400, 30, 1].map((days, index): Reading => [111 + index, start - days * DAY]);
  await openContract('222');
  expect(await enter([...kept.slice(0, 2), [115, RESET]])).toBeUndefined();
  await openContract('111');
  await look(...kept);
  const copied = phone.calls('healthKit.save').map(({ args }) => Number(args[2]));
  expect(copied.reverse()).toEqual(kept.map(([, timestamp]) => timestamp));
  expect(await recorded()).toEqual([114]);
});

it('what is measured now counts, whatever the clock says that was never set, or has begun anew', async () => {
  await renderWithMonitor();
  await act(pauseAppSaude);
  expect(
    await enter([
      [135, clock.now() - 3 * DAY],
      [121, RESET],
    ]),
  ).toBe('121');
  await openContract('222');
  const months = RESET + 80 * DAY;
  expect(await enter([[136, months]], true, [[131, months + DAY]])).toBe('131');
  const saved = backend.log.findLast(({ method }) => method === 'POST')?.body as { data: string };
  expect(Date.parse(saved.data)).toBeGreaterThan(clock.now() - MINUTE);
});
