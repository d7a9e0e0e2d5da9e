/*
 * Checks the timeline feature in two ways. Conversions such as `formataValorPorAtributo`,
 * `getRecordsGroupByDate` and `toRegistro` are called directly, with the phone's clock set where
 * the current day matters. Queries and deletions run inside a rendered app, and what was sent is
 * then read from `backend.log`. Any query therefore comes after `renderApp`, and the log is
 * filtered by path or method before it is compared.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import {
  back,
  backend,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  waitFor,
} from '@/testing';
import { DeleteModal } from './components';
import { formatDateToReadableTitle, getRecordsGroupByDate } from './days';
import { hourValidation } from './hours';
import type { RegistroTimeline } from './records';
import { buscaTimeline, buscaTimelineInteira, TIMEZONE } from './services';
import { toRegistro } from './toRegistro';
import { useTimeline } from './useTimeline';
import {
  calculaPorcentagemIntervalo,
  defineTextoViaOrigem,
  formataValorPorAtributo,
  formatDurationToHoursMinutes,
  imcIsNormal,
  inWholeNumbers,
  tipoImcPorValor,
} from './values';

const TIMELINE = '/zelora/app/v3/timeline';

/**
 * All share id 1, which is enough where a single record is written and nothing looks it up.
 */
const record = (atributo: RegistroTimeline['atributo'], valor?: RegistroTimeline['valor']) => ({
  id: 1,
  atributo,
  valor,
});

// Each row holds a record, its text with the unit and its text without. A zero counts as not
// measured in pressure and circumference, so [120, 0] leaves a gap of two spaces before the unit,
// for only the ends are trimmed. Glucose reckoned from another unit, 5.7 * 18.018 = 102.7026, is
// cut to one decimal. A pressure that is no pair gives no text at all.
it.each<[RegistroTimeline, string, string]>([
  [record('pressao_arterial', [120, 80]), '120 / 80 mmHg', '120 / 80'],
  [record('pressao_arterial', [120, 0]), '120 /  mmHg', '120 /'],
  [inWholeNumbers(record('pressao_arterial', [119.98, 79.99])), '120 / 80 mmHg', '120 / 80'],
  [record('pressao_arterial', 120), '', ''],
  [record('altura', 180), '1,80 m', '1,80'],
  [record('altura'), 'm', ''],
  [record('glicemia', 98.5), '98,5 mg/dl', '98,5'],
  [record('glicemia', 5.7 * 18.018), '102,7 mg/dl', '102,7'],
  [record('circunferencia_quadril', 0), 'cm', ''],
  [record('peso', '72.34'), '72,3 kg', '72,3'],
  [record('peso', ''), '', ''],
  [record('frequencia_cardiaca', '72'), '72 bpm', '72 bpm'],
  [inWholeNumbers(record('frequencia_cardiaca', 71.99)), '72 bpm', '72 bpm'],
  [record('frequencia_cardiaca'), '- bpm', '- bpm'],
  [record('sono', 425), '7h 5min', '7h 5min'],
  [record('passos', '8000'), '8000', '8000'],
  [record('queda', 'tropeco'), 'tropeco', 'tropeco'],
])('writes the value of %j', (registro, withUnit, without) => {
  expect(formataValorPorAtributo(registro)).toBe(withUnit);
  // The pulse keeps its "bpm" even here, because its writer adds it itself and ignores the unit
  // passed in.
  expect(formataValorPorAtributo(registro, false)).toBe(without);
});

