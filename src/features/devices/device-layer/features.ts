/*
 * Turns each operation of the device modules into a typed function, grouped by subject. A call
 * goes from `queued`, which holds it until its turn and limits its time, through `asked`, which
 * swaps the error text, to `plainly`, which reads the current module and calls it. The module is
 * looked up when the call runs, not when the table is built, so a queued call goes to whichever
 * device is in use by then. Entries without `queued` start at once and have no time limit from
 * here. Events take a path of their own, through `heard`.
 */
import type { Maybe } from '@/core/maybe';
import { deviceModules } from '@/platform/deviceModules';
import { PhoneError } from '@/platform/phoneError';
import { connection } from './connection';
import { formatVersion, parseJsDateToSDKDate } from './conversions';
import { type EventsEnum, TimeFormatEnum } from './enums';
import { nativeModuleHandler, queued } from './modules';
import type {
  BloodPressureReading,
  DeviceFeatureFlags,
  GlucoseReading,
  HeartRateMonitoringSettings,
  HeartRateReading,
  MotionRealtimeData,
  RealtimeHeart,
  SleepHistoryRecord,
  SportHistoryRecord,
  TimeSettings,
  WeightBalanceReading,
  WeightBalanceUserInfo,
} from './records';

/** Fails in words of ours: the maker's own say nothing to anybody here. */
async function failingWith<T>(failure: string, ask: () => Promise<T>) {
  try {
    // The `await` matters: without it a rejected promise would leave the function before `catch`
    // could see it, and the caller would get the module's own text.
    return await ask();
  } catch (error) {
    // The code survives, so a caller can still tell `unavailable` from other failures; what is no
    // `PhoneError` becomes `failed`. The time limit of `queued` lies outside this function, so a
    // call that runs out of time there says 'Promise timed out' and not the text given here.
    throw new PhoneError(error instanceof PhoneError ? error.code : 'failed', failure);
  }
}

/** What the device in use is asked. `send` makes the module's arguments of the caller's. */
const plainly =
  <Args extends unknown[] = [], Answer = unknown>(
    operation: string,
    send: (...args: Args) => unknown[] = (...args) => args,
  ) =>
  async (...args: Args) =>
    (await deviceModules.call(
      nativeModuleHandler.getCurrentModule(),
      operation,
      ...send(...args),
    )) as Answer;

/**
 * `plainly` with a text for its failures. A missing current module gets that text too: `plainly`
 * is async, so the throw of `getCurrentModule` arrives as a rejection, with its code `unavailable`
 * kept. It does not queue by itself; that is for the entry in the table to add.
 */
function asked<Args extends unknown[] = [], Answer = unknown>(
  operation: string,
  failure: string,
  send?: (...args: Args) => unknown[],
) {
  // A `send` left out is passed on as `undefined`, which makes `plainly` use its default: the
  // caller's arguments go to the module unchanged, and `reboot` is sent with none.
  const ask = plainly<Args, Answer>(operation, send);
  return (...args: Args) => failingWith(failure, () => ask(...args));
}

/** What it has kept since that day; since today, unless one is given. */
const history = <Answer = unknown>(operation: string, failure: string) =>
  asked<[since?: Date], Maybe<Answer>>(operation, failure, (since) => [
    parseJsDateToSDKDate(since),
  ]);

/**
 * Takes the event first and the listener later, so the table holds functions that only need a
 * listener. It names no module and needs no device in use, so a screen may listen before one is
 * set. `Payload` is only what the compiler is told; nothing checks what arrives.
 */
const heard =
  <Payload = unknown>(event: keyof typeof EventsEnum) =>
  (listener: (payload: Payload) => void) =>
    deviceModules.onEvent(event, listener);

/**
 * Both ends count: 0 and 255 pass, while -1, 256 and `NaN` do not.
 */
const isByte = (value: number) => value >= 0 && value <= 255;

/**
 * Both numbers have to pass `isByte` before they are sent; `setCheckedSysInfo` sees to that.
 */
interface SystemSettings {
  language: number;
  screenTime: number;
}

/**
 * Sends without looking at the values. The table offers `setCheckedSysInfo` instead, so that the
 * ranges are checked first.
 */
const setSysInfo = asked<[SystemSettings], void>(
  'setSysInfo',
  'Erro ao definir as configurações do device',
);

