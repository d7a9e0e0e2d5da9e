import isEqual from 'fast-deep-equal';
import { refusal } from '../answers';
import { asMember, type MemberCall, type Resource } from '../router';
import { addRegistro, type Registro, settingsOf, timelineOf } from '../seeds/timeline';

const Z = '/zelora/app/v3';

const SOURCES: Record<string, object> = {
  HEALTH_CONNECT: { plataformaExterna: { plataforma: 'HEALTH_CONNECT' } },
  APPLE_HEALTH: { plataformaExterna: { plataforma: 'APPLE_HEALTH' } },
  MULTILASER: { dispositivo: { nome: 'Relógio' } },
};

/** The kinds by the names of their dates. */
const KINDS = {
  passos: 'passos',
  sono: 'sono',
  frequenciaCardiaca: 'frequencia_cardiaca',
  peso: 'peso',
  altura: 'altura',
  pressaoArterial: 'pressao_arterial',
  glicemia: 'glicemia',
};

type Moment = string | number;

/** Of a night's sleep. */
interface Stage {
  dataInicio: string;
  dataFim: string;
  estagio: string;
}

/** A measurement, or a part of what is counted by the day. */
interface Reading {
  at: Moment;
  valor: unknown;
  /** The day that it counts for, in place of a moment. */
  dia?: string;
  /** It comes on top of what its day has. Otherwise it takes its place. */
  adds?: boolean;
  /** Who counted it: a phone and a watch count the same steps, so the higher of their sums holds. */
  origin?: string;
  intervalos?: Stage[];
}

const HOUR = 3_600_000;

const time = (moment: Moment) => new Date(moment).getTime();
const utc = (moment: Moment) => new Date(moment).toISOString().slice(0, 19);

const dayOf = (moment: Moment) => utc(time(moment) - 3 * HOUR).slice(0, 10);

/** What is slept in the evening counts for the next day. */
const nightOf = (end: Moment) => dayOf(time(end) + 6 * HOUR);

const SLEEP = ['SONO_LEVE', 'SONO_PROFUNDO', 'REM'];

/** One stage of a night. */
const stage = (estagio = 'SONO_LEVE', start: Moment, end: Moment): Reading => ({
  at: start,
  dia: nightOf(end),
  adds: true,
  valor: SLEEP.includes(estagio) ? Math.round((time(end) - time(start)) / 60_000) : 0,
  intervalos: [{ dataInicio: utc(start), dataFim: utc(end), estagio }],
});

const CONNECT_STAGES: Record<number, string> = {
  1: 'ACORDADO',
  3: 'ACORDADO',
  5: 'SONO_PROFUNDO',
  6: 'REM',
  7: 'ACORDADO',
};
const APPLE_STAGES: Record<number, string> = {
  0: 'NA_CAMA',
  2: 'ACORDADO',
  4: 'SONO_PROFUNDO',
  5: 'REM',
};
const WATCH_STAGES = ['ACORDADO', 'SONO_LEVE', 'SONO_PROFUNDO', 'REM'];

interface Slice {
  status: number;
  startHour: number;
  startMinute: number;
  endHour: number;
  endMinute: number;
}

/** A watch tells hours alone: those of the evening belong to the day before. */
function watchNight({ data, sliceArray }: { data: string; sliceArray: Slice[] }): Reading {
  const at = (hour: number, minute: number) =>
    time(`${data}T00:00:00-03:00`) + (hour >= 18 ? hour - 24 : hour) * HOUR + minute * 60_000;
  const stages = sliceArray.map((slice) =>
    stage(
      WATCH_STAGES[slice.status],
      at(slice.startHour, slice.startMinute),
      at(slice.endHour, slice.endMinute),
    ),
  );
  return {
    at: stages.at(-1)?.at ?? at(0, 0),
    dia: data,
    valor: stages.reduce((sum, { valor }) => sum + Number(valor), 0),
    intervalos: stages.flatMap(({ intervalos = [] }) => intervalos),
  };
}