it('reads body-mass index, sleep and origin', () => {
  // 24.95 is refused here, yet the next check puts it in the class "Normal": this limit is 24.9,
  // that of the class 25.
  expect([18.4, 18.5, 24.9, 24.95].map(imcIsNormal)).toEqual([false, true, true, false]);
  // A class ends just below its limit, so 25 is already "Sobrepeso" and 40 the last class. Text is
  // read as a number; an empty text and null have none and get no class.
  expect([18.4, '24.95', 25, 34.9, 39, 40, '', null].map(tipoImcPorValor)).toEqual([
    ...['Baixo peso', 'Normal', 'Sobrepeso', 'Obesidade I', 'Obesidade II', 'Obesidade mórbida'],
    ...['', ''],
  ]);
  // Zero minutes read as no value, and hours run on past a day: 1500 minutes are 25h, not 1h.
  expect([0, 59, 60, 1500].map(formatDurationToHoursMinutes)).toEqual([
    ...['-', '0h 59min', '1h 0min', '25h 0min'],
  ]);

  // All stages begin at 02:00, so the end alone sets the length.
  const stage = (estagio: 'SONO_PROFUNDO' | 'SONO_LEVE' | 'ACORDADO' | 'NA_CAMA', end: string) => ({
    estagio,
    dataInicio: '2026-05-01T02:00:00',
    dataFim: `2026-05-01T${end}`,
  });
  // Deep sleep lasts 120 minutes and 59 seconds; the seconds are dropped, and 120 of 480 make 25%.
  // Light sleep must come to 300 minutes, or 62.5%, which holds only if the "Z" of its end is
  // ignored and both ends are read on the same clock. Time in bed has no share in the result.
  const intervalos = [
    stage('SONO_PROFUNDO', '04:00:59'),
    stage('SONO_LEVE', '07:00:00Z'),
    stage('ACORDADO', '03:00:00'),
    stage('NA_CAMA', '10:00:00'),
  ];
  expect(
    calculaPorcentagemIntervalo({ ...record('sono', 480), camposAtributo: { intervalos } }),
  ).toEqual({ sonoProfundo: 25, sonoLeve: 62.5, rem: 0, acordado: 12.5 });

  const plataformaExterna = { plataforma: 'APPLE_HEALTH' } as const;
  const from = (atributo: RegistroTimeline['atributo'], metadata: RegistroTimeline['metadata']) =>
    defineTextoViaOrigem({ ...record(atributo), metadata });
  // An empty `dispositivo` is enough to name the device, and it goes before the platform. Height
  // has no device of its own, so the platform's title is used, and without one nothing is said.
  expect(from('peso', { dispositivo: {}, plataformaExterna })).toBe('BALANÇA');
  expect(from('altura', { dispositivo: {}, plataformaExterna })).toBe('APPLE SAÚDE');
  expect(from('altura', { dispositivo: {} })).toBeUndefined();
});

it('reads one moment for all that shows a record, and a stay in hospital by its own day', () => {
  phone.clock.set(new Date('2026-05-02T10:00:00-03:00'));
  const at = (id: number, data: string, atributo: RegistroTimeline['atributo'] = 'queda') => ({
    id,
    atributo,
    data,
  });
  // Times without a zone are read as UTC: 02:30 on 2 May is 23:30 on 1 May in Brasília, hence
  // "Ontem". Records 3 and 4 fall on that same day and show no date again. Read as UTC, the stay
  // in hospital would slip to 30 April and open a day of its own. Record 6 has no date to show.
  const days = getRecordsGroupByDate([
    at(1, '2026-05-03T12:00:00'),
    at(2, '2026-05-02T02:30:00'),
    at(3, '2026-05-02T01:30:00.000Z'),
    at(4, '2026-05-01T00:00:00', 'internamento'),
    at(5, '2026-04-30T02:00:00'),
    { id: 6, atributo: 'queda' },
  ]).map(
    ({ id, date, showDate }) =>
      date && showDate && [id, formatDateToReadableTitle(date, '2026-05-02')],
  );
  expect(days).toEqual([
    [1, 'Amanhã'],
    [2, 'Ontem'],
    ...[undefined, undefined],
    [5, '29 abril 2026'],
    undefined,
  ]);
});

it('makes records of what was entered', () => {
  // In UTC it is already 2 May, so the weight entered without a day shows that the phone's own day
  // is taken.
  phone.clock.set(new Date('2026-05-01T23:30:00-03:00'));
  const dia = '2026-04-30';
  // Midnight is the text "0000", which still counts as an hour given; it becomes 03:00 UTC.
  expect(toRegistro('anotacoes', { dia, hour: '0000', valor: '007', descricao: '' })).toEqual({
    atributo: 'anotacoes',
    data: '2026-04-30T03:00:00.000Z',
    valor: '007',
    camposAtributo: { descricao: '' },
  });
  expect(toRegistro('peso', { valor: '72.3' })).toMatchObject({
    data: '2026-05-01T00:00:00',
    valor: 72.3,
  });
  const pressure = { valorMax: '120', valorMin: '80', situacao: 'em_repouso' };
  expect(toRegistro('pressao_arterial', pressure)).toMatchObject({
    valor: [120, 80],
    camposAtributo: { situacao: 'em_repouso' },
  });
  // Four digits are needed, with hours up to 23 and minutes up to 59.
  expect(['0000', '2359', '2400', '1260', '930', 'ab10'].map(hourValidation)).toEqual([
    ...[true, true, false, false, false, false],
  ]);
});

