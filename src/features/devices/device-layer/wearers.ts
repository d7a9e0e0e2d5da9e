import { md5 } from 'js-md5';
import { getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
import { clock } from '@/platform/clock';
import { createTurns } from '@/platform/inTurn';
import { secureStorage } from '@/platform/secureStorage';
import type { PairedDeviceRecord } from './records';

const WEARERS = 'watchWearers';

interface Wearer {
  /** The person, under any contract. A digest, since it outlasts their sign-out. */
  pessoa: string;
  since: number;
}

const inTurn = createTurns();

/**
 * Since when a watch has measured the member in use, in milliseconds. That begins when they connect
 * it after somebody else; what it has from before is theirs too where the phone knows of nobody.
 */
export async function wornSince({ address, usuario: owner }: PairedDeviceRecord) {
  const { usuario } = getState().beneficiario;
  if (owner !== usuario?.id) return Number.POSITIVE_INFINITY;
  const pessoa = md5(`${address} ${usuario?.cpf ?? owner}`);
  const now = clock.now();

  return inTurn(async () => {
    const wearers = parseJson<Record<string, Wearer>>(await secureStorage.get(WEARERS)) ?? {};
    const last = wearers[address];
    if (last?.pessoa === pessoa) return last.since;
    const since = last ? now : 0;
    const next = { ...wearers, [address]: { pessoa, since } satisfies Wearer };
    await secureStorage.set(WEARERS, JSON.stringify(next)).catch(() => {});
    return since;
  });
}
