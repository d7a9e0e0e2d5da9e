/*
 * Checks the texts the parsers make of readings, mostly at their edges: zero, missing values and
 * the step into thousands. Two further cases cover sleep and workouts, and the last one the choice
 * of pictures in the catalogue.
 */
import { images } from '@/ui/images';
import { chooseImage } from './catalogue';
import * as parse from './parsers';

/**
 * Times are given as [hour, minute] pairs.
 */
const slice = (status: number, from: [number, number], to: [number, number]) => ({
  status,
  startHour: from[0],
  startMinute: from[1],
  endHour: to[0],
  endMinute: to[1],
});
/**
 * Has no calories on purpose of the type: they are optional, and a case adds them where it reads
 * them.
 */
const workout = { type: 2, startDate: 0, durationInSeconds: 90, distanceInMeters: 500 };

// Each parser runs while the table is built, so the test itself compares two texts. 1000 and 1001
// steps stand on either side of the limit for the short form.
it.each([
  [parse.parseHeartRateData(72), '72 bpm'],
  [parse.parseHeartRateData([{ heartRate: 80, timestamp: 0 }]), '80 bpm'],
  [parse.parseHeartRateData(0), 'Sem dados recentes'],
  [parse.parseHeartRateData([]), 'Sem dados recentes'],
  [parse.parseStepsData({ walkSteps: 1000 }), '1000 passos'],
  [parse.parseStepsData({ runSteps: 0, walkSteps: 1001 }), '1.00K passos'],
  [parse.parseStepsData({}), '0 passos'],
  [parse.parseStepsData(undefined), 'Sem dados recentes'],
  [parse.parseCalorieData({ kcal: 999.5 }), '999.50 kcal'],
  [parse.parseCalorieData({ kcal: 1500 }), '1.50K kcal'],
  [parse.parseCalorieData({ kcal: 0 }), '0 kal'],
  [parse.parseWeightData({ weight_kg: 72.456 }), '72.46 kg'],
  [parse.parseWeightData({}), '0 Kg'],
  [parse.parseBoneMass(undefined), '0 kg'],
  [parse.parseIMCData({ bmi: 26.1 }), '26.10'],
])('a reading is written as %s', (text, expected) => {
  expect(text).toBe(expected);
});

// 23:10 to 0:40 is 90 minutes, the 20 awake are left out, and 1:00 to 2:00 adds 60: 150 minutes in
// all. A night spent awake gives an empty text, unlike a record without slices.
it('a night goes over midnight, and who lies awake doesn’t sleep', () => {
  const night = [slice(1, [23, 10], [0, 40]), slice(0, [0, 40], [1, 0]), slice(2, [1, 0], [2, 0])];
  expect(parse.parseSleepData({ sliceArray: night })).toBe('2h30min');
  expect(parse.parseSleepData({ sliceArray: [slice(0, [1, 0], [2, 0])] })).toBe('');
  expect(parse.parseSleepData({})).toBe('Sem dados recentes');
});

it('of several workouts the first is told', () => {
  expect(parse.parseSportData([{ ...workout, calories: 250.4 }, workout])).toEqual({
    distance: '0.50 km',
    duration: '1min30s',
    calories: '250.40 kcal',
  });
  expect(parse.parseSportData([])).toBeUndefined();
});

// The name changes the picture for L1 here; with MOYOUNG the same name gives the Boston picture.
it('a watch is shown by its model', () => {
  expect(chooseImage('L1', 'SwToquio')).toEqual(images.toquio);
  expect(chooseImage('L1')).toEqual(images.l1);
  expect(chooseImage('MOYOUNG', 'SwToquio')).toEqual(images.boston);
});
