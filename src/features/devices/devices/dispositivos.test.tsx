/*
 * Works the device list as a member does, while a simulated phone plays the device modules,
 * Bluetooth, permissions and alerts. The tests follow a device from the search through connecting
 * and measuring to its loss, with failures put in between. They look at messages on the screen, at
 * toasts and at how often a module was called. Where something should not happen, the clock is
 * moved on first, so that a late step would have had its chance.
 */
import { storage } from '@/platform/storage';
import {
  act,
  advance,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  open as show,
  toasts,
  waitFor,
} from '@/testing';
import { deviceSdk } from '../device-layer';
import { isLocationOn } from './isLocationOn';
import { Dispositivos } from './list/Dispositivos';

const WATCH = { sdk: 'MOYOUNG', name: 'Boston', address: '01' } as const;
const SCALE = { sdk: 'HC900', name: 'BioHealth', address: '02' } as const;
const MONITOR = { sdk: 'HC205', name: 'Pressão', address: '03' } as const;

/**
 * Devices appear before the screen is rendered, so its first search can find them. The route to
 * `Medicoes` is there for the test that goes on to measure.
 */
const open = (...devices: Parameters<typeof phone.devices.appear>[0][]) => {
  for (const device of devices) phone.devices.appear(device);
  return renderApp(<Dispositivos />, { as: 'marina', routes: ['Medicoes'] });
};
/**
 * Here the device comes by itself, without the member pressing anything.
 */
const connect = (address: string) => act(async () => phone.devices.connect(address));
const drop = () => act(async () => phone.devices.drop());
const count = (operation: string) => phone.calls(`deviceModules.${operation}`).length;

/** The layer outlasts a screen, as it does in the app. */
afterEach(() => deviceSdk.connection.disconnectDevice());

it('finds a scale, measures with it, and says when it is gone', async () => {
  // An unreadable list counts as empty. It must not keep the scale from being connected, and is
  // replaced by a list with the scale alone.
  await storage.set('knownDevices', '{not a list');
  await open(SCALE);
  await press('Conectar');
  await screen.findByText('Balança conectada!');
  expect(screen.getByText('CONECTADO')).toBeTruthy();
  expect(JSON.parse((await storage.get('knownDevices')) ?? '')).toEqual([SCALE]);
  await press('Não agora');

  // A failed disconnection leaves the scale connected, so only the toast may appear. The fault
  // lasts until another answer is set.
  phone.fail('deviceModules.cancelDeviceConnection', 'failed');
  await press('Desconectar');
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Não foi .* desconectar/)]));
  expect(screen.queryByText('Balança desconectada!')).toBeNull();

  phone.answer('deviceModules.cancelDeviceConnection', undefined);
  await press('Desconectar');
  await screen.findByText('Balança desconectada!');
  await press('fechar');

  await press('Conectar');
  backend.answer({ method: 'GET', path: '/zelora/app/v3/medicoes/resumo', status: 500 });
  await press('iniciar medição');
  await waitFor(() => expect(toasts()).toHaveLength(1));
  // The answer is held back while the member closes the dialog. When it arrives, it must no longer
  // take them to another screen.
  const release = holdAnswers(/resumo$/);
  await press('iniciar medição');
  await press('Não agora');
  await waitFor(() => expect(screen.queryByText('Balança conectada!')).toBeNull());
  await release();
  await advance(1000);
  expect(currentRoute().name).not.toBe('Medicoes');
  // The dialog is gone by now, so this button is the one on the list itself.
  await press('inicar medição');
  await isAt('Medicoes');
  expect(currentRoute().params).toMatchObject({
    screen: 'Medicao',
    params: { atribute: 'peso', isNew: true, record: { atributo: 'peso' } },
  });
});

it('a pressure monitor is asked for its user first, and told of each time it comes back', async () => {
  await open(MONITOR);
  // Alerts answer with the index of the button, from 0. So 1 is the second button, and
  // `chooseUser` makes it user 2.
  phone.answer('alerts.show', 1);
  phone.fail('deviceModules.setUserId', 'failed', 'GATT 133', 1);
  await press('Conectar');
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Não foi .* conectar/)]));
  // The user is set before connecting, and a failure there ends the attempt without
  // `connectDevice` being called.
  expect(count('connectDevice')).toBe(0);

  // As some makers' modules do.
  phone.answer('deviceModules.setUserId', undefined);
  await press('Conectar');
  await screen.findByText('Medidor de pressão conectado!');
  expect(toasts()).toEqual([]);
  // An answer of undefined was enough to go on, as only a call that fails counts as a no.
  expect(phone.calls('deviceModules.setUserId').at(-1)?.args).toEqual(['HC205', 2]);
  await drop();
  await screen.findByText('Medidor de pressão desconectado!');
  await press('fechar');
  // A pressure monitor stays awaited after its first connection, so its return opens the dialog
  // again without a press.
  await connect(MONITOR.address);
  await screen.findByText('Medidor de pressão conectado!');
});

