import { useEffect } from 'react';
import type { Dia } from '@/core/format';
import { type Paged, usePagedList } from '@/core/hooks';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type RegistroTimeline, timeline } from '@/features/timeline';
import { buscaOcorrencias } from '../services';
import { type FiltroOcorrencias, resetOcorrenciasToInitialState } from '../slice';

const idOf = ({ id }: RegistroTimeline) => id;

/** The member's occurrences: at once the latest that the phone last saw, and then as they are. */
export function useOcorrencias(
  filtro: FiltroOcorrencias,
  mes: Dia | undefined,
): Paged<RegistroTimeline> {
  const dispatch = useAppDispatch();
  const kept = useAppSelector(({ ocorrencias }) => ocorrencias[filtro]);
  const list = usePagedList(buscaOcorrencias, [filtro, mes], { of: timeline, idOf });

  // Every occurrence stands in two lists: its kind's, and that of all.
  useEffect(() => timeline.onChange(() => dispatch(resetOcorrenciasToInitialState())), [dispatch]);

  if (list.data || mes || !kept?.list?.length) return list;
  const hasMore = (kept.totalPages ?? 0) > 1;
  return {
    ...list,
    data: kept.list,
    isOutdated: true,
    // What the phone doesn't have is missing, not absent.
    hasMore,
    moreError: hasMore ? list.error : undefined,
    loadMore: () => void list.reload(),
  };
}
