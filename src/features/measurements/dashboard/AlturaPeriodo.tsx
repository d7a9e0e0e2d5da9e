import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import {
  buscaTimeline,
  getRecordsGroupByDate,
  type RegistroTimeline,
  timeline,
} from '@/features/timeline';
import { DeleteModal } from '@/features/timeline/components';
import { Load } from '@/ui/kit/Load';
import { MedicaoListItem } from '../records/MedicaoListItem';
import { type PeriodoProps, SemMedicoes, Waiting } from './GraficoPeriodo';

const SHOWN = 3;

/** The latest heights of a period: they change too seldom for a chart. */
export function AlturaPeriodo({ consulta, filter }: PeriodoProps) {
  const [doomed, setDoomed] = useState<RegistroTimeline>();
  const load = useLoad(buscaTimeline, [{ ...consulta, pageSize: SHOWN }, 0], { of: timeline });
  return (
    <>
      {filter}
      <Load block="as medições" load={load} skeleton={<Waiting />}>
        {({ list }) =>
          list?.length ? (
            getRecordsGroupByDate(list).map((record) => (
              <MedicaoListItem key={record.id} onDelete={setDoomed} record={record} />
            ))
          ) : (
            <SemMedicoes text="Nenhuma medição encontrada" />
          )
        }
      </Load>
      <DeleteModal onClose={() => setDoomed(undefined)} registro={doomed} />
    </>
  );
}