interface Sample {
  value: number;
  startDate: string;
  endDate: string;
}
const sample = ({ value, startDate }: Sample): Reading => ({ at: startDate, valor: value });

// biome-ignore lint/suspicious/noExplicitAny: each source has its own form for each kind
type Element = any;

/** The elements of an upload as readings, by the last two pieces of its address. */
const READERS: Record<string, Record<string, (element: Element) => Reading | Reading[]>> = {
  'health-connect': {
    passos: ({ startTime, count, metadata }) => ({
      at: startTime,
      dia: dayOf(startTime),
      valor: count,
      adds: true,
      origin: metadata?.dataOrigin,
    }),
    'frequencia-cardiaca': ({ samples }) =>
      samples.map((each: Element) => ({ at: each.time, valor: each.beatsPerMinute })),
    peso: ({ time: at, weight }) => ({ at, valor: weight.inKilograms }),
    altura: ({ time: at, height }) => ({ at, valor: Math.round(height.inMeters * 100) }),
    glicemia: ({ time: at, level }) => ({ at, valor: level.inMilligramsPerDeciliter }),
    'pressao-arterial': ({ time: at, systolic, diastolic }) => ({
      at,
      valor: [systolic.inMillimetersOfMercury, diastolic.inMillimetersOfMercury],
    }),
    sono: ({ startTime, endTime, stages }) =>
      (stages?.length ? stages : [{ startTime, endTime }]).map((each: Element) =>
        stage(CONNECT_STAGES[each.stage], each.startTime, each.endTime),
      ),
  },
  'apple-health': {
    passos: ({ value, startDate }: Sample) => ({
      at: startDate,
      dia: dayOf(startDate),
      valor: value,
    }),
    'frequencia-cardiaca': sample,
    peso: sample,
    altura: ({ value, startDate }: Sample) => ({ at: startDate, valor: Math.round(value * 100) }),
    glicemia: sample,
    'pressao-arterial': sample,
    sono: ({ value, startDate, endDate }: Sample) => stage(APPLE_STAGES[value], startDate, endDate),
  },
  multilaser: {
    passos: ({ data, runSteps, walkSteps }) => ({
      at: `${data}T12:00:00-03:00`,
      dia: data,
      valor: runSteps || walkSteps || 0,
    }),
    'frequencia-cardiaca': ({ heartRate, timestamp }) => ({ at: timestamp, valor: heartRate }),
    sono: watchNight,
  },
};

/** What has arrived from the member's devices, and which record it went into. */
const arrivedOf = () => ({
  /** Each whole: one whose answer was lost comes again. */
  uploads: new Set<string>(),
  seen: new Map<string, unknown>(),
  /** What is counted by the day, by who counted it. */
  sums: new Map<string, Record<string, number>>(),
  records: new Map<string, Registro>(),
  marks: {} as Record<string, string | undefined>,
});

const nameOf = (address: string) => address.replace('-', '_').toUpperCase();

/** A reading that is known already counts once; a count that has grown takes its own place. */
function take(
  { own, world }: MemberCall,
  source: string,
  atributo: string,
  reading: Reading,
  upload?: number,
) {
  const { at, dia, valor, adds, origin = '', intervalos } = reading;
  const { seen, sums, records } = own(arrivedOf);
  const key = [source, atributo, dia ?? [utc(at), upload]].join();
  const id = [key, origin, time(at), intervalos?.[0]?.dataFim, upload].join();
  const former = seen.get(id);
  if (isEqual(former, valor)) return;
  seen.set(id, valor);

  const entered = { atributo, data: utc(at), metadata: SOURCES[source] };
  const registro = records.get(key) ?? addRegistro(own(timelineOf), entered);
  records.set(key, registro);
  if (adds) {
    const sum = sums.get(key) ?? {};
    sum[origin] = (sum[origin] ?? 0) + Number(valor) - Number(former ?? 0);
    sums.set(key, sum);
    registro.valor = Math.max(...Object.values(sum));
  } else {
    registro.valor = valor;
  }
  if (dia) registro.data = utc(Math.min(time(`${dia}T23:59:00-03:00`), world.now().getTime()));
  if (intervalos?.length) addStages(registro, intervalos, adds);
}