/**
 * Refuses before anything reaches the device. Being async, it rejects rather than throws, and as
 * it is queued as a whole, even a refusal waits for its turn. The checks stand outside `asked`, so
 * their own texts reach the caller.
 */
async function setCheckedSysInfo(settings: SystemSettings) {
  // Language is checked first: with 300 for both values, the caller hears only of the language.
  if (!isByte(settings.language)) throw new PhoneError('refused', 'Idioma inválido');
  if (!isByte(settings.screenTime)) throw new PhoneError('refused', 'Tempo de tela inválido');
  return setSysInfo(settings);
}

/**
 * Has no text of its own, so a failure reaches the caller of `checkFirmwareVersion` just as the
 * module call gave it.
 */
const checkVersion = plainly('checkFirmwareVersion');
/**
 * No text for failures here or in `updateFirmware`: the entries that use these two drop the
 * rejection, so nobody would read it.
 */
const setAlarms = plainly<[alarms: unknown]>('setAlarms');
const updateFirmware = plainly<[firmware: unknown]>('updateFirmware');

/**
 * Temperatures may have fractions; `setClimate` cuts them towards zero, so 21.9 is sent as 21 and
 * -3.7 as -3. The object is spread, so further fields on it are sent too.
 */
interface Climate {
  currentTemperature: number;
  lowTemperature: number;
  highTemperature: number;
}

/**
 * `setIndexClimate` picks these three by name and sends nothing else. Fractions are cut off as for
 * the temperatures: a pressure of 1013.25 goes out as 1013.
 */
interface ClimateIndex {
  UV: number;
  altitude: number;
  pressure: number;
}

/**
 * The common ground that the entries of `FLAGS` start from. A change here reaches each of them,
 * save where an entry overrides it.
 */
const WATCH: DeviceFeatureFlags = {
  gps: false,
  defaultWatchface: false,
  customWatchface: true,
  startSportOnDevice: true,
};

/**
 * By the `sdk` of the paired device. `undefined` in the type makes readers deal with devices that
 * have no entry, such as the `HC900`. `L1` overrides the two flags that are true in `WATCH`, which
 * leaves it with all four false; `MOYOUNG` keeps them and adds `unmanaged_activity`.
 */
const FLAGS: Record<string, DeviceFeatureFlags | undefined> = {
  M1: WATCH,
  L1: { ...WATCH, customWatchface: false, startSportOnDevice: false },
  MOYOUNG: { ...WATCH, unmanaged_activity: true },
};

/**
 * Goes by the pairing record and not by the current module, so it answers even when no module has
 * been set.
 */
async function flagsOfPaired() {
  const paired = await connection.getDevicePaired();
  // Falsy in three cases: no paired device, a record without an address, or an `sdk` without an
  // entry. The lookup uses `sdk` and leaves the record's `driver` aside.
  const flags = paired?.address && FLAGS[paired.sdk];
  // Needs no text, as `getFeatures` runs this within `failingWith`, which puts its own and keeps
  // the code.
  if (!flags) throw new PhoneError('unavailable');
  return flags;
}

/**
 * What devices can do, by subject. Histories, settings and other questions that a device mixes up
 * go through the one queue; `on…` tells of its events until the function that it returns is called.
 */
