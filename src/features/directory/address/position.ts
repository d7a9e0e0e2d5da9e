import { useEffect, useState } from 'react';
import type { Maybe } from '@/core/maybe';
import type { Endereco } from '@/core/util/contact';
import { calcDistanciaCoordenadas } from '@/core/util/geo';
import { type Coordinates, position } from '@/platform/position';

/** Where an address lies. The back end writes an unknown place as zero, or not at all. */
export function coordinatesOf(endereco: Maybe<Endereco>): Coordinates | undefined {
  const latitude = Number(endereco?.latitude);
  const longitude = Number(endereco?.longitude);
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** In kilometres, or nothing when either place is unknown. */
export function distanceTo(endereco: Maybe<Endereco>, from: Maybe<Coordinates>) {
  const to = coordinatesOf(endereco);
  if (!from || !to) return undefined;
  return calcDistanciaCoordenadas(from.latitude, from.longitude, to.latitude, to.longitude);
}

let answer: Promise<Coordinates | undefined> | undefined;
let askers = 0;

/** All who are shown together share one question to the phone. */
function watchHere(onAnswer: (here: Coordinates | undefined) => void) {
  let isWanted = true;
  askers += 1;
  answer ??= position.current({ recent: true }).catch(() => undefined);
  answer.then((here) => isWanted && onAnswer(here));
  return () => {
    isWanted = false;
    askers -= 1;
    if (askers === 0) answer = undefined;
  };
}

/** Where the member is, once the phone has said so. Asks only when `isNeeded`. */
export function useHere(isNeeded = true) {
  const [here, setHere] = useState<Coordinates>();
  useEffect(() => (isNeeded ? watchHere(setHere) : undefined), [isNeeded]);
  return here;
}
