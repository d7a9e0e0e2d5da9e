import { type Dia, toDia, validDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { dispatch, useAppSelector } from '@/core/store';
import {
  buscaTimelineInteira,
  getResumoMedicoes,
  momentoDe,
  TIMEZONE,
  timeline,
} from '@/features/timeline';
import { passosDe } from '../passos';
import { setMedicoesTimeline, setPassosDoDia } from '../slice';

async function buscaPassos(dia: Dia) {
  const outcome = await buscaTimelineInteira({
    atributo: 'passos',
    timezone: TIMEZONE,
    dataInicio: dia,
    pageSize: 100,
  });
  return outcome.ok ? success(passosDe(outcome.data)) : outcome;
}

/**
 * The latest measurement of each kind: at first as the phone last saw them, if it ever did. Steps
 * count by the day, and the summary has the last few alone: the others don't wait for their sum.
 */
export function useResumo() {
  const kept = useAppSelector(({ medicoes }) => medicoes);
  const seen = Object.keys(kept).length > 0 ? kept : undefined;
  const resumo = useLoad(getResumoMedicoes, [], {
    of: timeline,
    isShared: true,
    seen,
    save: (latest) => dispatch(setMedicoesTimeline(latest)),
  });
  const passos = resumo.data?.passos;
  const moment = passos && validDate(momentoDe(passos));
  const dia = moment && toDia(moment);
  const doDia = useLoad(buscaPassos, dia && [dia], {
    of: timeline,
    isShared: true,
    seen: useAppSelector(({ passosDoDia }) => (dia ? passosDoDia[dia] : undefined)),
    save: (valor) => dia && dispatch(setPassosDoDia({ [dia]: valor })),
  });

  return {
    ...resumo,
    data: passos ? { ...resumo.data, passos: { ...passos, valor: doDia.data } } : resumo.data,
    error: resumo.error ?? doDia.error,
    isOutdated: resumo.isOutdated || doDia.error !== undefined,
    reload: async () => void (await Promise.all([resumo.reload(), doDia.reload()])),
  };
}
