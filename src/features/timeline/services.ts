import { type Dia, instantOf, toDia, validDate } from '@/core/format';
import {
  apiClient,
  failure,
  keepAsker,
  newIn,
  type Outcome,
  presentAsker,
  quietly,
  seenIn,
  service,
  success,
  tell,
} from '@/core/http';
import { inBrasilia } from '@/core/util/brasilia';
import { type AtributoTimeline, medicaoAtributes } from './atributos';
import { momentoDe } from './days';
import type { NovoRegistro, RegistroTimeline } from './records';
import { timeline } from './topics';
import { inWholeNumbers } from './values';

const TIMELINE = '/zelora/app/v3/timeline';
const REGISTRO = `${TIMELINE}/{idTimeline}`;

/** Where days begin and end for the back end. */
export const TIMEZONE = 'America/Sao_Paulo';

export interface ConsultaTimeline {
  /** One kind, several or "todos". */
  atributo?: AtributoTimeline | 'todos' | readonly AtributoTimeline[];
  /** "todos" stands for all kinds of measurement. */
  isMedicao?: boolean;
  situacao?: string;
  timezone?: string;
  /** Both days belong to the period, as the phone counts them. Without an end it is one day. */
  dataInicio?: Dia;
  dataFim?: Dia;
  pageSize: number;
}

type Dias = Pick<ConsultaTimeline, 'dataInicio' | 'dataFim'>;

function spanOf({ dataInicio, dataFim = dataInicio }: Dias) {
  const end = instantOf(dataFim);
  end.setHours(23, 59, 59, 999);
  return { start: instantOf(dataInicio), end };
}

/** Where its days begin earlier or later than here, the back end is asked for one more. */
function diasDeBrasilia(dias: Dias): Dias {
  const { start, end } = spanOf(dias);
  return { dataInicio: toDia(inBrasilia(start)), dataFim: toDia(inBrasilia(end)) };
}

/** Whether a record is of some days, as they are here. */
export function isOfDias(dias: Dias) {
  const { start, end } = spanOf(dias);
  return (registro: RegistroTimeline) => {
    const moment = momentoDe(registro);
    // What can't be read counts for the days that it came for.
    return !(moment < start || moment > end);
  };
}

/**
 * Whether a record that came for some days belongs to them. How services count a day is their
 * matter: it is looked at only where they were asked for one more, and others come along.
 */
export function cameForDias(dias: Dias) {
  const { dataInicio, dataFim = dataInicio } = dias;
  const asked = dataInicio && diasDeBrasilia(dias);
  const isMore = asked && (asked.dataInicio !== dataInicio || asked.dataFim !== dataFim);
  return isMore ? isOfDias(dias) : () => true;
}

function queryOf(consulta: ConsultaTimeline, page: number) {
  const { atributo, isMedicao, situacao, timezone, dataInicio, dataFim, pageSize } = consulta;
  const atributos = isMedicao && atributo === 'todos' ? medicaoAtributes : atributo;
  return {
    page,
    pageSize,
    atributos: atributos && [atributos].flat().join(),
    situacao: situacao || undefined,
    timezone,
    ...(dataInicio && diasDeBrasilia({ dataInicio, dataFim })),
  };
}

/** A page of records, the newest first. */
export const buscaTimeline = service(
  TIMELINE,
  async (url, consulta: ConsultaTimeline, page: number) => {
    const params = queryOf(consulta, page);
    const outcome = await apiClient.page<RegistroTimeline>(url, { params, hideSupport: true });
    if (!outcome.ok) return outcome;
    return success({ ...outcome.data, list: outcome.data.list?.map(inWholeNumbers) });
  },
);

/** The most pages that are on their way together. */
const AT_ONCE = 5;

/**
 * Hands over the records of a question page by page, for a watch fills a hundred of them: what is
 * made of each page as it comes is no work at the end. It stops when nobody waits for them any more.
 */