export const deviceFeatures = {
  steps: {
    getStepHistory: queued(history('getStepHistory', 'Erro ao buscar o histórico de passos')),
    getMotionRealTimeSportData: queued(
      asked<[], Maybe<MotionRealtimeData>>(
        'getMotionRealTimeSportData',
        'Erro ao buscar os dados de movimento em tempo real',
      ),
    ),
  },
  sleep: {
    getSleepHistory: queued(
      history<SleepHistoryRecord>('getSleepHistory', 'Erro ao sincronizar o histórico de sono'),
    ),
  },
  bloodOxygen: {
    getBloodOxygenHistory: queued(
      history('getBloodOxygenHistory', 'Erro ao buscar o histórico de oxigenação sanguínea'),
    ),
  },
  stress: {
    getStressHistory: queued(
      history('getPressureHistory', 'Erro ao buscar o histórico de pressão'),
    ),
  },
  temperature: {
    getTemperatureHistory: queued(
      history('getTemperatureHistory', 'Erro ao buscar o histórico de temperatura'),
    ),
    setClimate: queued(
      asked('setClimate', 'Erro ao setar clima', (climate: Climate) => [
        {
          ...climate,
          currentTemperature: Math.trunc(climate.currentTemperature),
          lowTemperature: Math.trunc(climate.lowTemperature),
          highTemperature: Math.trunc(climate.highTemperature),
        },
      ]),
    ),
    setIndexClimate: queued(
      asked(
        'setIndexClimate',
        'Erro ao setar indice do clima',
        ({ UV, altitude, pressure }: ClimateIndex) => [
          { UV: Math.trunc(UV), altitude: Math.trunc(altitude), pressure: Math.trunc(pressure) },
        ],
      ),
    ),
  },
  alarms: {
    setAlarms: queued(async (alarms: unknown) => {
      // The name means the constant above, not this entry. A rejection is dropped, also the one
      // for a missing module, so the caller sees it resolve either way. Running out of time still
      // rejects, because that limit is set around this function.
      await setAlarms(alarms).catch(() => undefined);
    }),
    getAlarms: queued(asked('getAlarms', 'Erro ao buscar os alarmes')),
  },
  displayGesture: {
    setDisplayGesture: queued(
      asked<[settings: unknown], void>(
        'setGesture',
        'Erro ao sincronizar a função de ativar display',
      ),
    ),
  },
  notifications: {
    setEnabledApps: queued(plainly<[apps: unknown], void>('setEnabledNotifications')),
  },
  power: {
    getPowerInfo: queued(
      asked('getPowerInfo', 'Erro ao buscar as informações de energia do device'),
    ),
  },
  time: {
    setTime: queued(
      asked<[settings?: TimeSettings], void>(
        'setTime',
        'Erro ao definir a hora do device',
        ({ mode = TimeFormatEnum.TimeFormat24Hour, date } = {}) => [
          { mode, date: parseJsDateToSDKDate(date) },
        ],
      ),
    ),
  },
  units: {
    setUnitsSystem: queued(
      asked<[units: unknown], void>('setUnitsSystem', 'Erro ao definir as configurações do device'),
    ),
  },
  device: {
    findDevice: queued(asked<[], void>('findDevice', 'Erro ao buscar o device')),
    isForegroundService: queued(asked('isForegroundService', 'Erro ao buscar o device')),
    isNotificationService: queued(asked('isNotificationService', 'Erro ao buscar o device')),
    isRNAndroidNotificationListener: queued(
      asked('isRNAndroidNotificationListener', 'Erro ao buscar o device'),
    ),
    getFirmwareInfos: queued(
      asked('getFirmwareInfos', 'Erro ao buscar as informações do firmware do device'),
    ),
    getSettings: queued(asked('getSettings', 'Erro ao buscar as informações de configuração')),
    rebootDevice: queued(asked<[], void>('reboot', 'Erro ao reiniciar o device')),
    resetDevice: queued(asked<[], void>('reset', 'Erro ao resetar o device')),
    setSysInfo: queued(setCheckedSysInfo),
  },
  firmware: {
    /** Only begins it: its events tell how it goes. */
    async updateFirmware(firmware: unknown) {
      // Called only for its throw: without a current module the caller is told `unavailable`. The
      // next line drops its errors, so this would otherwise go unnoticed.
      nativeModuleHandler.getCurrentModule();
      // Calls the constant above, not this method, so it does not recurse. It isn't awaited, and
      // the `catch` keeps a later failure from becoming an unhandled rejection.
      void updateFirmware(firmware).catch(() => undefined);
    },
    // Does not queue, so it neither waits for other questions nor gives up after a set time.
    async checkFirmwareVersion() {
      const version = await checkVersion();
      // Only text can be formatted; any other answer is handed on as it came.
      return typeof version === 'string' ? formatVersion(version) : version;
    },
    onFirmwareUpdateProgress: heard('ON_FIRMWARE_UPDATE_PROGRESS'),
    onFirmwareUpdateSuccess: heard('ON_FIRMWARE_UPDATE_SUCCESS'),
    onFirmwareUpdateError: heard('ON_FIRMWARE_UPDATE_ERROR'),
  },
  notDisturb: {
    setDisturbMode: queued(
      asked<[mode: unknown], void>('setDisturbMode', 'Erro ao sincronizar o modo não perturbe'),
    ),
  },
  user: {
    setUserInfo: queued(plainly<[user: unknown], void>('setUserInfo')),
  },
  sedentary: {
    setSedentaryRemindMonitoring: queued(
      asked<[settings: unknown]>(
        'setSedentaryRemindMonitoring',
        'Erro ao definir o monitoramento de sedentarismo',
      ),
    ),
  },
  drink: {
    setDrinkRemindMonitoring: queued(
      asked<[settings: unknown]>(
        'setDrinkRemindMonitoring',
        'Erro ao definir o monitoramento de consumo de água',
      ),
    ),
  },
  heart: {
    setHeartRateMonitoring: asked<[settings: HeartRateMonitoringSettings], void>(
      'setHeartRateMonitoring',
      'Erro ao sincronizar o monitoramento cardíaco',
    ),
    getHeartRateHistory: queued(
      history<HeartRateReading[]>(
        'getHeartRateHistory',
        'Erro ao buscar o histórico de batimentos',
      ),
    ),
    onRealtimeHeart: heard<RealtimeHeart>('REALTIME_HEART'),
  },
  sport: {
    startSport: asked<[sport?: unknown], void>(
      'startSport',
      'Erro ao iniciar a prática de esporte',
    ),
    endSport: asked<[], void>('endSport', 'Erro ao encerrar a prática de esporte'),
    resumeSport: asked<[], void>('resumeSport', 'Erro ao retomar a prática de esporte'),
    stopSport: asked<[], void>('stopSport', 'Erro ao encerrar a prática de esporte'),
    getSportHistory: history<SportHistoryRecord[]>(
      'getSportHistory',
      'Erro ao encerrar a prática de esporte',
    ),
    sendSportData: asked<[data: unknown], void>(
      'sendSportData',
      'Erro ao enviar dados da prática de esporte',
    ),
    sendSportGoal: asked<[goal: unknown], void>(
      'sendSportGoal',
      'Erro ao enviar dados de objetivo prática de esporte',
    ),
    onResumeSport: heard('RESUME_SPORT'),
    onStopSport: heard('STOP_SPORT'),
    onEndSport: heard('END_SPORT'),
  },
  motion: {
    getMotionHistory: queued(
      history('getMotionHistory', 'Erro ao buscar o histórico de movimento'),
    ),
    onMotionFeedback: heard('MOTION_FEEDBACK'),
  },
  watchface: {
    changeWatchface: queued(
      asked<[path: string, options: unknown], void>(
        'changeWatchface',
        'Erro ao trocar o watchface',
        (path, options) => [path.replace('file://', ''), options],
      ),
    ),
    onWatchfaceUploadProgress: heard('ON_WATCHFACE_UPLOAD_PROGRESS'),
  },
  camera: {
    setSwitchCamera: queued(
      asked('setSwitchCamera', 'Erro ao atualizar o estado da camera', (isOn = false) => [isOn]),
    ),
    onTakePicture: heard('CAMERA_TAKE_PICTURE'),
    onCameraOpen: heard('CAMERA_OPEN'),
    onCameraSleep: heard('CAMERA_SLEEP'),
  },
  features: {
    /** What the paired watch can do, also while it is away. */
    getFeatures: queued(() => failingWith('Erro ao identificar a device', flagsOfPaired)),
  },
  weightBalance: {
    setUserInfoWeightBalance: asked<[user: WeightBalanceUserInfo], void>(
      'setUserInfoWeightBalance',
      'Erro ao sincronizar',
    ),
    getUserInfoWeightBalance: queued(
      asked('getUserInfoWeightBalance', 'Erro ao pegar dados de usuário'),
    ),
    getLastRegisterWeightBalance: queued(
      asked('getLastRegisterWeightBalance', 'Erro ao pegar ultimo registro'),
    ),
    getIMC: queued(asked('getIMC', 'Erro ao pegar o IMC')),
    onRealtimeWeightBalance: heard<WeightBalanceReading>('REALTIME_WEIGHT_BALANCE'),
  },
  bloodPressure: {
    /** Which of the monitor's two users is measured. It is asked before it is connected. */
    setUserId: (user: number) =>
      failingWith('Erro ao sincronizar', async () =>
        Boolean(await deviceModules.call('HC205', 'setUserId', user)),
      ),
    onRealtimeBloodPressure: heard<BloodPressureReading>('BLOOD_PRESSURE_DATA'),
  },
  bloodGlucose: {
    onRealtimeBloodGlucose: heard<GlucoseReading>('ON_MEASURE_GLUCOSE'),
  },
};
