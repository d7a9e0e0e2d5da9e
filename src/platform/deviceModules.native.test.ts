import { DeviceEventEmitter, NativeModules } from 'react-native';
import { deviceModules } from './deviceModules.native';

afterEach(() => {
  delete NativeModules.HC900;
  delete NativeModules.L1;
});

test('an event is heard once, though every module must be woken for it', () => {
  const scale = { addListener: jest.fn(), removeListeners: jest.fn() };
  Object.assign(NativeModules, { HC900: scale, L1: { ...scale } });
  const heard = jest.fn();
  const end = deviceModules.onEvent('REALTIME_WEIGHT_BALANCE', heard);
  DeviceEventEmitter.emit('REALTIME_WEIGHT_BALANCE', { weight_kg: 80 });
  expect(heard.mock.calls).toEqual([[{ weight_kg: 80 }]]);
  expect(scale.addListener.mock.calls).toEqual(Array(2).fill(['REALTIME_WEIGHT_BALANCE']));

  end();
  end();
  DeviceEventEmitter.emit('REALTIME_WEIGHT_BALANCE', { weight_kg: 81 });
  expect(heard).toHaveBeenCalledTimes(1);
  expect(scale.removeListeners).toHaveBeenCalledTimes(2);
});

test('a phone without the maker’s module says so', async () => {
  const startScan = jest.fn(async () => null);
  NativeModules.HC900 = { startScan };
  expect(deviceModules.has('L1')).toBe(false);
  await expect(deviceModules.call('L1', 'startScan')).rejects.toMatchObject({
    code: 'unavailable',
  });
  expect(await deviceModules.call('HC900', 'startScan')).toBeUndefined();
});