it('the chosen device alone is being connected, until it says something or half a minute is over', async () => {
  await open(SCALE, WATCH);
  // The call is answered, but no device reports itself connected, so the attempt stays open until
  // its time is over.
  phone.answer('deviceModules.connectDevice', undefined);
  await press('Conectar');
  expect(await screen.findAllByText('Conectando')).toHaveLength(1);
  // This chooses the other device. The first attempt goes on unseen, as only the latest choice is
  // shown.
  await press('Conectar');
  expect(await screen.findAllByText('Conectando')).toHaveLength(1);

  await advance(30_000);
  await waitFor(() => expect(screen.queryByText('Conectando')).toBeNull());
  // Both attempts fail, but the one that was replaced keeps silent, so there is one toast and not
  // two.
  expect(toasts()).toEqual([expect.stringMatching(/^Não foi possível conectar/)]);

  // The watch answers after the time is over. It is still awaited, so it counts as connected and
  // the complaint gives way to the good news.
  await connect(WATCH.address);
  expect(await screen.findByText('CONECTADO')).toBeTruthy();
  expect(toasts()).toEqual(['Relógio conectado!']);
});

it('a watch is connected as soon as it says so, whatever else it fails to tell', async () => {
  await open({ sdk: 'L1', name: 'SwToquio', address: '04' });
  // The report of the connection comes before this failure and wins the race in `connect`.
  phone.fail('deviceModules.checkFirmwareVersion', 'failed');
  await press('Conectar');
  await screen.findByText('CONECTADO');
  expect(toasts()).toEqual(['Relógio conectado!']);
});

it('does not wait for ever for a phone that never tells of its Bluetooth', async () => {
  phone.fail('bluetooth.state', 'timeout');
  await open();
  // After five seconds without an answer, the screen treats Bluetooth as off.
  await advance(5000);
  await screen.findByText('Ative o bluetooth');
});

it('looks for devices for half a minute, and no longer than its screen is open', async () => {
  await open();
  await screen.findByText('Buscando');
  await advance(30_000);
  await screen.findByText('Nenhum dispositivo encontrado');
  expect(count('stopScan')).toBeGreaterThan(0);
  await press('Buscar Dispositivos');
  await screen.findByText('Buscando...');
  await act(async () => phone.devices.appear(WATCH));
  await screen.findByText('Boston');

  await act(async () => phone.set({ bluetooth: 'off' }));
  await screen.findByText('Ative o bluetooth');
  // Searches have been started before, so only a higher number proves that this press began a new
  // one.
  const before = count('startScan');
  await press('Ativar Bluetooth');
  await waitFor(() => expect(count('startScan')).toBeGreaterThan(before));
  await screen.findByText('Buscando...');
});

it.each(['android', 'ios'] as const)(
  'on %s a version without their modules offers none, says so, and asks for nothing',
  async (os) => {
    phone.os = os;
    phone.set({ locationServices: false });
    phone.answer('deviceModules.has', false);
    await renderApp('Medicoes', { as: 'marina' });
    await screen.findByText('Registro de medidas');
    // Gives anything that starts late the time to show itself.
    await advance(10_000);
    expect(screen.queryByText(/bluetooth|relógio/i)).toBeNull();
    // The phone's location is off, yet without the modules nobody needs it, so the answer must be
    // yes.
    expect(await isLocationOn()).toBe(true);
    for (const [page, row] of [
      ['HomeSubmenu', 'Configuração de conta'],
      ['Perfil', 'Sair do aplicativo'],
    ] as const) {
      await show(page);
      // The row proves that the page is there; otherwise the missing entry below would prove
      // nothing.
      await screen.findByText(row);
      expect(screen.queryByText('Dispositivos')).toBeNull();
    }
    // The screen can still be opened directly, and must then explain itself.
    await show('Dispositivos');
    await screen.findByText('Dispositivos indisponíveis');
    await advance(10_000);
    for (const module of ['bluetooth.state', 'permissions.requestAndroid'])
      expect(phone.calls(module)).toEqual([]);
    expect(await storage.get('@zelora:iot-permissions')).toBeUndefined();
  },
);

it('looks anew once the member has let an iPhone use its Bluetooth', async () => {
  phone.os = 'ios';
  phone.set({ bluetooth: 'unknown' });
  await open();
  await advance(1000);
  const before = count('startScan');
  // An unknown state doesn't hold back the first search; on an iPhone it may just mean that the
  // member hasn't answered yet.
  expect(before).toBeGreaterThan(0);
  await advance(25_000);
  await act(async () => phone.set({ bluetooth: 'on' }));
  // The second search makes as many calls as the first, so twice the number means exactly one new
  // search.
  expect(count('startScan')).toBe(2 * before);
  // By now 51 seconds have passed since the start, but only 25 since Bluetooth came on. The half
  // minute must count from there.
  await advance(25_000);
  await screen.findByText('Buscando');
});

it.each([
  ['11.0.1', 'ACCESS_FINE_LOCATION', /permissão de localização/],
  ['12', 'BLUETOOTH_CONNECT', /dispositivos por perto e tente/],
])('Android %s finds nothing without %s', async (osVersion, refused, hint) => {
  phone.set({ osVersion });
  // One permission is refused and the rest are granted, so the outcome depends on that one alone.
  phone.answer('permissions.requestAndroid', (names: string[]) =>
    Object.fromEntries(names.map((name) => [name, name === refused ? 'denied' : 'granted'])),
  );
  await open(WATCH);
  await screen.findByText('Nenhum dispositivo encontrado');
  // The search that starts by itself fails quietly; only the one the member asks for says what is
  // missing.
  expect(toasts()).toEqual([]);
  await press('Buscar Dispositivos');
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(hint)]));
  // The watch is within reach, but without the permission no scan may even begin.
  expect(count('startScan')).toBe(0);
});
