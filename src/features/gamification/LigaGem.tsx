import type { Maybe } from '@/core/maybe';
import { isLiga, LIGAS, type Liga } from './ligas';

interface LigaGemProps {
  liga: Maybe<string>;
  /** The gems are drawn unevenly large, so each has a size of its own wherever they stand. */
  sizes: Record<Liga, number>;
}

/** The gem of a league; none for a league that this version of the app doesn't know. */
export function LigaGem({ liga, sizes }: LigaGemProps) {
  if (!isLiga(liga)) return null;
  const { Gem } = LIGAS[liga];
  return <Gem size={sizes[liga]} />;
}
