import { toDia, validDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { keepAsker, type Outcome, success } from '@/core/http';
import { dispatch, useAppSelector } from '@/core/store';
import {
  buscaTimelineInteira,
  getResumoMedicoes,
  momentoDe,
  type ResumoMedicoes,
  TIMEZONE,
  timeline,
} from '@/features/timeline';
import { passosDe } from '../passos';
import { setMedicoesTimeline } from '../slice';

/** The summary has the latest steps alone, but they count by the day. */
async function carregarResumo(): Promise<Outcome<ResumoMedicoes>> {
  const ask = keepAsker();
  const latest = await getResumoMedicoes();
  const passos = latest.ok && latest.data.passos;
  const moment = passos && validDate(momentoDe(passos));
  if (!moment) return latest;

  const outcome = await ask(() =>
    buscaTimelineInteira({
      atributo: 'passos',
      timezone: TIMEZONE,
      dataInicio: toDia(moment),
      pageSize: 100,
    }),
  );
  if (!outcome.ok) return outcome;
  // Where the back end counts its days, the latest ones may fall into another.
  const valor = passosDe(outcome.data) || passos.valor;
  return success({ ...latest.data, passos: { ...passos, valor } });
}

/** The latest measurement of each kind: at first as the phone last saw them, if it ever did. */
export function useResumo() {
  const kept = useAppSelector(({ medicoes }) => medicoes);
  const seen = Object.keys(kept).length > 0 ? kept : undefined;
  return useLoad(carregarResumo, [], {
    of: timeline,
    isShared: true,
    seen,
    save: (resumo) => dispatch(setMedicoesTimeline(resumo)),
  });
}
