import { useState } from 'react';
import { type Dia, toDia, validDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { dispatch, useAppSelector } from '@/core/store';
import {
  buscaTimelineInteira,
  getResumoMedicoes,
  momentoDe,
  type RegistroTimeline,
  TIMEZONE,
  timeline,
} from '@/features/timeline';
import { passosDe } from '../passos';
import { setMedicoesTimeline, setSomaDoDia } from '../slice';
import { sonoDe } from '../sono';

/** What counts by the day. */
const SOMAS = { passos: passosDe, sono: sonoDe };

async function buscaSoma(atributo: keyof typeof SOMAS, dia: Dia) {
  const outcome = await buscaTimelineInteira({
    atributo,
    timezone: TIMEZONE,
    dataInicio: dia,
    pageSize: 100,
  });
  return outcome.ok ? success(SOMAS[atributo](outcome.data)) : outcome;
}

/** All of the day that the latest record is of. */
function useSomaDoDia(atributo: keyof typeof SOMAS, latest: Maybe<RegistroTimeline>) {
  const moment = latest && validDate(momentoDe(latest));
  const dia = moment && toDia(moment);
  const seen = useAppSelector(({ somasDoDia }) => somasDoDia[atributo]);
  return useLoad(buscaSoma, dia && [atributo, dia], {
    of: timeline,
    isShared: true,
    seen: dia && seen?.[dia],
    save: (valor) => dia && dispatch(setSomaDoDia({ [atributo]: { [dia]: valor } })),
  });
}

/**
 * The latest measurement of each kind: at first as the phone last saw them, if it ever did. Where
 * they can't be had, a new one can be measured all the same. Steps and sleep count by the day, and
 * the summary has the last of them alone: the others don't wait for their sums.
 */
export function useResumo() {
  const kept = useAppSelector(({ medicoes }) => medicoes);
  const resumo = useLoad(getResumoMedicoes, [], {
    of: timeline,
    isShared: true,
    seen: kept,
    save: (latest) => dispatch(setMedicoesTimeline(latest)),
  });
  const isFirstTry = resumo.askedAt === undefined;
  // It counts until the next answer.
  const [hadFailed, setHadFailed] = useState(false);
  const hasFailed = resumo.error !== undefined || (hadFailed && resumo.isLoading);
  if (hasFailed !== hadFailed) setHadFailed(hasFailed);
  const data = isFirstTry && Object.keys(kept).length === 0 ? undefined : resumo.data;
  const { passos, sono } = data ?? {};
  const somaPassos = useSomaDoDia('passos', passos);
  const somaSono = useSomaDoDia('sono', sono);
  const loads = [resumo, somaPassos, somaSono];

  return {
    ...resumo,
    data: data && {
      ...data,
      passos: passos && { ...passos, valor: somaPassos.data },
      sono: sono && { ...sono, valor: somaSono.data },
    },
    /** What is missing may be there all the same. */
    isIncomplete: hasFailed && resumo.isOutdated,
    error: loads.find(({ error }) => error)?.error,
    isOutdated: resumo.isOutdated || Boolean(somaPassos.error ?? somaSono.error),
    reload: async () => void (await Promise.all(loads.map(({ reload }) => reload()))),
  };
}
