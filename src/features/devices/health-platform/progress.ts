import { instantFromUtc, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { getState } from '@/core/store';
import { DAY } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { createNotes } from '../device-layer';
import type { FonteMedicoes, TipoMedicao } from './services';

/** By kind, in milliseconds. */
type Times = { [Tipo in TipoMedicao]?: number };

/** What this phone has handed over of a source's readings. */
interface Progress {
  /** Into whose record. */
  usuario?: number;
  /** All since then… */
  starts: Times;
  /** …up to then. */
  ends: Times;
  /** By which those are known again that the latest look found. */
  arrived: { [Tipo in TipoMedicao]?: string[] };
}

/** Whoever signs in again goes on from there. */
const notes = createNotes<{ [Fonte in FonteMedicoes]?: Progress }>('readingsHandedOver', {});

const FIRST_READ = 10 * DAY;

/**
 * From when a kind is to be read. The back end's date alone would lose readings: it is that of the
 * newest one it knows, though older ones may have failed to arrive, or of the end of a sync, when
 * the reading had ended before.
 */
const startOf = (told: Maybe<string>, noted = Number.POSITIVE_INFINITY) => {
  const time = validDate(instantFromUtc(told))?.getTime() ?? clock.now() - FIRST_READ;
  return Math.min(time, noted);
};

/** How far this phone has handed over a source's readings of the member in use. */
export async function openProgress(fonte: FonteMedicoes) {
  const usuario = getState().beneficiario.usuario?.id;
  const noted = (await notes.get())[fonte];
  const isOwn = noted !== undefined && noted.usuario === usuario;
  let { starts, ends, arrived }: Progress = isOwn ? noted : { starts: {}, ends: {}, arrived: {} };

  /** What can't be noted may go out again. */
  const save = () =>
    notes
      .change((all) => ({ ...all, [fonte]: { usuario, starts, ends, arrived } }))
      .catch(() => {});

  return {
    /**
     * Where to begin with a kind. What breaks off goes on from there. What may come late is read
     * again so far back, but not from before the phone knows what arrived.
     */
    begin(type: TipoMedicao, told: Maybe<string>, delay = 0) {
      const end = startOf(told, ends[type]);
      const start = Math.min(end, starts[type] ?? end);
      ends = { ...ends, [type]: end };
      starts = { ...starts, [type]: start };
      return new Date(Math.max(end - delay, start));
    },
    save,
    arrived: (type: TipoMedicao) => arrived[type] ?? [],
    async reach(type: TipoMedicao, end: Date, keys: string[]) {
      const time = end.getTime();
      if (time > (ends[type] ?? 0)) ends = { ...ends, [type]: time };
      arrived = { ...arrived, [type]: keys };
      await save();
    },
  };
}
