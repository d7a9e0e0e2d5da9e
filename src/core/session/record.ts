import isEqual from 'fast-deep-equal';
import { isOld } from '@/core/age';
import {
  apiClient,
  attempt,
  inOrder,
  isRefusal,
  keepAsker,
  type Outcome,
  service,
  success,
} from '@/core/http';
import type { Beneficiario } from '@/core/member';
import { setBeneficiarioAndFotos } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { withId } from '@/core/util/ids';
import { clock } from '@/platform/clock';
import { memberIdentity, whileMemberStays } from './tokens';

/** The record of whom the token is for; without one, of the member acted for. */
export const getBeneficiario = service(
  '/jwt/app/v1/configuracao/BENEFICIARIO',
  async (url, accessToken?: string, quiet?: boolean) => {
    const record = await apiClient.get<Beneficiario>(url, {
      expects: ({ usuario }) => usuario,
      hideSupport: true,
      quiet,
      clientConfig: accessToken
        ? { headers: { Authorization: `Bearer ${accessToken}` } }
        : undefined,
    });
    if (!record.ok || !record.data.usuario) return record;
    const { usuario, ...others } = record.data;
    return success<Beneficiario>({ ...others, usuario: withId(usuario) });
  },
);

/** When the back end last told each member's record. What an earlier run has left is old. */
const toldAt = new WeakMap<object, number>();

/** What it says may have changed unheard: it counts as old. */
export const doubtRecord = () => void toldAt.delete(memberIdentity());

export const isRecordOld = () => isOld(toldAt.get(memberIdentity()) ?? 0);

/** Stores the member's record as the back end has just told it. The root flow follows by itself. */
export function storeRecord(record: Beneficiario) {
  toldAt.set(memberIdentity(), clock.now());
  dispatch(setBeneficiarioAndFotos(record));
}

type Test = (record: Beneficiario) => boolean;

/** What the record has yet to say after changes: without it, services tell it from an old copy. */
const awaited = new Set<Test>();

const isCopy: Test = (record) => [...awaited].some((says) => !says(record));

const begin = inOrder();

/** Asks for the member's record, and stores it. */
export async function reloadRecord({ quiet = false } = {}): Promise<Outcome<Beneficiario>> {
  const ask = keepAsker();
  const before = getState().beneficiario;
  const isNews = begin();
  const record = await getBeneficiario(undefined, quiet);
  if (!record.ok) return record;
  // What the member has changed meanwhile would be taken back by this answer.
  if (getState().beneficiario !== before) return ask(() => reloadRecord({ quiet }));
  if (isNews() && !isCopy(record.data)) storeRecord(record.data);
  return record;
}

const reloadQuietly = () => reloadRecord({ quiet: true });

/** Services hear of a change some seconds late. After so long each, the record is asked for again. */
export const LAGS = [1000, 3000, 6000];

const somethingElseThan =
  (before: Beneficiario): Test =>
  (record) =>
    !isEqual(record, before);

/**
 * Asks for the record after a change, until it `says` so. What it says last holds. Who waits for it
 * hears at once that the first look has failed; it is followed all the same.
 *
 * `await followRecord(({ usuario }) => usuario?.situacao !== 'PENDENTE')`
 */
export async function followRecord(
  says = somethingElseThan(getState().beneficiario),
  first = reloadQuietly(),
) {
  const ask = keepAsker();
  const stay = whileMemberStays();
  const member = memberIdentity();
  const isTold: Test = (record) => member !== memberIdentity() || says(record);
  awaited.add(isTold);
  const followed = attempt(async () => {
    try {
      let record = await first;
      for (const lag of LAGS) {
        if (record.ok && !isCopy(record.data)) return record;
        await clock.sleep(lag);
        stay();
        record = await ask(reloadQuietly);
      }
      awaited.delete(isTold);
      if (record.ok && !isCopy(record.data)) storeRecord(record.data);
      return record;
    } finally {
      awaited.delete(isTold);
    }
  });
  const record = await first;
  return record.ok ? followed : record;
}

/**
 * What is refused was often done on another phone before: then what shows it is asked for anew,
 * the member's record unless the caller says what.
 */
export async function learnIfRefused<T>(
  change: Promise<Outcome<T>>,
  lookAgain: () => unknown = reloadQuietly,
) {
  const outcome = await change;
  if (!outcome.ok && isRefusal(outcome.error)) void lookAgain();
  return outcome;
}

/** Nobody should wait longer to read that a change was taken. */
const PATIENCE = 3000;

/**
 * A change of the member's cards goes on until their record has been asked for, unless that is slow.
 * What comes next may need the record: then it is awaited until it `says` so.
 */
export async function withRecord<T>(
  change: Promise<Outcome<T>>,
  { says, isNeeded = false }: { says?: Test; isNeeded?: boolean } = {},
) {
  const isNew = somethingElseThan(getState().beneficiario);
  const outcome = await learnIfRefused(change);
  if (!outcome.ok) return outcome;
  const first = reloadQuietly();
  const followed = followRecord(says ?? isNew, first);
  await (isNeeded ? followed : Promise.race([first, clock.sleep(PATIENCE)]));
  return outcome;
}
