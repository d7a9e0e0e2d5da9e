import { getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { type DeviceSdk, deviceModules } from '@/platform/deviceModules';
import { storage } from '@/platform/storage';
import { ownsPhone } from '../health-platform/appSaude';
import { formatVersion } from './conversions';
import { inTime, isWatch, nativeModuleHandler, SDKS, tellModule } from './modules';
import type { DeviceConnectState, PairedDeviceRecord, ScannedDeviceRecord } from './records';
import { createValue, type Value } from './value';
import { wornSince } from './wearers';

const PAIRED = 'device';

/** Watches of this version speak the language of another module than their own. */
const M1_FIRMWARE = '0.0.6';

/** On iPhones these wait for a first call. */
const TO_INITIALIZE: readonly DeviceSdk[] = ['MOYOUNG', 'HC900', 'HC205', 'HC488'];

const connected = createValue<PairedDeviceRecord | undefined>(undefined);
const connectState = createValue<DeviceConnectState>({ currentState: false });
const scanned = createValue<ScannedDeviceRecord[]>([]);

/** All that were found since the app started. */
let found: ScannedDeviceRecord[] = [];

/**
 * The device that the member chose, in this run or a former one. Only its events count: another one
 * may still connect or leave late.
 */
let chosen: PairedDeviceRecord | undefined;

/** A full phone may not have stored it. */
const getDevicePaired = async () =>
  connected.get() ?? parseJson<PairedDeviceRecord>(await storage.get(PAIRED));

const remember = (record: PairedDeviceRecord) => storage.set(PAIRED, JSON.stringify(record));

function setConnected(record: PairedDeviceRecord | undefined) {
  const prevState = connected.get() !== undefined;
  const currentState = record !== undefined;
  if (record) nativeModuleHandler.setCurrentModule(record.driver ?? record.sdk);
  connected.set(record);
  if (prevState !== currentState) connectState.set({ prevState, currentState });
}

function onConnected(event: PairedDeviceRecord) {
  if (event.address !== chosen?.address) return;
  const { usuario, driver } = chosen;
  const record = { ...event, usuario, driver };
  void remember(record).catch(() => undefined);
  // It counts for them from now on, however late it is read.
  if (isWatch(record.sdk)) void wornSince(record).catch(() => undefined);
  setConnected(record);
}

function onDisconnected(event?: Partial<ScannedDeviceRecord>) {
  const address = connected.get()?.address;
  if (address && (event?.address ?? address) === address) setConnected(undefined);
}

function onScanned(devices: ScannedDeviceRecord[]) {
  for (const each of devices) {
    if (!found.some(({ address }) => address === each.address)) found = [...found, each];
  }
  scanned.set(found);
}

/** Begins with the first screen that needs devices, and lasts. */
let isListening = false;
function listen() {
  if (isListening) return;
  isListening = true;
  deviceModules.onEvent('SCANNED_DEVICES', onScanned);
  deviceModules.onEvent('CONNECTED_DEVICE', onConnected);
  deviceModules.onEvent('DISCONNECTED_DEVICE', onDisconnected);
}

async function recallPaired() {
  const paired = await getDevicePaired().catch(() => undefined);
  // Earlier versions didn't note whose it is.
  const usuario = ownsPhone() ? getState().beneficiario.usuario?.id : undefined;
  chosen ??= paired && { usuario, ...paired };
}

const endConnection = (sdk: DeviceSdk) =>
  inTime(() => deviceModules.call(sdk, 'cancelDeviceConnection'));

async function part(record: PairedDeviceRecord) {
  // A watch may be driven by another module than its own, so all are told.
  for (const sdk of SDKS) if (sdk !== record.sdk) tellModule(sdk, 'cancelDeviceConnection');
  try {
    await endConnection(record.sdk);
  } catch (error) {
    if (connected.get() !== record) return;
    await remember(record);
    throw error;
  }
  onDisconnected(record);
}

/** What its firmware says holds from now on, also after a restart. */
async function findDriver(record: PairedDeviceRecord) {
  const version = await inTime(() => deviceModules.call(record.sdk, 'checkFirmwareVersion'));
  if (formatVersion(String(version)) !== M1_FIRMWARE || chosen !== record) return;
  chosen = { ...record, driver: 'M1' };
  const present = connected.get();
  if (present) onConnected(present);
}

async function connect(record: PairedDeviceRecord) {
  const { sdk, address } = record;
  listen();
  const former = chosen;
  chosen = record;
  setConnected(undefined);
  if (former && former.address !== address) await endConnection(former.sdk).catch(() => undefined);
  if (chosen !== record) return;
  nativeModuleHandler.setCurrentModule(sdk);
  await deviceModules.call(sdk, 'connectDevice', address);
  if (sdk === 'L1') await findDriver(record);
}

async function comesNear(address: string) {
  let end = () => {};
  await new Promise<void>((resolve) => {
    end = scanned.on((devices) => {
      if (devices.some((each) => each.address === address)) resolve();
    });
  });
  end();
}

/** Another screen may have ended the scan, and one that began before a device was there may miss it. */
const LOOK_AGAIN = 30_000;

/** How the app finds, connects, follows and forgets health devices. */
export const connection = {
  /** Each screen that needs devices calls it when it opens. */
  initializeSdk() {
    listen();
    // Once it is known whose connection counts: a watch nearby connects by itself.
    void recallPaired().then(() => {
      if (device.os === 'ios') for (const sdk of TO_INITIALIZE) tellModule(sdk, 'initializeSDK');
    });
  },

  get isConnectedDevice() {
    return connected.get() !== undefined;
  },

  get connectedDevice() {
    return connected.get();
  },

  /** The device connected last, whether it is near or not. */
  getDevicePaired,

  hasPairedDevice: async () => Boolean(await storage.get(PAIRED)),

  startScan() {
    listen();
    for (const sdk of SDKS) tellModule(sdk, 'startScan');
  },

  /** What was found comes back with the next scan. */
  stopScan() {
    scanned.set([]);
    for (const sdk of SDKS) tellModule(sdk, 'stopScan');
  },

  async getPairedDevices() {
    const paired = await Promise.all(
      SDKS.map((sdk) => deviceModules.call(sdk, 'getPairedDevices')),
    );
    return paired.flat() as ScannedDeviceRecord[];
  },

  /** Ends the device before it. The new one counts as connected when it says so itself. */
  connectDevice: ({ sdk, name, address }: ScannedDeviceRecord) =>
    connect({ sdk, name, address, usuario: getState().beneficiario.usuario?.id }),

  /**
   * Connects a device that has left once it is near again, unless another one was chosen since.
   * Returns what ends that.
   */
  awaitReturn(device: ScannedDeviceRecord) {
    const { sdk, address } = device;
    let isTried = false;
    const stopHearing = deviceModules.onEvent('SCANNED_DEVICES', (near: ScannedDeviceRecord[]) => {
      const isNear = near.some((each) => each.address === address);
      if (!isNear || isTried || connected.get() || chosen?.address !== address) return;
      isTried = true;
      connection.connectDevice(device).catch(() => undefined);
    });
    function look() {
      isTried = false;
      tellModule(sdk, 'stopScan');
      tellModule(sdk, 'startScan');
    }
    look();
    const stopLooking = clock.every(LOOK_AGAIN, look);
    return () => {
      stopHearing();
      stopLooking();
      tellModule(sdk, 'stopScan');
    };
  },

  /** For watches: scales and meters are connected when they are used. */
  async tryReconnection() {
    const paired = await getDevicePaired();
    if (!paired) return connection.disconnectDevice();
    const { sdk, name, address, mac, usuario } = paired;
    if (!isWatch(sdk)) return;
    listen();
    chosen ??= paired;
    if (sdk === 'MOYOUNG') tellModule(sdk, 'reconnect', ...(device.os === 'android' ? [mac] : []));
    if (device.os === 'ios') await connection.getPairedDevices().catch(() => undefined);
    tellModule(sdk, 'startScan');
    await comesNear(address);
    if (!connected.get()) await connect({ sdk, name, address, usuario });
    connection.stopScan();
  },

  /** Forgets the device, and rejects when it can't be parted from. */
  async disconnectDevice() {
    const present = connected.get();
    const forgotten = chosen;
    await storage.remove(PAIRED);
    if (present) await part(present);
    if (chosen === forgotten) chosen = undefined;
  },

  scannedDevices: scanned as Value<ScannedDeviceRecord[]>,
  connectedDeviceListener: connected as Value<PairedDeviceRecord | undefined>,
  deviceConnectStateListener: connectState as Value<DeviceConnectState>,
};
