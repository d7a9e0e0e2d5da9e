import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import {
  buscaTimeline,
  getRecordsGroupByDate,
  type RegistroTimeline,
  timeline,
} from '@/features/timeline';
import { DeleteModal } from '@/features/timeline/components';
import { MedicaoListItem } from '../records/MedicaoListItem';
import { MedicoesPeriodo, type PeriodoProps } from './MedicoesPeriodo';

const SHOWN = 3;

/** The latest heights of a period: they change too seldom for a chart. */
export function AlturaPeriodo({ consulta, filter }: PeriodoProps) {
  const [doomed, setDoomed] = useState<RegistroTimeline>();
  const load = useLoad(buscaTimeline, [{ ...consulta, pageSize: SHOWN }, 0], { of: timeline });

  const remove = (gone: number) =>
    load.update((page) => ({ ...page, list: page.list?.filter(({ id }) => id !== gone) }));

  return (
    <>
      <MedicoesPeriodo empty="Nenhuma medição encontrada" filter={filter} load={load}>
        {({ list }) =>
          list?.length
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
