import type { DeviceSdk } from '@/platform/deviceModules';
import type {
  GenderEnum,
  PeopleTypeWeightBalanceEnum,
  SleepStatusEnum,
  SportType,
  TimeFormatEnum,
} from './enums';

export interface ScannedDeviceRecord {
  sdk: DeviceSdk;
  /** By which the device advertises itself. */
  name: string;
  /** By which it is connected, and known again. */
  address: string;
}

export interface PairedDeviceRecord extends ScannedDeviceRecord {
  mac?: string;
  /** The `usuario.id` of the member who connected it: the readings are theirs. */
  usuario?: number;
  /** The module that really drives it, where that is not its own. */
  driver?: DeviceSdk;
}

/** A change of whether a device is connected; the first one has no former state. */
export interface DeviceConnectState {
  prevState?: boolean;
  currentState: boolean;
}

/** In the phone's own time; months count from 0. */
export interface SDKDate {
  year: number;
  month: number;
  day: number;
  hour: number;
  minute: number;
  second: number;
}

export interface HeartRateMonitoringSettings {
  startHour: number;
  endHour: number;
  startMinute: number;
  endMinute: number;
  interval: number;
  isOpen: boolean;
}

export interface HeartRateReading {
  heartRate: number;
  timestamp: number;
}

export type RealtimeHeart = number | { heartRate: number };

export interface SleepSlice {
  status: SleepStatusEnum;
  startHour: number;
  startMinute: number;
  endHour: number;
  endMinute: number;
}

export interface SleepHistoryRecord {
  sliceArray?: SleepSlice[];
}

export interface MotionRealtimeData {
  runSteps?: number;
  walkSteps?: number;
  kcal?: number;
}

export interface SportHistoryRecord {
  startDate: number;
  durationInSeconds: number;
  type: SportType;
  steps?: number;
  calories?: number;
  distanceInMeters?: number;
}

export interface TimeSettings {
  mode?: TimeFormatEnum;
  /** Now, unless given. */
  date?: Date;
}

export interface WeightBalanceUserInfo {
  age: number;
  gender: GenderEnum;
  /** In centimetres. */
  height: number;
  peopleType: PeopleTypeWeightBalanceEnum;
}

export interface WeightBalanceReading {
  weight_kg?: number;
  /** The scale has settled: this is the weight. */
  isStabilized?: boolean;
  bmi?: number;
  bmr?: number;
  bodyFatPercent?: number;
  visceralFat?: number;
  subcutaneousFatPercent?: number;
  moisturePercent?: number;
  physicalAge?: number;
  proteinPercent?: number;
  boneMass?: number;
  musclePercent?: number;
  smPercent?: number;
}

export interface BloodPressureReading {
  systolic: number;
  diastolic: number;
  meanArterialPressure?: number;
  pulseRate?: number;
  deviceSelectedUnit?: string;
  timestamp: number;
}

/** In mmol/L, as the meter sends it. */
export interface GlucoseReading {
  glucose: number;
}

/** What a kind of watch can do. */
export interface DeviceFeatureFlags {
  gps: boolean;
  defaultWatchface: boolean;
  customWatchface: boolean;
  startSportOnDevice: boolean;
  unmanaged_activity?: boolean;
}