export async function percorreTimeline(
  consulta: ConsultaTimeline,
  take: (records: RegistroTimeline[]) => void,
): Promise<Outcome> {
  const { isWanted } = presentAsker();
  const ask = keepAsker();
  const isAsked = cameForDias(consulta);
  let next = 0;
  let pages = 1;
  while (next < pages) {
    if (!isWanted()) return failure();
    const numbers = Array.from({ length: Math.min(AT_ONCE, pages - next) }, (_, i) => next + i);
    const outcomes = await Promise.all(
      numbers.map((page) => quietly(() => buscaTimeline(consulta, page))),
    );
    for (const outcome of outcomes) {
      // Told once, however many of them have failed.
      if (!outcome.ok) return ask(() => tell(outcome));
      take((outcome.data.list ?? []).filter(isAsked));
      pages = outcome.data.totalPages ?? 0;
    }
    next += outcomes.length;
  }
  return success({});
}

/** All records of a question, however many pages they fill. */
export async function buscaTimelineInteira(
  consulta: ConsultaTimeline,
): Promise<Outcome<RegistroTimeline[]>> {
  const records: RegistroTimeline[] = [];
  const outcome = await percorreTimeline(consulta, (page) => records.push(...page));
  return outcome.ok ? success(records) : outcome;
}

/** All of its kind on a record's day. */
const buscaVizinhos = (registro: NovoRegistro) =>
  buscaTimelineInteira({
    atributo: registro.atributo,
    timezone: TIMEZONE,
    dataInicio: toDia(validDate(momentoDe(registro))),
    pageSize: 100,
  });

/** A record as it is now; null when it has gone. */
export async function buscaRegistro(
  registro: RegistroTimeline,
): Promise<Outcome<RegistroTimeline | null>> {
  const ask = keepAsker();
  const isIt = ({ id }: RegistroTimeline) => id === registro.id;
  const ofDay = await buscaVizinhos(registro);
  if (!ofDay.ok) return ofDay;
  const found = ofDay.data.find(isIt);
  if (found) return success(found);
  // It may have been moved to any other day.
  const { atributo } = registro;
  const all = await ask(() =>
    buscaTimelineInteira({ atributo, timezone: TIMEZONE, pageSize: 100 }),
  );
  return all.ok ? success(all.data.find(isIt) ?? null) : all;
}

/** Values compare as text: what was typed may come back as a number, and none as null. */
const isSame = (a: NovoRegistro, b: NovoRegistro) =>
  String(a.valor ?? '') === String(b.valor ?? '') &&
  momentoDe(a).getTime() === momentoDe(b).getTime();

/** The only refusal that the member can mend: its toast says how. */
const hideSupport = (code: string) => code === 'ZELORA-159';

const criaRegistroTimeline = service(
  TIMELINE,
  (url, registro: NovoRegistro) =>
    apiClient.post<RegistroTimeline>(url, {
      data: registro,
      ifLost: newIn(
        () => buscaVizinhos(registro),
        (row) => isSame(row, registro),
      ),
      hideSupport,
    }),
  { changes: timeline },
);

const updateRegistroTimeline = service(
  REGISTRO,
  (url, registro: NovoRegistro & { id: number }) =>
    apiClient.put<RegistroTimeline>(
      { url, vars: { idTimeline: registro.id } },
      { data: registro, ifLost: 'again', hideSupport },
    ),
  { changes: timeline },
);

/** Changes the record of that id; without one, it is a new record. */
export const gravaRegistroTimeline = (registro: NovoRegistro, id: number | undefined) =>
  id === undefined ? criaRegistroTimeline(registro) : updateRegistroTimeline({ ...registro, id });

export const deleteRegistroTimeline = service(
  REGISTRO,
  (url, registro: RegistroTimeline) =>
    apiClient.delete(
      { url, vars: { idTimeline: registro.id } },
      {
        expects: 'nothing',
        ifLost: seenIn(
          () => buscaVizinhos(registro),
          (rows) => rows.every(({ id }) => id !== registro.id) && {},
        ),
      },
    ),
  { changes: timeline },
);
