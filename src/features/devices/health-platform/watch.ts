import { toDia } from '@/core/format';
import { getState } from '@/core/store';
import { device } from '@/platform/device';
import { DeviceEnum, deviceSdk, isWatch, TimeFormatEnum } from '../device-layer';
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

/**
 * A watch gives one night at a time, without its day. The one before counts too: it was perhaps not
 * over yet.
 */
async function readNights(since: Date, now: Date) {
  const nights: object[] = [];
  const night = new Date(since);
  night.setDate(night.getDate() - 1);
  for (; toDia(night) <= toDia(now); night.setDate(night.getDate() + 1)) {
    const record = await deviceSdk.sleep.getSleepHistory(new Date(night));
    if (record?.sliceArray?.length) nights.push({ ...record, data: toDia(night) });
  }
  return nights;
}

/** Without its day, a count that is sent again would be added to the one before. */
async function readSteps(_since: Date, now: Date) {
  const today = await deviceSdk.steps.getMotionRealTimeSportData();
  return today ? [{ ...today, data: toDia(now) }] : [];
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
    await deviceSdk.time.setTime({ mode: TimeFormatEnum.TimeFormat24Hour });
    return [
      { type: 'frequencia-cardiaca', read: readHeartRates },
      { type: 'sono', read: readNights, portion: 1 },
      { type: 'passos', read: readSteps },
    ];
  },
  send: syncMultilaser,
  mark: updateDispositivoLastSyncTime,
  fault: 'Erro na sincronização de dados de dispositivos',
};
