import { connectStore } from '@/core/store';
import { phone } from '@/platform/phone';
import { storage } from '@/platform/storage';
import { deviceSdk, SportType, TimeFormatEnum } from '.';

const WATCH = { sdk: 'MOYOUNG', name: 'Boston', address: '01' } as const;
const { heart, sleep, sport, steps, time } = deviceSdk;

connectStore({ getState: () => ({ beneficiario: {} }) } as never);

const connect = () => {
  phone.devices.appear(WATCH);
  return deviceSdk.connection.connectDevice(WATCH);
};
const sent = (operation: string) => phone.calls(`deviceModules.${operation}`)[0]?.args.slice(1);

beforeEach(() => phone.reset());

test('without any device so far, a question fails in its own words', async () => {
  await expect(heart.getHeartRateHistory()).rejects.toMatchObject({
    code: 'unavailable',
    message: 'Erro ao buscar o histórico de batimentos',
  });
  await expect(deviceSdk.user.setUserInfo({})).rejects.toThrow('Native module not set');
});

test('questions wait for each other, five seconds each; others overtake them', async () => {
  await connect();
  phone.clock.pause();
  phone.hang('deviceModules.getSleepHistory');
  const asleep = sleep.getSleepHistory();
  const moved = steps.getMotionRealTimeSportData();
  const trained = sport.getSportHistory();
  expect(await trained).toHaveLength(1);
  expect(phone.calls('deviceModules.getMotionRealTimeSportData')).toEqual([]);

  phone.clock.advance(5000);
  await expect(asleep).rejects.toThrow('Promise timed out');
  expect(await moved).toMatchObject({ walkSteps: 4321 });
  phone.release('deviceModules.getSleepHistory', 'too late');
  phone.fail('deviceModules.getSleepHistory', 'failed', 'GATT 133', 1);
  await expect(sleep.getSleepHistory()).rejects.toThrow('Erro ao sincronizar o histórico de sono');
  expect(await sleep.getSleepHistory()).toHaveProperty('sliceArray');
});

test('devices are told what they understand', async () => {
  await connect();
  phone.clock.set('2024-01-31T13:05:09');
  const now = { year: 2024, month: 0, day: 31, hour: 13, minute: 5, second: 9 };
  await time.setTime();
  expect(sent('setTime')).toEqual([{ mode: TimeFormatEnum.TimeFormat24Hour, date: now }]);
  await heart.getHeartRateHistory(new Date('2024-01-21T00:00:00'));
  expect(sent('getHeartRateHistory')).toMatchObject([{ month: 0, day: 21, hour: 0 }]);
  await sport.startSport();
  expect(sent('startSport')).toEqual([]);
  await deviceSdk.watchface.changeWatchface('file:///tmp/face.bin', {});
  expect(sent('changeWatchface')).toEqual(['/tmp/face.bin', {}]);
  await deviceSdk.temperature.setClimate({
    currentTemperature: 25.9,
    lowTemperature: -3.7,
    highTemperature: 30,
  });
  expect(sent('setClimate')).toMatchObject([{ currentTemperature: 25, lowTemperature: -3 }]);

  const settings = { language: 256, screenTime: -1 };
  await expect(deviceSdk.device.setSysInfo(settings)).rejects.toThrow('Idioma inválido');
  expect(sent('setSysInfo')).toBeUndefined();
  expect(await deviceSdk.firmware.checkFirmwareVersion()).toBe('1.0.2');
});

test.each([
  [true, true],
  [undefined, false],
  [0, false],
])('a pressure monitor that answers %s to its user has said %s', async (answer, taken) => {
  phone.answer('deviceModules.setUserId', answer);
  expect(await deviceSdk.bloodPressure.setUserId(2)).toBe(taken);
  expect(phone.calls('deviceModules.setUserId')[0]?.args).toEqual(['HC205', 2]);
});

test('only a paired watch is known by what it can do', async () => {
  const { getFeatures } = deviceSdk.features;
  await expect(getFeatures()).rejects.toThrow('Erro ao identificar a device');
  await storage.set('device', JSON.stringify({ sdk: 'HC900', address: '02' }));
  await expect(getFeatures()).rejects.toThrow('Erro ao identificar a device');
  await storage.set('device', JSON.stringify(WATCH));
  expect(await getFeatures()).toMatchObject({ customWatchface: true, unmanaged_activity: true });
  expect(SportType[50]).toBe('Volleyball');
});
