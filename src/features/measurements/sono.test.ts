import { sonoDe } from './sono';

/** "23:00-06:30 430": a night by its hours, and how many minutes of it were slept. */
function registroOf(text: string, id: number) {
  const [span = '', minutes] = text.split(' ');
  const [dataInicio, dataFim] = span
    .split('-')
    .map((hour) => `2026-05-${hour > '18:00' ? '05' : '06'}T${hour}:00`);
  const camposAtributo = span === 'unknown' ? undefined : { dataInicio, dataFim };
  return { id, atributo: 'sono' as const, valor: Number(minutes), camposAtributo };
}

it.each([
  ['a night that three tell of', 450, ['23:00-06:30 450', '23:05-06:30 445', '22:30-07:00 430']],
  ['a night and its naps', 495, ['06:30-07:00 30', '23:00-06:30 450', '14:00-14:15 15']],
  ['what has no hours', 480, ['unknown 120', 'unknown 360']],
  [
    'a broken night beside a whole one',
    510,
    ['23:00-03:00 240', '04:00-07:00 180', '22:30-07:00 510'],
  ],
  [
    'a broken night beside a part of it',
    420,
    ['23:00-03:00 240', '02:30-04:30 120', '04:00-07:00 180'],
  ],
])('counts %s once', (_, minutes, nights) => {
  const registros = nights.map(registroOf);
  expect(sonoDe(registros)).toBe(minutes);
  expect(sonoDe(registros.reverse())).toBe(minutes);
});
