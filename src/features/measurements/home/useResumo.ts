import { useLoad } from '@/core/hooks';
import { dispatch, useAppSelector } from '@/core/store';
import { getResumoMedicoes, timeline } from '@/features/timeline';
import { setMedicoesTimeline } from '../slice';

async function carregarResumo() {
  const outcome = await getResumoMedicoes();
  if (outcome.ok) dispatch(setMedicoesTimeline(outcome.data));
  return outcome;
}

/** The latest measurement of each kind: at first as the phone last saw them, if it ever did. */
export function useResumo() {
  const kept = useAppSelector(({ medicoes }) => medicoes);
  const seen = Object.keys(kept).length > 0 ? kept : undefined;
  return useLoad(carregarResumo, [], { of: timeline, isShared: true, seen });
}