/** A night lasts from the first of its stages to the last. */
function addStages(registro: Registro, added: Stage[], keepsOthers = false) {
  const former = keepsOthers ? ((registro.camposAtributo?.intervalos ?? []) as Stage[]) : [];
  const intervalos = [...former, ...added].sort((a, b) => time(a.dataInicio) - time(b.dataInicio));
  registro.data = intervalos.at(-1)?.dataFim ?? registro.data;
  registro.camposAtributo = {
    dataInicio: intervalos[0]?.dataInicio,
    dataFim: registro.data,
    intervalos,
  };
}

const uploads = Object.entries(READERS).map(([address, kinds]) =>
  asMember(`POST ${Z}/${address}/{tipo}`, (call) => {
    const { tipo } = call.params as { tipo: string };
    const read = kinds[tipo];
    if (!read || !Array.isArray(call.body)) {
      throw refusal('ZELORA-3', 'Estas medições não podem ser recebidas.');
    }
    const { uploads } = call.own(arrivedOf);
    const upload = JSON.stringify([address, tipo, call.body]);
    if (uploads.has(upload)) return;
    uploads.add(upload);
    // A sample of an iPhone that comes again with others counts again.
    const number = address === 'apple-health' ? uploads.size : undefined;
    for (const reading of call.body.flatMap(read)) {
      take(call, nameOf(address), tipo.replace('-', '_'), reading, number);
    }
  }),
);

/** The later one of the newest reading that came from there, and the last time it was read. */
function dateOf({ own }: MemberCall, source: string, atributo = '') {
  const { records, marks } = own(arrivedOf);
  const dates = [...records]
    .filter(([key]) => key.startsWith(`${source},${atributo}`))
    .map(([, { data }]) => `${data}Z`);
  return [...dates, marks[source] ?? ''].sort().at(-1) || undefined;
}

const MARKS = {
  HEALTH_CONNECT: 'health-connect',
  APPLE_HEALTH: 'apple-health',
  MULTILASER: 'multilaser-smartwatch',
};

export const deviceSync: Resource[] = [
  ...uploads,

  asMember(`GET ${Z}/timeline/ultima-sincronizacao-integracoes`, (call) => {
    const datesOf = (source: string) =>
      call.query.porAtributo === 'true'
        ? Object.fromEntries(
            Object.entries(KINDS).map(([name, kind]) => [name, dateOf(call, source, kind)]),
          )
        : { dataUltimoRegistro: dateOf(call, source) };
    const answer = Object.fromEntries(
      Object.keys(SOURCES).map((source) => [source, datesOf(source)]),
    );
    // Without it, Health Connect was never read. Of the others that would say that none is wanted.
    const isKnown = Object.values(answer.HEALTH_CONNECT ?? {}).some(Boolean);
    return isKnown ? answer : { ...answer, HEALTH_CONNECT: undefined };
  }),

  ...Object.entries(MARKS).map(([source, address]) =>
    asMember(
      `POST ${Z}/configuracoes-cliente/data-atualizacao-${address}/agora`,
      ({ own, world }) => {
        own(arrivedOf).marks[source] = `${utc(world.now().getTime())}Z`;
      },
    ),
  ),

  asMember(`GET ${Z}/configuracoes-cliente`, ({ own }) => own(settingsOf)),

  asMember(`PUT ${Z}/configuracoes-cliente/meta-passos`, ({ own, fields }) => {
    own(settingsOf).metaPassos = Number(fields<{ metaPassos: string }>().metaPassos);
  }),
];
