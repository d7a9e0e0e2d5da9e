/*
 * Builds a member's health history, counted back from `now`. Short tuples, some written by hand
 * and others drawn from sine waves, hold a number of days and a clock time; `timelineOf` turns
 * them into records with UTC times and running ids. The member's id decides which tuples are used,
 * and members without any get an empty list. Nothing is random, so the same moment gives the same
 * history.
 */
import { daysFrom, isoDay } from '../dates';
import type { Member } from '../member';
import { MARINA_ID } from './people';

/** A measurement or a health occurrence. */
export interface Registro {
  id: number;
  atributo: string;
  /** In UTC, without a zone. A stay in hospital has its day in place of a moment. */
  data: string;
  /**
   * Its form depends on `atributo`: a number for steps or weight, a pair for blood pressure, a
   * text for occurrences.
   */
  valor?: unknown;
  camposAtributo?: Record<string, unknown>;
  metadata?: object;
}

/**
 * `time` is a clock time at UTC-3, which `at` turns into a moment.
 */
type Entry = [
  daysAgo: number,
  time: string,
  atributo: string,
  valor: unknown,
  camposAtributo?: Record<string, unknown>,
  metadata?: object,
];

/**
 * Cuts off the milliseconds and the "Z". A reading at 21:00 in UTC-3 comes out as midnight of the
 * next day.
 */
const utc = (moment: Date) => moment.toISOString().slice(0, 19);

/** Every kind, and the answers that lead to further ones. */
const OCCURRENCES: Entry[] = [
  [1, '22:40', 'queda', 'escorrego', fall('em_casa', 'hospital', 'fratura', 'femur')],
  [1, '08:15', 'crise_dor', 'DOR_COSTAS', { nivelDor: 8 }],
  [3, '22:30', 'consulta_pronto_socorro', 'UPA Centro', { descricao: 'Febre e dor no corpo.' }],
  [3, '20:30', 'crise_alergica', 'alergia_contato_latex', { categoriaAlergia: 'alergia_contato' }],
  [9, '00:00', 'internamento', 'Hospital Central', { motivo: 'Cirurgia', realizado: false }],
  [12, '14:00', 'mal_estar', 'FEBRE', { acoesTomadas: 'Tomei um antitérmico e descansei.' }],
  [16, '07:45', 'queda', 'tropeco', fall('fora_de_casa', 'nada', 'ferimento', 'outro', 'Joelho')],
  [
    20,
    '19:10',
    'crise_alergica',
    'outro',
    { categoriaAlergia: 'alergia_alimentar', descricaoAlergia: 'Kiwi' },
  ],
  [24, '09:00', 'consulta_eletiva', 'Cardiologista', { descricao: 'Retorno em seis meses.' }],
  [27, '06:50', 'crise_dor', 'OUTRO', { nivelDor: 3, descricaoOutro: 'Dor no ouvido' }],
  [31, '07:30', 'exame', 'Hemograma', { descricao: 'Em jejum de 8 horas.' }],
  [33, '11:20', 'mal_estar', 'OUTRO', { descricaoOutro: 'Enjoo no ônibus' }],
  [38, '18:00', 'anotacoes', 'Comecei a caminhar todos os dias'],
];

/**
 * Has to stay a function declaration: `OCCURRENCES` calls it further up while the module loads,
 * when a `const` would not be ready.
 */
function fall(
  localQueda: string,
  acaoTomada: string,
  tipoLesao: string,
  localLesao: string,
  descricaoLocalLesao?: string,
) {
  return { localQueda, acaoTomada, tipoLesao, localLesao, descricaoLocalLesao };
}

const WATCH = { dispositivo: { sdk: 'MOYOUNG', nome: 'Boston', address: 'AA:01', mac: 'AA:01' } };
/** Its health record tells fractions, and nothing of what went before a measurement. */
const PHONE = { plataformaExterna: { plataforma: 'HEALTH_CONNECT' } };

/** Two years of readings. */
const MEASURED_DAYS = 730;

/**
 * Begins with yesterday, as `today` makes the present day. Every 7 days gives 105 entries, at 1, 8
 * and so on up to 729 days ago.
 */
const every = <Item>(days: number, of: (daysAgo: number) => Item) =>
  Array.from({ length: Math.ceil(MEASURED_DAYS / days) }, (_, index) => of(index * days + 1));

/** Goes up and down between two values, the same way after each reset. */
const wave = (day: number, low: number, high: number) =>
  Math.round(low + ((Math.sin(day / 9) + Math.sin(day * 2.3) + 2) / 4) * (high - low));

/**
 * Counts back from waking and cuts the night into five equal stages: 455 minutes before 06:40 is
 * 23:05, and each stage lasts 91 minutes.
 */
function night(woke: Date, minutes: number) {
  const bed = woke.getTime() - minutes * 60_000;
  const stages = ['SONO_LEVE', 'SONO_PROFUNDO', 'REM', 'SONO_LEVE', 'ACORDADO'];
  // Hides the module's own `at` within this function. `part` counts borders between stages, from 0
  // to 5, so each stage ends exactly where the next begins.
  const at = (part: number) => utc(new Date(bed + (part / stages.length) * minutes * 60_000));
  return {
    dataInicio: at(0),
    dataFim: at(stages.length),
    intervalos: stages.map((estagio, part) => ({
      dataInicio: at(part),
      dataFim: at(part + 1),
      estagio,
    })),
  };
}

