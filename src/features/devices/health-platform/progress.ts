import type { Maybe } from '@/core/maybe';
import { getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
import { clock } from '@/platform/clock';
import { storage } from '@/platform/storage';
import { progressKey } from './appSaude';
import type { FonteMedicoes, TipoMedicao } from './services';

/** Up to when the readings of each kind were handed over, in milliseconds. */
type Ends = { [Tipo in TipoMedicao]?: number };

interface Progress {
  usuario?: number;
  ends: Ends;
}

const FIRST_READ = 10 * 86_400_000;

/**
 * From when a kind is to be read. The back end's date alone would lose readings: it is that of the
 * newest one it knows, though older ones may have failed to arrive, or of the end of a sync, when
 * the reading had ended before.
 */
const startOf = (told: Maybe<string>, noted = Number.POSITIVE_INFINITY) => {
  const time = Date.parse(told ?? '');
  return Math.min(Number.isNaN(time) ? clock.now() - FIRST_READ : time, noted);
};

/** How far this phone has handed over a source's readings of the member in use. */
export async function openProgress(fonte: FonteMedicoes) {
  const key = progressKey(fonte);
  const usuario = getState().beneficiario.usuario?.id;
  const noted = parseJson<Progress>(await storage.get(key));
  const ends: Ends = noted?.usuario === usuario ? { ...noted?.ends } : {};

  /** Where there is no room for it, readings may go out again. */
  const save = () =>
    storage.set(key, JSON.stringify({ usuario, ends } satisfies Progress)).catch(() => {});

  return {
    /** Where to begin with a kind. What breaks off goes on from there. */
    begin(type: TipoMedicao, told: Maybe<string>) {
      const start = startOf(told, ends[type]);
      ends[type] = start;
      return new Date(start);
    },
    save,
    async reach(type: TipoMedicao, end: Date) {
      const time = end.getTime();
      if (!(time > (ends[type] ?? 0))) return;
      ends[type] = time;
      await save();
    },
  };
}
