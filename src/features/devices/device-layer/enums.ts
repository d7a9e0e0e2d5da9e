/** Their numbers and texts are what the makers' modules take and give, used by the app or not. */

/** Texts that are their own names. */
export const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Each in Name]: Each };

export const DeviceEnum = named('M1', 'L1', 'MOYOUNG', 'HC900', 'HC205', 'HC488');

export const EventsEnum = named(
  'SCANNED_DEVICES',
  'CONNECTED_DEVICE',
  'DISCONNECTED_DEVICE',
  'REALTIME_HEART',
  'BLOOD_PRESSURE_DATA',
  'REALTIME_WEIGHT_BALANCE',
  'ON_MEASURE_GLUCOSE',
  'MOTION_FEEDBACK',
  'RESUME_SPORT',
  'STOP_SPORT',
  'END_SPORT',
  'ON_WATCHFACE_UPLOAD_PROGRESS',
  'ON_FIRMWARE_UPDATE_PROGRESS',
  'ON_FIRMWARE_UPDATE_SUCCESS',
  'ON_FIRMWARE_UPDATE_ERROR',
  'CAMERA_TAKE_PICTURE',
  'CAMERA_OPEN',
  'CAMERA_SLEEP',
  'ERROR',
  'HISTORY_SPORT',
  'REALTIME_STEP',
  'HISTORY_RUN',
  'FIND_MOBILE',
  'RESPONSE_ALARM',
  'BACK_MUSIC',
  'RESUME_PAUSE_MUSIC',
  'NEXT_MUSIC',
  'PERSON_INFO',
  'SET_INFORMATION_PERSON_RESPONSE',
  'HISTORY_HEALTH',
  'CONFIGS_UNITS_RESPONSE',
);

export enum GenderEnum {
  masculino = 0,
  feminino = 1,
}

export enum PeopleTypeWeightBalanceEnum {
  NORMAL = 0,
  SPORTSMAN = 1,
}

export enum SleepStatusEnum {
  awake = 0,
  light_sleep = 1,
  deep_sleep = 2,
  rem_sleep = 3,
}

export enum TimeFormatEnum {
  TimeFormat12Hour = 1,
  TimeFormat24Hour = 0,
}

/** An activity has the same number on every watch but the `L1`, which is read by this list too. */
export enum SportType {
  Walking = 1,
  Running = 2,
  RunInside = 3,
  Climbing = 4,
  CrossRun = 5,
  HalfHorse = 6,
  Marathon = 7,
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
  Volleyball = 50,
  Baseball = 51,
  FreeTraining = 22,
  Treadmill = 23,
  Paddle = 24,
  OvalInstrument = 25,
  Stairs = 26,
  Other = 27,
  Golf = 28,
}
