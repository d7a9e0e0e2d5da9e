import { useLoad } from '@/core/hooks';
import { dispatch, useAppSelector } from '@/core/store';
import { getResumoMedicoes, timeline } from '@/features/timeline';
import { setMedicoesTimeline } from '../slice';

/** The latest measurement of each kind: at first as the phone last saw them, if it ever did. */
export function useResumo() {
  const kept = useAppSelector(({ medicoes }) => medicoes);
  const seen = Object.keys(kept).length > 0 ? kept : undefined;
  return useLoad(getResumoMedicoes, [], {
    of: timeline,
    isShared: true,
    seen,
    save: (resumo) => dispatch(setMedicoesTimeline(resumo)),
  });
}
