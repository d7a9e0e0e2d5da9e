import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import type { Device as PhoneDevice } from '@/platform/device';

export const device: PhoneDevice = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  osVersion: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel ?? undefined,
  maker: Device.manufacturer ?? '',
  modelId: Device.modelId ?? Device.modelName ?? '',
  modelName: Device.modelName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
  emulator: !Device.isDevice,
  get locale() {
    return new Intl.NumberFormat().resolvedOptions().locale;
  },
};
