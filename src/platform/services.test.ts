import { analytics } from '@/platform/analytics';
import { bluetooth } from '@/platform/bluetooth';
import { deviceModules } from '@/platform/deviceModules';
import { geocoder } from '@/platform/geocoder';
import { network } from '@/platform/network';
import { permissions } from '@/platform/permissions';
import { phone } from '@/platform/phone';
import { position } from '@/platform/position';
import { push } from '@/platform/push';

beforeEach(() => phone.reset());

const codeOf = (promise: Promise<unknown>) =>
  promise.then(
    () => 'fine',
    (error) => error.code,
  );

test('a permission is asked for only while it may be', async () => {
  phone.set({ permissions: { camera: 'denied', photos: 'blocked' } });
  expect(await permissions.check('camera')).toBe('denied');
  expect(await permissions.request('camera')).toBe('granted');
  expect(await permissions.request('photos')).toBe('blocked');
  expect(await permissions.requestAndroid(['BLUETOOTH_SCAN'])).toEqual({
    BLUETOOTH_SCAN: 'granted',
  });
  phone.os = 'ios';
  expect(await permissions.requestAndroid(['BODY_SENSORS'])).toEqual({
    BODY_SENSORS: 'unavailable',
  });
});

test('the position is refused without access or with the services off', async () => {
  phone.set({ position: { latitude: -8, longitude: -34.9 } });
  expect(await position.current()).toMatchObject({ latitude: -8, longitude: -34.9 });
  phone.set({ locationServices: false });
  expect(await codeOf(position.current())).toBe('unavailable');
  phone.set({ permissions: { location: 'blocked' } });
  expect(await codeOf(position.current())).toBe('denied');
});

test('places are found both ways, empty questions refused', async () => {
  const [place] = await geocoder.placesAt({ latitude: -23.5, longitude: -46.6 });
  expect(place).toMatchObject({ locality: 'São Paulo', position: { latitude: -23.5 } });
  expect(await geocoder.placesFor('Av. Champagnat, 1, vila velha')).toHaveLength(1);
  expect(await codeOf(geocoder.placesFor(' '))).toBe('refused');
  expect(await codeOf(geocoder.placesAt({ latitude: 0, longitude: -46.6 }))).toBe('refused');
});

test('Bluetooth tells its state and every change; off, it ends what is connected', async () => {
  const heard: string[] = [];
  const gone = jest.fn();
  phone.devices.appear({ sdk: 'HC900', name: 'BioHealth', address: '02' });
  phone.devices.connect('02');
  deviceModules.onEvent('DISCONNECTED_DEVICE', gone);
  const end = bluetooth.onState((state) => heard.push(state));
  expect(await bluetooth.state()).toBe('on');
  phone.set({ bluetooth: 'off' });
  expect(gone.mock.calls).toEqual([[{ sdk: 'HC900', address: '02' }]]);
  expect(await codeOf(deviceModules.call('HC900', 'connectDevice', '02'))).toBe('failed');
  await bluetooth.openSettings();
  end();
  phone.set({ bluetooth: 'off' });
  expect(heard).toEqual(['on', 'off', 'on']);
});

test('the network state comes first, then its changes; silence means offline', async () => {
  const heard: boolean[] = [];
  const end = network.onOnline((online) => heard.push(online));
  expect(await network.online()).toBe(true);
  phone.set({ online: false });
  phone.set({ bluetooth: 'off' });
  phone.set({ online: true });
  end();
  phone.set({ online: false });
  expect(heard).toEqual([true, false, true]);

  phone.clock.pause();
  phone.set({ online: true });
  phone.hang('network.online');
  const answer = network.online();
  phone.clock.advance(5000);
  expect(await answer).toBe(false);
});

test('analytics names are cut to what the service takes', () => {
  analytics.event('a'.repeat(41), { botao: 'x' });
  analytics.event('');
  expect(phone.calls('analytics.event').map((call) => call.args)).toEqual([
    ['a'.repeat(40), { botao: 'x' }],
  ]);
});

test('a tapped notification waits for a listener, and leaves with the member', async () => {
  const opened = jest.fn();
  phone.emit('push.onOpened', { page: 'Boletos' });
  push.onOpened(opened);
  push.onOpened(opened);
  expect(opened.mock.calls).toEqual([[{ page: 'Boletos' }]]);

  expect(phone.emit('push.onForeground', { page: 'Chat' })).toBe(true);
  push.onForeground(({ page }) => page !== 'Chat');
  expect(phone.emit('push.onForeground', { page: 'Chat' })).toBe(false);

  await push.signOut();
  phone.emit('push.onOpened', { page: 'Boletos' });
  await push.signOut();
  push.onOpened(opened);
  expect(opened).toHaveBeenCalledTimes(1);
  expect(phone.emit('push.onForeground', { page: 'Chat' })).toBe(true);
});

test('a late sign-out leaves the next member their tags, and no push call fails', async () => {
  phone.hang('push.signOut');
  void push.signOut();
  const done = push.setTags({ cartao: '2' });
  await Promise.resolve();
  phone.release('push.signOut');
  await done;
  expect(await push.tags()).toEqual({ cartao: '2' });
  phone.fail('push.tags', 'failed');
  expect(await push.tags()).toEqual({});
});
