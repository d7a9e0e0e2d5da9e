import { useState } from 'react';
import type { Dia } from '@/core/format';
import { usePagedList } from '@/core/hooks';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type PaginaTimeline, type RegistroTimeline, timeline } from '@/features/timeline';
import { buscaOcorrencias, cameForMes } from '../services';
import { type FiltroOcorrencias, removeOcorrencia, setOcorrencias } from '../slice';

const idOf = ({ id }: RegistroTimeline) => id;

/** The member's occurrences: at once the latest that the phone last saw, and then as they are. */
export function useOcorrencias(filtro: FiltroOcorrencias, mes: Dia | undefined) {
  const dispatch = useAppDispatch();
  const kept = useAppSelector(({ ocorrencias }) => ocorrencias[filtro]);
  /** Whichever list shows by then: what the phone last saw, or an answer from before. */
  const [deleted, setDeleted] = useState<number[]>([]);

  const list = usePagedList(buscaOcorrencias, [filtro, mes], {
    of: timeline,
    idOf,
    keep: cameForMes(mes),
    // The phone keeps the latest ones alone: a long history would be written anew with every page.
    ...(!mes && {
      seen: kept?.list?.length ? kept : undefined,
      save: (data: PaginaTimeline) => dispatch(setOcorrencias({ key: filtro, data })),
    }),
  });

  function remove(gone: number) {
    setDeleted((before) => [...before, gone]);
    dispatch(removeOcorrencia(gone));
  }

  return { ...list, data: list.data?.filter(({ id }) => !deleted.includes(id)), remove };
}
