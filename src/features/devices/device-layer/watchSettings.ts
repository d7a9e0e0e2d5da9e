/*
 * Holds fixed values for watch settings and builds a table of error texts from two makers and one
 * list of messages. The numeric enums also map back from number to name, so `Object.values` of one
 * gives both.
 */
import { named } from './enums';

/** What the settings of a watch are made of, beside what the app's screens use. */

export enum GoalMode {
  passo = 0,
  corrida = 1,
  ciclismo = 2,
  escalada = 3,
  caminhada = 4,
}

export enum AutoParringEnum {
  AutoParringOn = 1,
  AutoParringOff = 0,
}

export enum TemperatureEnum {
  TemperatureCelsius = 0,
  TemperatureFahrenheit = 1,
}

/**
 * The numbers don't follow the course of charging: done is 1 and still charging is 2. Compare with
 * the members, not by greater or less.
 */
export enum PowerStatusEnum {
  not_charging = 0,
  charging_done = 1,
  charging = 2,
}

export enum UnitsEnum {
  UnitsMetric = 0,
  UnitsImperial = 1,
}

/**
 * Left is 0 and so falsy; test for the member, not for truth.
 */
export enum HandEnum {
  left = 0,
  right = 1,
}

/**
 * Runs clockwise from the top.
 */
export enum WatchfaceClockPosition {
  topCenter = 0,
  centerRight = 1,
  bottomCenter = 2,
  centerLeft = 3,
}

export enum WatchfaceSize {
  UNKNOWN = 0,
  SIZE_240_240_S = 1,
  SIZE_240_240_C = 2,
  SIZE_240_280_S = 3,
  SIZE_128_220_S = 4,
  SIZE_280_280_C = 5,
}

/** How the `L1` itself counts activities. */
export enum SportTypeL1 {
  /**
   * Counting starts at 1, so 0 stands for no activity in this list.
   */
  Walking = 1,
  OutdoorRun = 2,
  IndoorRunning = 3,
  Climbing = 4,
  CrossCountryRace = 5,
  HalfMarathon = 6,
  FullMarathon = 7,
  JumpRope = 8,
  Badminton = 9,
  Basketball = 10,
  Cycling = 11,
  Skating = 12,
  Fitness = 13,
  Yoga = 14,
  Tennis = 15,
  Pingpong = 16,
  Football = 17,
  Swimming = 18,
  Sex = 19,
  CycleInSide = 20,
  WalkInSide = 21,
  FreeTraining = 22,
  Baseball = 23,
  Stairs = 24,
  Volleyball = 25,
  OnFoot = 26,
  Cricket = 27,
  Shopping = 28,
  HulaHoop = 29,
  Dance = 30,
  Cardio = 31,
}

export const DaysOfWeekEnum = {
  Sabado: 'sab',
  Domingo: 'dom',
  Segunda: 'seg',
  Terca: 'ter',
  Quarta: 'qua',
  Quinta: 'qui',
  Sexta: 'sex',
} as const;

export const AppNotificationsEnum = named(
  'CALL',
  'SMS',
  'QQ',
  'WECHAT',
  'WHATSAPP',
  'MESSENGER',
  'TWITTER',
  'LINKEDIN',
  'INSTAGRAM',
  'FACEBOOK',
  'LINE',
  'VIBER',
  'SKYPE',
  'OUTLOOK',
  'OTHERS',
);

export const ClimateEnum = named('SUNNY', 'CLOUDY', 'RAINY', 'SNOW');

/** What may go wrong in the software of a watch's maker. */
const ERRORS = {
  ErrorScan: 'The scan could not start',
  ErrorConnect: 'The device could not be connected',
  ErrorDeviceNotFound: 'The device was not found',
  ErrorCancelConnection: 'The connection could not be ended',
  ErrorStopScan: 'The scan could not be stopped',
  ErrorMtkShellInit: 'The device shell could not start',
  ErrorDeviceUndefined: 'No device was given',
  ErrorGetParriedDevices: 'The paired devices could not be read',
  ErrorGetConnectedDevices: 'The connected devices could not be read',
  ErrorBluetoothOff: 'Bluetooth is off',
  ErrorUnauthorized: 'Bluetooth may not be used',
  ErrorGetCurrentDevice: 'The current device could not be read',
};

/**
 * Two makers times twelve errors makes 24 names, such as `KCTErrorScan`.
 */
type ErrorName = `${'KCT' | 'FunDo'}${keyof typeof ERRORS}`;

/**
 * Joins each maker to each error: `FunDoErrorBluetoothOff` gives 'FunDo: Bluetooth is off'. The
 * cast is needed because `Object.fromEntries` forgets the exact keys; it also means that a maker
 * added here must be added to `ErrorName` by hand.
 */
export const ErrorMessageEnum = Object.fromEntries(
  ['KCT', 'FunDo'].flatMap((maker) =>
    Object.entries(ERRORS).map(([name, text]) => [maker + name, `${maker}: ${text}`]),
  ),
) as Record<ErrorName, string>;
