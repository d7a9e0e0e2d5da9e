import { useState } from 'react';
import { dateUsToDate, instantOf, validDate } from '@/core/format';
import { useToday } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import type { SemestreExtrato } from '@/core/member';
import { useSingular } from '@/core/slices';
import { TipoExtrato } from './services';

export interface Choice {
  mes?: Date;
  semestre?: SemestreExtrato;
}

const monthOf = (text: Maybe<string>) =>
  /^\d{6}$/.test(text ?? '') ? validDate(dateUsToDate(`${text}01`)) : undefined;

/** The month or semester whose statement is shown; at first that month, or the first semester. */
export function usePeriodo(first: Maybe<string>) {
  const singular = useSingular();
  const today = instantOf(useToday());
  const [choice, setChoice] = useState<Choice>(() => ({ mes: monthOf(first) }));
  const tipoExtrato = singular?.tipoExtratoUtilizacao || TipoExtrato.MENSAL;
  const semestres = singular?.semestres ?? [];

  return {
    tipoExtrato,
    isSemestral: tipoExtrato === TipoExtrato.SEMESTRAL,
    semestres,
    mes: choice.mes ?? today,
    semestre: choice.semestre ?? semestres[0],
    choose: (next: Choice) => setChoice({ ...choice, ...next }),
  };
}