/** What the watch has counted today, hour by hour, up to now. */
function today(now: Date): Entry[] {
  const hours = Array.from({ length: 24 }, (_, hour) => `${String(hour).padStart(2, '0')}:00`);
  const counted = hours.flatMap((time, hour): Entry[] => {
    // No steps before seven, and such hours get no entry at all. From seven on the wave stays at
    // 40 or more.
    const steps = hour < 7 ? 0 : wave(hour * 5, 40, 900);
    // 1250 steps make a kilometre and 25 a kilocalorie, so 500 steps give 0.4 km and 20 kcal.
    const activity = { distanciaKm: steps / 1250, caloriasKcal: Math.round(steps / 25) };
    return [
      [0, time, 'frequencia_cardiaca', wave(hour * 7, 54, 118), undefined, WATCH],
      ...(steps ? [[0, time, 'passos', steps, activity, WATCH] satisfies Entry] : []),
    ];
  });
  const asleep: Entry = [0, '06:40', 'sono', 455, night(at(now, 0, '06:40'), 455), WATCH];
  // Drops what is still to come: at 06:00 neither the night that ends at 06:40 nor the hours from
  // seven on are there.
  return [...counted, asleep].filter(([, time]) => at(now, 0, time) <= now);
}

function measurements(now: Date): Entry[] {
  const pressure = ['em_repouso', 'apos_cafe', 'apos_atividade_fisica'];
  const sugar = ['jejum', 'apos_cafe', 'apos_almoco'];
  return [
    ...every(1, (day): Entry[] => {
      const steps = wave(day, 1800, 11500);
      // Shifted by 40 days, so that sleep doesn't rise and fall together with the steps.
      const asleep = wave(day + 40, 330, 520);
      const activity = { distanciaKm: steps / 1250, caloriasKcal: Math.round(steps / 25) };
      return [
        [day, '21:00', 'passos', steps, activity, WATCH],
        [day, '10:20', 'frequencia_cardiaca', wave(day + 7, 58, 96), undefined, PHONE],
        [day, '06:40', 'sono', asleep, night(at(now, day, '06:40'), asleep), WATCH],
      ];
    }).flat(),
    ...every(2, (day): Entry => {
      const measured = [day, '07:10', 'glicemia', wave(day, 78, 158)] as const;
      // These days are all odd, so the remainder is 1 or 3 and readings take turns: day 1 comes
      // from the phone, day 3 was typed in, with its situation.
      return day % 4 === 1
        ? [...measured, undefined, PHONE]
        : [...measured, { situacao: sugar[day % 3] }];
    }),
    ...every(3, (day): Entry => {
      // The higher pressure first. The two ranges don't overlap, so the order holds for every day.
      const pair = [wave(day, 112, 146), wave(day, 70, 95)];
      return day % 2
        ? [day, '08:00', 'pressao_arterial', pair.map((value) => value - 0.02), undefined, PHONE]
        : [day, '08:00', 'pressao_arterial', pair, { situacao: pressure[day % 3] }];
    }),
    ...every(7, (day): Entry => [day, '07:00', 'peso', wave(day, 780, 832) / 10]),
    ...every(30, (day): Entry => [day, '07:05', 'circunferencia_abdominal', wave(day, 88, 94)]),
    ...every(30, (day): Entry => [day, '07:05', 'circunferencia_quadril', wave(day, 99, 104)]),
    [MEASURED_DAYS, '07:00', 'altura', 175],
    ...today(now),
  ];
}

/**
 * The offset is fixed, so the result doesn't depend on the time zone of the machine for the clock
 * time.
 */
const at = (now: Date, daysAgo: number, time: string) =>
  new Date(`${isoDay(daysFrom(now, -daysAgo))}T${time}:00-03:00`);

const MANY = 1000;

/** Two a day, kind after kind, for as long as a long history lasts. */
const manyOccurrences = () =>
  Array.from({ length: MANY }, (_, index): Entry => {
    // Goes round the occurrences again and again, dropping their own number of days.
    const [, time, ...what] = OCCURRENCES[index % OCCURRENCES.length] as Entry;
    // Entries 0 and 1 fall on yesterday, and the last, 999, on 500 days ago.
    return [1 + Math.floor(index / 2), time, ...what];
  });

/** Adds a record, under a number of its own. */
export function addRegistro(all: Registro[], entered: Omit<Registro, 'id'>) {
  // `FIRST_ID` keeps the maximum finite for an empty list, whose first record gets 9001. Counting
  // from the highest id and not from the length avoids a number in use after others were removed.
  const registro: Registro = { id: Math.max(FIRST_ID, ...all.map(({ id }) => id)) + 1, ...entered };
  // Changes the caller's own array; the record returned is the same object that is now in it.
  all.push(registro);
  return registro;
}

/** The steps that the member wants to take each day. */
export const settingsOf = () => ({ metaPassos: 6000 });

const CAIO = 503;

const FIRST_ID = 9000;

export function timelineOf({ id: member }: Member, now: Date): Registro[] {
  // Functions, so that only the history asked for is built.
  const entries: Record<number, () => Entry[]> = {
    [MARINA_ID]: () => [...OCCURRENCES, ...measurements(now)],
    [CAIO]: manyOccurrences,
  };
  // The order is that of the tuples, kind after kind, not that of the dates.
  return (entries[member]?.() ?? []).map(([daysAgo, time, atributo, ...what], index) => {
    const [valor, camposAtributo, metadata] = what;
    // Through `utc`, midnight in UTC-3 would read 03:00, so a stay is written as its bare day.
    const isDayAlone = atributo === 'internamento';
    const data = isDayAlone
      ? `${isoDay(daysFrom(now, -daysAgo))}T00:00:00`
      : utc(at(now, daysAgo, time));
    return { id: FIRST_ID + index, atributo, data, valor, camposAtributo, metadata };
  });
}
