import { phone, settings } from '@/platform/phone';

export interface Device {
  readonly os: 'android' | 'ios';
  readonly osVersion: string;
  /** Android only. */
  readonly apiLevel?: number;
  readonly maker: string;
  readonly modelId: string;
  readonly modelName: string;
  readonly appVersion: string;
  readonly build: string;
  readonly emulator: boolean;
  /** Whose way of writing numbers it is set to: "pt-BR". */
  readonly locale: string;
}

const MODELS = {
  android: { osVersion: '15', maker: 'Google', modelId: 'Pixel 8', modelName: 'Pixel 8' },
  ios: { osVersion: '18.5', maker: 'Apple', modelId: 'iPhone15,4', modelName: 'iPhone 15' },
};

/** Read anew each time, so that tests can change the phone. */
export const device: Device = {
  get os() {
    return phone.os;
  },
  get osVersion() {
    return settings().osVersion ?? MODELS[phone.os].osVersion;
  },
  get apiLevel() {
    return phone.os === 'android' ? (settings().apiLevel ?? 35) : undefined;
  },
  get maker() {
    return settings().maker ?? MODELS[phone.os].maker;
  },
  get modelId() {
    return settings().modelId ?? MODELS[phone.os].modelId;
  },
  get modelName() {
    return settings().model ?? MODELS[phone.os].modelName;
  },
  get appVersion() {
    return settings().version;
  },
  get build() {
    return settings().build;
  },
  get emulator() {
    return settings().emulator;
  },
  get locale() {
    return settings().locale;
  },
};
