import type { DeviceSdk } from '@/platform/deviceModules';

const WATCH = { sdk: 'L1', name: 'SwToquio', address: '01' } as const;
const SCALE = { sdk: 'HC900', name: 'BioHealth', address: '02' } as const;

/** The app anew, used by that member, on a phone that has kept that much. */
async function start({ kept, usuario = 501 }: { kept?: string; usuario?: number } = {}) {
  jest.resetModules();
  const { connectStore } = await import('@/core/store');
  connectStore({ getState: () => ({ beneficiario: { usuario: { id: usuario } } }) } as never);
  const { phone } = await import('@/platform/phone');
  const { storage } = await import('@/platform/storage');
  if (kept) await storage.set('device', kept);
  const { deviceSdk } = await import('.');
  const { connection } = deviceSdk;
  for (const device of [WATCH, SCALE]) phone.devices.appear(device);
  connection.initializeSdk();
  await connection.hasPairedDevice();
  const states: boolean[] = [];
  connection.deviceConnectStateListener.on(({ currentState }) => states.push(currentState));
  const stored = async () => JSON.parse((await storage.get('device')) ?? 'null');
  return { phone, storage, deviceSdk, connection, states, stored };
}

test.each<[DeviceSdk, (sdk: Awaited<ReturnType<typeof start>>['deviceSdk']) => unknown, string]>([
  ['L1', ({ heart }) => heart.onRealtimeHeart, 'REALTIME_HEART'],
  ['M1', ({ heart }) => heart.onRealtimeHeart, 'REALTIME_HEART'],
  ['MOYOUNG', ({ heart }) => heart.onRealtimeHeart, 'REALTIME_HEART'],
  ['HC900', (sdk) => sdk.weightBalance.onRealtimeWeightBalance, 'REALTIME_WEIGHT_BALANCE'],
  ['HC205', (sdk) => sdk.bloodPressure.onRealtimeBloodPressure, 'BLOOD_PRESSURE_DATA'],
  ['HC488', (sdk) => sdk.bloodGlucose.onRealtimeBloodGlucose, 'ON_MEASURE_GLUCOSE'],
])('a %s is found, connected, read, lost and found again', async (sdk, readings, event) => {
  const { phone, deviceSdk, connection, states } = await start();
  const device = { sdk, name: 'Novo', address: '03' };
  const heard = jest.fn();
  (readings(deviceSdk) as (listener: typeof heard) => void)(heard);
  connection.startScan();
  phone.devices.appear(device);
  expect(connection.scannedDevices.get()).toContainEqual(device);

  await connection.connectDevice(device);
  connection.initializeSdk();
  phone.devices.send(event, { value: 7 });
  expect(heard.mock.calls).toEqual([[{ value: 7 }]]);
  phone.devices.drop();
  expect(connection.connectedDevice).toBeUndefined();

  connection.stopScan();
  expect(connection.scannedDevices.get()).toEqual([]);
  connection.startScan();
  expect(connection.scannedDevices.get()).toContainEqual(device);
  await connection.connectDevice(device);
  expect(connection.connectedDevice).toMatchObject(device);
  expect(states).toEqual([false, true, false, true]);
});

test('a second device ends the first, whose late events count no longer', async () => {
  const { phone, connection, states, stored } = await start();
  await connection.connectDevice(SCALE);
  await connection.connectDevice(WATCH);
  expect(phone.calls('deviceModules.cancelDeviceConnection').map(({ args }) => args)).toEqual([
    ['HC900'],
  ]);
  phone.devices.send('CONNECTED_DEVICE', SCALE);
  phone.devices.send('DISCONNECTED_DEVICE', SCALE);
  expect(connection.connectedDevice).toMatchObject(WATCH);
  expect(await stored()).toMatchObject({ ...WATCH, usuario: 501 });
  expect(states).toEqual([false, true, false, true]);
});

test('after a restart the paired watch comes and goes by itself, and stays its own member’s', async () => {
  const first = await start();
  await first.connection.connectDevice(WATCH);
  const kept = JSON.stringify(await first.stored());

  const { phone, connection, stored } = await start({ kept, usuario: 777 });
  phone.devices.connect(SCALE.address);
  expect(connection.isConnectedDevice).toBe(false);
  phone.devices.connect(WATCH.address);
  expect(connection.connectedDevice).toMatchObject({ ...WATCH, usuario: 501 });
  phone.devices.drop();
  expect(connection.isConnectedDevice).toBe(false);
  expect(await stored()).toMatchObject(WATCH);

  const earlier = await start({ kept: JSON.stringify(WATCH) });
  earlier.phone.devices.connect(WATCH.address);
  expect(earlier.connection.connectedDevice).toMatchObject({ usuario: 501 });
});

test('a watch of the first firmware is driven by another module, also after a restart', async () => {
  const first = await start();
  first.phone.answer('deviceModules.checkFirmwareVersion', 'v0.0.6');
  await first.connection.connectDevice(WATCH);
  first.connection.initializeSdk();
  const kept = JSON.stringify(await first.stored());

  const again = await start({ kept });
  again.phone.devices.connect(WATCH.address);
  for (const { phone, deviceSdk } of [first, again]) {
    await deviceSdk.sleep.getSleepHistory();
    expect(phone.calls('deviceModules.getSleepHistory')[0]?.args[0]).toBe('M1');
  }
});

test('a device is forgotten only once it has been parted from', async () => {
  const { phone, connection, stored } = await start();
  await connection.connectDevice(SCALE);
  phone.fail('deviceModules.cancelDeviceConnection', 'failed');
  await expect(connection.disconnectDevice()).rejects.toMatchObject({ code: 'failed' });
  expect(connection.connectedDevice).toMatchObject(SCALE);
  expect(await stored()).toMatchObject(SCALE);

  phone.answer('deviceModules.cancelDeviceConnection', undefined);
  await connection.disconnectDevice();
  phone.devices.connect(SCALE.address);
  expect(connection.connectedDevice).toBeUndefined();
  expect(await stored()).toBeNull();
});

test('a paired watch can be looked for; a scale waits until it is used', async () => {
  const scale = await start({ kept: JSON.stringify(SCALE) });
  await scale.connection.tryReconnection();
  expect(scale.phone.calls('deviceModules.startScan')).toEqual([]);

  const { connection } = await start({ kept: JSON.stringify({ ...WATCH, usuario: 501 }) });
  await connection.tryReconnection();
  expect(connection.connectedDevice).toMatchObject({ ...WATCH, usuario: 501 });
});
