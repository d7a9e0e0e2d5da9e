import { saysNo, saysYes } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { ResultadoQuestionario, RetornoEnvio } from './records';

/** The answers have arrived, and the answer to them is no. */
export const isRecusado = (retorno: Maybe<RetornoEnvio>) =>
  saysNo(retorno?.data?.ok) && !saysYes(retorno?.ok);

/** A term that has to be accepted before the answers count. */
export const termoDe = (retorno: Maybe<RetornoEnvio>) =>
  retorno?.termo ??
  retorno?.data?.termo ??
  (typeof retorno?.ok === 'object' ? retorno.ok?.termo : undefined);

/** What there is to say about the answers, if anything. */
export function resultadoDe(retorno: Maybe<RetornoEnvio>): ResultadoQuestionario {
  const { feedbackUsuario, feedbacksAdicionais } = retorno?.data ?? {};
  return feedbackUsuario || feedbacksAdicionais ? (retorno?.data ?? {}) : {};
}