it('asks for records in the order that the back end expects, and for all pages', async () => {
  await renderApp(<Text>Medições</Text>, { as: 'marina' });
  await buscaTimeline({ atributo: 'todos', isMedicao: true, pageSize: 20 }, 0);
  // An end without a beginning is not sent, while an empty list of kinds still goes out as an
  // empty `atributos`.
  await buscaTimeline({ atributo: [], dataFim: '2026-05-01', pageSize: 10 }, 1);
  await buscaTimeline(
    {
      atributo: 'todos',
      situacao: 'jejum',
      timezone: TIMEZONE,
      dataInicio: '2026-05-01',
      pageSize: 1,
    },
    0,
  );
  const asked = backend.log.filter(({ path }) => path.includes(TIMELINE));
  // Entries are joined as they were sent, so a changed order of parameters fails too.
  expect(asked.map(({ query }) => Object.entries(query).join('&'))).toEqual([
    'page,0&pageSize,20&atributos,passos,glicemia,pressao_arterial,peso,altura,circunferencia_abdominal,circunferencia_quadril,frequencia_cardiaca,sono',
    'page,1&pageSize,10&atributos,',
    'page,0&pageSize,1&atributos,todos&situacao,jejum&timezone,America/Sao_Paulo&dataInicio,2026-05-01&dataFim,2026-05-01',
  ]);

  // 105 records at 50 a page fill three pages: the first is asked for alone, since only its answer
  // tells how many there are, and the other two go together.
  const weights = await buscaTimelineInteira({ atributo: 'peso', pageSize: 50 });
  expect(weights.ok && weights.data.length).toBe(105);
});

/**
 * Offers the first fall for deletion. Once that row is gone, `data[0]` is the next fall, so
 * `isAsking` has to turn false or the question would come up again for it.
 */
function Falls() {
  const { data, update } = useTimeline({ atributo: 'queda', pageSize: 10 });
  const [isAsking, setAsking] = useState(true);
  return (
    <>
      <Text>Quedas: {data?.length}</Text>
      <DeleteModal
        onClose={() => setAsking(false)}
        onDeleted={(gone) => update((rows) => rows.filter(({ id }) => id !== gone))}
        registro={isAsking ? data?.[0] : undefined}
      />
    </>
  );
}

const deletions = () => backend.log.filter(({ method }) => method === 'DELETE');

it.each([false, true])('deletes a record once, and asks anew (answer lost: %p)', async (isLost) => {
  await renderApp(<Falls />, { as: 'marina' });
  await screen.findByText('Excluir ocorrência');
  expect(screen.getByText(/^Queda, \d\d\/\d\d\/\d{4} às \d\d:\d\dh$/)).toBeTruthy();
  // Set after the list has loaded, so that the first load still gets its answer.
  if (isLost) loseAnswer(/timeline/);
  await press('excluir');
  expect(await screen.findByText('Quedas: 1')).toBeVisible();
  await waitFor(() => expect(screen.queryByText('Excluir ocorrência')).toBeNull());
  // A lost answer must not lead to a second DELETE: `deleteRegistroTimeline` looks for the id
  // among the records of that day instead.
  expect(deletions()).toHaveLength(1);
});

it('keeps a record whose deletion is refused, and closes the question', async () => {
  backend.answer({ method: 'DELETE', path: `${TIMELINE}/{id}`, status: 500 });
  await renderApp(<Falls />, { as: 'marina', routes: ['Suporte'] });
  await press('excluir');
  // A refused deletion leads to the support screen, so the test has to go back before it can see
  // the list again.
  await isAt('Suporte');
  await back();
  expect(await screen.findByText('Quedas: 2')).toBeVisible();
  await waitFor(() => expect(screen.queryByText('Excluir ocorrência')).toBeNull());
});
