import { clock } from '@/platform/clock';
import { PhoneError } from '@/platform/phoneError';

/** The makers' modules: three kinds of watch, a scale, a pressure monitor and a glucometer. */
export type DeviceSdk = 'L1' | 'M1' | 'MOYOUNG' | 'HC900' | 'HC205' | 'HC488';

interface PlayedDevice {
  sdk: DeviceSdk;
  name: string;
  address: string;
  mac?: string;
  /** What it answers to an operation, such as `getSleepHistory`; functions get the arguments. */
  answers?: Record<string, unknown>;
}

/** Months count from 0. */
interface Day {
  year: number;
  month: number;
  day: number;
}

const HOUR = 3_600_000;
const WATCHES: DeviceSdk[] = ['L1', 'M1', 'MOYOUNG'];

const startOf = ({ year, month, day }: Day) => new Date(year, month, day).getTime();

/** Every other hour from the beginning of that day until now. */
function heartRates(day: Day) {
  const start = startOf(day);
  const count = Math.max(0, Math.ceil((clock.now() - start) / (2 * HOUR)));
  return Array.from({ length: count }, (_, index) => ({
    heartRate: 62 + ((index * 7) % 30),
    timestamp: start + index * 2 * HOUR,
  }));
}

const slice = (
  status: number,
  [startHour, startMinute]: number[],
  [endHour, endMinute]: number[],
) => ({ status, startHour, startMinute, endHour, endMinute });

const WATCH_ANSWERS: Record<string, unknown> = {
  checkFirmwareVersion: 'v1.0.2',
  getHeartRateHistory: heartRates,
  getMotionRealTimeSportData: { runSteps: 0, walkSteps: 4321, kcal: 180.4 },
  getSleepHistory: {
    sliceArray: [
      slice(1, [23, 10], [0, 40]),
      slice(2, [0, 40], [3, 0]),
      slice(3, [3, 0], [4, 20]),
      slice(0, [4, 20], [4, 30]),
      slice(1, [4, 30], [6, 50]),
    ],
  },
  getSportHistory: (day: Day) => [
    {
      startDate: startOf(day) - 6 * HOUR,
      durationInSeconds: 1830,
      type: 2,
      steps: 4100,
      calories: 250.4,
      distanceInMeters: 3250,
    },
  ],
};

/** The health devices near the simulated phone, and what its modules do with them. */
export function createPlayedDevices(
  raise: (event: string, payload: unknown) => void,
  isBluetoothOn: () => boolean,
) {
  let near: PlayedDevice[] = [];
  let connected: PlayedDevice[] = [];
  let scanning: DeviceSdk[] = [];

  function tellOfNear(sdk: DeviceSdk) {
    const found = near.filter((device) => device.sdk === sdk);
    if (!scanning.includes(sdk) || !found.length || !isBluetoothOn()) return;
    raise(
      'SCANNED_DEVICES',
      found.map(({ name, address }) => ({ sdk, name, address })),
    );
  }

  function drop(gone: PlayedDevice[]) {
    connected = connected.filter((device) => !gone.includes(device));
    for (const { sdk, address } of gone) raise('DISCONNECTED_DEVICE', { sdk, address });
  }

  const controls = {
    /** Comes near: a scan finds it, also one that runs already. */
    appear(device: PlayedDevice) {
      near = [...near.filter(({ address }) => address !== device.address), device];
      tellOfNear(device.sdk);
    },
    /** Connects by itself, as a watch does that was connected before. */
    connect(address: string) {
      const device = near.find((each) => each.address === address);
      if (!device || !isBluetoothOn()) throw new PhoneError('failed', 'No such device is near');
      const { sdk, name, mac = address } = device;
      connected = [...connected.filter((each) => each.sdk !== sdk), device];
      raise('CONNECTED_DEVICE', { sdk, name, address, mac });
    },
    /** A reading, or any other event of the modules. */
    send: raise,
    /** What is connected is no longer, but can be found again. */
    drop: () => drop(connected),
  };

  const OPERATIONS: Record<string, (sdk: DeviceSdk, argument: unknown) => unknown> = {
    startScan(sdk) {
      scanning = [...scanning, sdk];
      tellOfNear(sdk);
    },
    stopScan(sdk) {
      scanning = scanning.filter((other) => other !== sdk);
    },
    getPairedDevices: (sdk) =>
      connected
        .filter((device) => device.sdk === sdk)
        .map(({ name, address }) => ({ sdk, name, address })),
    connectDevice: (_sdk, address) => controls.connect(String(address)),
    cancelDeviceConnection: (sdk) => drop(connected.filter((device) => device.sdk === sdk)),
    setUserId: () => true,
  };

  function answer(sdk: DeviceSdk, operation: string, args: unknown[]): unknown {
    const run = OPERATIONS[operation];
    if (run) return run(sdk, args[0]);
    const device = connected.at(-1);
    if (!device && operation in WATCH_ANSWERS) throw new PhoneError('failed', 'Nothing connected');
    const isWatch = device && WATCHES.includes(device.sdk);
    const known = { ...(isWatch && WATCH_ANSWERS), ...device?.answers }[operation];
    return typeof known === 'function' ? known(...args) : known;
  }

  function reset() {
    drop(connected);
    near = connected = scanning = [];
  }

  return { controls, answer, reset };
}
