import { instantOf, toDia } from '@/core/format';
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import {
  DeviceEnum,
  deviceSdk,
  isWatch,
  type SleepSlice,
  TimeFormatEnum,
  wornSince,
} from '../device-layer';
import { syncMultilaser, updateDispositivoLastSyncTime } from './services';
import type { Source } from './sync';

/** Since that day, the oldest first. From then on the watch counts all day long. */
export async function readHeartRates(since: Date) {
  const isM1 = deviceSdk.connection.connectedDevice?.sdk === DeviceEnum.M1;
  await deviceSdk.heart.setHeartRateMonitoring({
    startHour: 0,
    startMinute: 0,
    endHour: 23,
    endMinute: 59,
    interval: isM1 && device.os === 'ios' ? 10 : 1,
    isOpen: true,
  });
  const readings = (await deviceSdk.heart.getHeartRateHistory(since)) ?? [];
  return [...readings].sort((a, b) => a.timestamp - b.timestamp);
}

const NOON = 12;

/** A watch tells hours alone: those after noon belong to the evening before. */
const startOf = ({ startHour, startMinute }: SleepSlice, day: Date) =>
  new Date(day).setHours(startHour < NOON ? startHour : startHour - 24, startMinute, 0, 0);

/**
 * A watch gives one night at a time, without its day. The one before counts too: it was perhaps not
 * over yet.
 */
async function readNights(since: Date, now: Date, worn: number) {
  const nights: object[] = [];
  const night = new Date(since);
  night.setDate(night.getDate() - 1);
  for (; toDia(night) <= toDia(now); night.setDate(night.getDate() + 1)) {
    const record = await deviceSdk.sleep.getSleepHistory(new Date(night));
    const slices = record?.sliceArray ?? [];
    const isWearers = slices.every((slice) => startOf(slice, night) > worn);
    if (slices.length && isWearers) nights.push({ ...record, data: toDia(night) });
  }
  return nights;
}

/** Without its day, a count that is sent again would be added to the one before. */
async function readSteps(worn: number) {
  const data = toDia(clock.date());
  if (instantOf(data).getTime() < worn) return [];
  const today = await deviceSdk.steps.getMotionRealTimeSportData();
  // At midnight it begins anew.
  return today && data === toDia(clock.date()) ? [{ ...today, data }] : [];
}

export const fromWatch: Source = {
  fonte: 'MULTILASER',
  hasDates: false,
  async isOwn() {
    const paired = await deviceSdk.connection.getDevicePaired();
    return paired !== undefined && paired.usuario === getState().beneficiario.usuario?.id;
  },
  link: () => deviceSdk.connection.connectedDevice,
  async open() {
    const { connectedDevice } = deviceSdk.connection;
    if (!connectedDevice || !isWatch(connectedDevice.sdk)) return undefined;
    // Before that it has measured somebody else.
    const worn = await wornSince(connectedDevice);
    await deviceSdk.time.setTime({ mode: TimeFormatEnum.TimeFormat24Hour });
    return [
      {
        type: 'frequencia-cardiaca',
        read: async (since) =>
          (await readHeartRates(since)).filter(({ timestamp }) => timestamp > worn),
      },
      { type: 'sono', read: (since, now) => readNights(since, now, worn), portion: 1 },
      { type: 'passos', read: () => readSteps(worn) },
    ];
  },
  send: syncMultilaser,
  mark: updateDispositivoLastSyncTime,
  fault: 'Erro na sincronização de dados de dispositivos',
};
