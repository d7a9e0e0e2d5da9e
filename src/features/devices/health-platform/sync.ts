import { attempt, type Failure, failure, type Outcome, success, tell } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { memberIdentity, whileMemberStays } from '@/core/session';
import { timeline } from '@/features/timeline';
import { clock } from '@/platform/clock';
import { explained } from '../explained';
import { openProgress } from './progress';
import {
  type DatasSincronizacao,
  type FonteMedicoes,
  getLastSynced,
  type HealthSyncPayload,
  type TipoMedicao,
} from './services';

/** The readings of one kind, and how they are had. */
export interface Leitura {
  type: TipoMedicao;
  /** All since then, the oldest first. */
  read(since: Date, now: Date): Promise<object[]>;
  /** By which one is known again that has arrived. */
  keyOf?(reading: object): Maybe<string>;
  /** How long after it was taken one may still come, where nothing tells when it came. */
  delay?: number;
  /** How many go out at once. */
  portion?: number;
}

/** Where measurements come from by themselves. */
export interface Source {
  fonte: FonteMedicoes;
  /** The back end knows a date for each kind; otherwise one for all. */
  hasDates: boolean;
  /** Whether its readings belong to the member in use. */
  isOwn(): Promise<boolean>;
  /** Another one each time that it comes back: what is under way by then may have missed it. */
  link?(): unknown;
  /** What it lets the app read; nothing when it can't be reached. */
  open(): Promise<Leitura[] | undefined>;
  send(payload: HealthSyncPayload): Promise<Outcome>;
  /** Where the back end knows no dates of it, it was never read. Otherwise none of it is wanted. */
  needsNoDates?: boolean;
  /** A kind without new readings is sent all the same. */
  sendsEmpty?: boolean;
  mark(): Promise<Outcome>;
  /** What the member reads when the phone or a device fails. */
  fault: string;
}

const DATES: Record<TipoMedicao, keyof DatasSincronizacao> = {
  passos: 'passos',
  sono: 'sono',
  'frequencia-cardiaca': 'frequenciaCardiaca',
  peso: 'peso',
  altura: 'altura',
  'pressao-arterial': 'pressaoArterial',
  glicemia: 'glicemia',
};

/** Ten days of heart rates would never get through at once on a bad line. */
const PORTION = 500;

/** When a reading was taken, by the name that its source has for it. */
type Moment = { [Name in 'startTime' | 'time' | 'startDate' | 'timestamp' | 'data']?: string };

const momentOf = ({ startTime, time, startDate, timestamp, data }: Moment) =>
  new Date(startTime ?? time ?? startDate ?? timestamp ?? data ?? Number.NaN);

function portionsOf(readings: object[], size: number) {
  const count = Math.ceil(readings.length / size);
  return Array.from({ length: count }, (_, index) =>
    readings.slice(index * size, (index + 1) * size),
  );
}

const ENDED: Failure = { ...failure(), dropped: true };

async function transfer(source: Source, dropForFormer: () => void): Promise<Outcome> {
  if (!(await source.isOwn())) return ENDED;
  const kinds = await source.open();
  if (!kinds) return ENDED;
  dropForFormer();
  const answer = await getLastSynced(source.hasDates);
  if (!answer.ok) return answer;
  const dates = answer.data[source.fonte] ?? (source.needsNoDates ? {} : undefined);
  if (!dates) return ENDED;

  const now = clock.date();
  const progress = await openProgress(source.fonte);
  const jobs = kinds.map((kind) => {
    const told = dates[source.hasDates ? DATES[kind.type] : 'dataUltimoRegistro'];
    return { ...kind, since: progress.begin(kind.type, told, kind.delay) };
  });
  dropForFormer();
  await progress.save();

  let hasNew = false;
  async function handOver({ type, read, since, keyOf, portion = PORTION }: (typeof jobs)[number]) {
    const keysOf = (readings: object[]) => readings.flatMap((reading) => keyOf?.(reading) ?? []);
    const readings = await read(since, now);
    let arrived = progress.arrived(type);
    const known = new Set<Maybe<string>>(arrived);
    const portions = portionsOf(
      readings.filter((reading) => !known.has(keyOf?.(reading))),
      portion,
    );
    if (source.sendsEmpty && portions.length === 0) portions.push([]);
    for (const data of portions) {
      const isOwn = await source.isOwn();
      // Whoever is in use by now, these are not their readings.
      dropForFormer();
      if (!isOwn) return ENDED;
      const sent = await source.send({ type, data });
      if (!sent.ok) return sent;
      hasNew ||= data.length > 0;
      // What has arrived needn't go out again.
      arrived = [...arrived, ...keysOf(data)];
      await progress.reach(type, momentOf(data.at(-1) ?? {}), arrived);
    }
    await progress.reach(type, now, keysOf(readings));
    return success(undefined);
  }
  const outcomes = await Promise.all(
    jobs.map((job) => attempt(() => handOver(job).catch(explained(source.fault)))),
  );
  dropForFormer();
  if (hasNew) timeline.changedHere();
  return outcomes.find(({ ok }) => !ok) ?? source.mark();
}

interface Run {
  member: object;
  link: unknown;
  end: Promise<Outcome>;
}

/**
 * Brings the new readings of a source into the record of the member in use, all of them once.
 * Whoever asks while that is under way for the same member waits for its end; a source that has come
 * back meanwhile is read anew. Where there is nothing to bring, that is a success.
 */
export function syncOf(source: Source) {
  let latest: Run | undefined;

  async function run(
    former: Promise<unknown> | undefined,
    isLatest: () => boolean,
  ): Promise<Outcome> {
    const dropForFormer = whileMemberStays();
    await former;
    const outcome = await attempt(async () => {
      dropForFormer();
      return transfer(source, dropForFormer).catch(explained(source.fault));
    });
    // What was broken off needs no word when the next run makes up for it.
    if (outcome.ok || outcome.dropped) return success(undefined);
    return isLatest() ? tell(outcome) : outcome;
  }

  return () => {
    const member = memberIdentity();
    const link = source.link?.();
    const isSame = link === undefined || link === latest?.link;
    if (latest?.member === member && isSame) return latest.end;
    const started: Run = { member, link, end: run(latest?.end, () => latest === started) };
    latest = started;
    const forget = () => {
      if (latest === started) latest = undefined;
    };
    void started.end.then(forget);
    return started.end;
  };
}
