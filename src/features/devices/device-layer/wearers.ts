import { md5 } from 'js-md5';
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { createNotes } from './notes';
import type { PairedDeviceRecord } from './records';

interface Wearer {
  pessoa: string;
  since: number;
}

/** By the watch's address. */
const wearers = createNotes<{ [address: string]: Wearer | undefined }>('watchWearers', {});

/** Whom the app acts for, under any contract. A digest, for notes that outlast their sign-out. */
export function personInUse(salt: string) {
  const { usuario } = getState().beneficiario;
  return md5(`${salt} ${usuario?.cpf ?? usuario?.id}`);
}

/** Who wears it by now: the noted one, unless `next` gives another. */
async function note(address: string, next: (last?: Wearer) => Wearer) {
  const all = await wearers.change((former) => {
    const wearer = next(former[address]);
    return wearer === former[address] ? former : { ...former, [address]: wearer };
  });
  return all[address] as Wearer;
}

/**
 * Since when something has measured the member in use, in milliseconds. That begins when they take
 * it over from somebody else; what it has from before is theirs too where the phone knows of nobody.
 */
async function measuredSince(address: string) {
  const pessoa = personInUse(address);
  const since = clock.now();
  const wearer = await note(address, (last) => {
    if (!last) return { pessoa, since: 0 };
    return last.pessoa === pessoa ? last : { pessoa, since };
  });
  return wearer.since;
}

/** Only who connects a watch takes it over. */
export const wornSince = async ({ address, usuario }: PairedDeviceRecord) =>
  usuario === getState().beneficiario.usuario?.id
    ? measuredSince(address)
    : Number.POSITIVE_INFINITY;

/** For the phone's own health record: whoever connects that takes it over. */
export const phoneWornSince = () => measuredSince('phone');

/**
 * To be called before a device is connected. One that the phone has known for longer than there are
 * such notes had somebody whom they don't name.
 */
export function noteFirstWearer(address: string, isNew: boolean) {
  const pessoa = isNew ? personInUse(address) : '';
  return note(address, (last) => last ?? { pessoa, since: 0 });
}
