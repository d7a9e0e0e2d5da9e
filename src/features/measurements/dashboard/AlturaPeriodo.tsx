/*
 * Finds up to three heights of a period, lists them and lets the member delete one. The search
 * asks for page after page until it has enough. A tapped deletion first puts the record into state
 * for the dialog, and once it is deleted the loaded list is trimmed in place.
 */
import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import { isLastPage, keepAsker, type Outcome, success } from '@/core/http';
import {
  buscaTimeline,
  cameForDias,
  getRecordsGroupByDate,
  type RegistroTimeline,
  timeline,
} from '@/features/timeline';
import { DeleteModal } from '@/features/timeline/components';
import type { ConsultaPeriodo } from '../periodo';
import { MedicaoListItem } from '../records/MedicaoListItem';
import { MedicoesPeriodo, type PeriodoProps } from './MedicoesPeriodo';

/**
 * Serves both as the size of a page and as the number of heights shown.
 */
const SHOWN = 3;

/** The latest of its days: some of those around them may come first. */
async function buscaAlturas(consulta: ConsultaPeriodo): Promise<Outcome<RegistroTimeline[]>> {
  // One asker is kept for all pages of a search.
  const ask = keepAsker();
  const found: RegistroTimeline[] = [];
  // Has no condition of its own: it ends on a failure, with enough records or at the last page.
  for (let page = 0; ; page++) {
    const outcome = await ask(() => buscaTimeline({ ...consulta, pageSize: SHOWN }, page));
    if (!outcome.ok) return outcome;
    // Records of other days are dropped here, so a page can yield fewer than three. If the first
    // leaves two and the second adds three, the five are cut to three below.
    found.push(...(outcome.data.list ?? []).filter(cameForDias(consulta)));
    const isEnd = found.length >= SHOWN || isLastPage(outcome.data, page);
    if (isEnd) return success(found.slice(0, SHOWN));
  }
}

/** The latest heights of a period: they change too seldom for a chart. */
export function AlturaPeriodo({ consulta, filter }: PeriodoProps) {
  // The record whose deletion is being asked about; undefined when there is none.
  const [doomed, setDoomed] = useState<RegistroTimeline>();
  const load = useLoad(buscaAlturas, [consulta], { of: timeline });

  // Takes the record out of the loaded list without a search for another, so three become two.
  const remove = (gone: number) => load.update((list) => list.filter(({ id }) => id !== gone));

  return (
    <>
      <MedicoesPeriodo empty="Nenhuma medição encontrada" filter={filter} load={load}>
        {(list) =>
          list.length
            ? getRecordsGroupByDate(list).map((record) => (
                <MedicaoListItem key={record.id} onDelete={setDoomed} record={record} />
              ))
            : null
        }
      </MedicoesPeriodo>
      <DeleteModal onClose={() => setDoomed(undefined)} onDeleted={remove} registro={doomed} />
    </>
  );
}
