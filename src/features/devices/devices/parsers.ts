/*
 * Turns raw readings into the numbers and texts that are shown. The two converters bring blood
 * sugar and pressure to one unit and return numbers; the parsers return text, or for workouts an
 * object of texts. They accept missing readings and answer with a fallback instead of throwing.
 * Durations and large numbers go through shared helpers, and the values of a scale through the
 * factory measured.
 */
import type { Maybe } from '@/core/maybe';
import {
  type BloodPressureReading,
  GenderEnum,
  type HeartRateReading,
  type MotionRealtimeData,
  PeopleTypeWeightBalanceEnum,
  type SleepHistoryRecord,
  type SleepSlice,
  SleepStatusEnum,
  type SportHistoryRecord,
  type WeightBalanceReading,
} from '../device-layer';

/** The readings of devices as the screens write them. */

const NO_DATA = 'Sem dados recentes';

/**
 * A reading of 5.5 mmol/L becomes about 99.1 mg/dL. The result isn't rounded here.
 */
const MG_DL_PER_MMOL_L = 18.018;

/** Meters tell the blood sugar in mmol/L; everything here is in mg/dL. */
export const glicoseEmMgDl = (mmolPerL: number) => mmolPerL * MG_DL_PER_MMOL_L;

/**
 * 16 kPa gives 120.01, which is rounded to 120 mmHg.
 */
const MMHG_PER_KPA = 7.50062;

/** Monitors can be set to kPa; everything here is in whole mmHg. */
export function pressaoEmMmHg(
  reading: BloodPressureReading,
): [systolic: number, diastolic: number] {
  // A missing unit, or one other than kPa in any casing, leaves the pressure as mmHg.
  const isKpa = reading.deviceSelectedUnit?.toLowerCase() === 'kpa';
  const inMmHg = (pressure: number) => Math.round(isKpa ? pressure * MMHG_PER_KPA : pressure);
  return [inMmHg(reading.systolic), inMmHg(reading.diastolic)];
}

/** "1h30min", without what is zero. */
function durationText(seconds: number) {
  // 5400 seconds give 1, 30 and 0, written "1h30min". Zero seconds give an empty text.
  const parts: [number, string][] = [
    [Math.floor(seconds / 3600), 'h'],
    [Math.floor((seconds % 3600) / 60), 'min'],
    [seconds % 60, 's'],
  ];
  return parts.map(([count, unit]) => (count > 0 ? count + unit : '')).join('');
}

/** A large number in thousands: "1.50K". */
const inThousands = (value: number) =>
  value < 1000 ? value.toFixed(2) : `${(value / 1000).toFixed(2)}K`;

/** One rate, or a history of which the first entry counts. */
export function parseHeartRateData(reading: Maybe<number | HeartRateReading[]>) {
  // An empty history gives undefined, and that is answered like a rate of 0: no data.
  const rate = Array.isArray(reading) ? reading[0]?.heartRate : reading;
  return rate ? `${rate} bpm` : NO_DATA;
}

export function parseStepsData(reading: Maybe<MotionRealtimeData>) {
  if (!reading) return NO_DATA;
  // The two counts aren't added up: walkSteps is read when runSteps is missing or 0.
  const steps = reading.runSteps || reading.walkSteps || 0;
  // Exactly 1000 is still written in full; 1001 becomes "1.00K".
  return `${steps > 1000 ? inThousands(steps) : steps} passos`;
}

export const parseCalorieData = (reading: Maybe<MotionRealtimeData>) =>
  reading?.kcal ? `${inThousands(reading.kcal)} kcal` : '0 kal';

const DAY = 24 * 60;

/** A slice that ends earlier in the day than it began goes over midnight. */
function minutesOf({ startHour, startMinute, endHour, endMinute }: SleepSlice) {
  // 23:10 to 0:40 gives 40 - 1390 = -1350, and a day of 1440 minutes more makes it 90. Equal times
  // count as 0 minutes, not as a whole day.
  const minutes = endHour * 60 + endMinute - (startHour * 60 + startMinute);
  return minutes < 0 ? minutes + DAY : minutes;
}

export function parseSleepData(reading: Maybe<SleepHistoryRecord>) {
  if (!reading?.sliceArray) return NO_DATA;
  // Every status but awake counts as sleep, so the kinds of sleep are summed together.
  const asleep = reading.sliceArray.filter(({ status }) => status !== SleepStatusEnum.awake);
  const minutes = asleep.reduce((total, slice) => total + minutesOf(slice), 0);
  return durationText(minutes * 60);
}

/** The first workout of a list. */
export function parseSportData(workouts: Maybe<SportHistoryRecord[]>) {
  const workout = workouts?.[0];
  // A missing list and an empty one both give undefined, so the caller has to handle that there is
  // no workout.
  if (!workout) return undefined;
  return {
    distance: `${((workout.distanceInMeters ?? 0) / 1000).toFixed(2)} km`,
    duration: durationText(workout.durationInSeconds),
    calories: `${inThousands(workout.calories ?? 0)} kcal`,
  };
}

/**
 * What is left has to be numeric, as measured calls toFixed on it.
 */
type Measure = Exclude<keyof WeightBalanceReading, 'isStabilized'>;

/**
 * Makes a parser for one field of the reading. A value of 0 is treated like a missing one and
 * gives nothing, which is "0" with the unit unless told otherwise: boneMass without a reading is
 * "0 kg".
 */
const measured =
  (measure: Measure, unit = '', nothing = `0${unit}`) =>
  (reading: Maybe<WeightBalanceReading>) => {
    const value = reading?.[measure];
    return value ? value.toFixed(2) + unit : nothing;
  };

export const parseWeightData = measured('weight_kg', ' kg', '0 Kg');
/**
 * Has no unit: 26.1 is written "26.10", and a missing value "0".
 */
export const parseIMCData = measured('bmi');
export const parseWaterWeightData = measured('moisturePercent', ' %');
export const parseBodyFat = measured('bodyFatPercent', ' %');
export const parseVisceralFat = measured('visceralFat');
export const parseSubcutaneousFat = measured('subcutaneousFatPercent', ' %');
export const parseProteins = measured('proteinPercent', ' %');
export const parseMuscleRate = measured('musclePercent', ' %');
export const parseBoneMass = measured('boneMass', ' kg');
export const parseSkeletonMass = measured('smPercent', ' %');

/**
 * Any other value, a missing one included, gives 'masculino'.
 */
export const parseGender = (gender: Maybe<number>) =>
  gender === GenderEnum.feminino ? 'feminino' : 'masculino';

/**
 * A missing type isn't NORMAL either, so it gives 'esportista'.
 */
export const parseMode = (peopleType: Maybe<number>) =>
  peopleType === PeopleTypeWeightBalanceEnum.NORMAL ? 'normal' : 'esportista';
