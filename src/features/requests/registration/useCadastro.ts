import { useLoad } from '@/core/hooks';
import { type ApiError, AS_SHOWN, isDenied, type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { theOnly } from '@/core/util/lists';
import {
  type DadosCadastro,
  SituacaoAlteracaoCadastral as Situacao,
  type SolicitacaoAnalise,
} from './records';
import { getBeneficiarios } from './services';
import { cadastros } from './topics';

/** Looks it up among the family's records of today. Who may not read them hears nothing of that. */
async function renewed<T>(find: (list: DadosCadastro[]) => Maybe<T>, unknown: Outcome<T>) {
  const hide = (_: string, error: ApiError) => isDenied(error);
  const list = await getBeneficiarios({ hideSupport: hide, hideToast: hide });
  if (!list.ok) return isDenied(list.error) ? unknown : list;
  const now = find(list.data);
  return now ? success(now) : unknown;
}

/** As it is now or, where nobody can say, as it was read. Without a number nothing tells it from others. */
export const getCadastro = (read: DadosCadastro, unknown: Outcome<DadosCadastro> = success(read)) =>
  renewed(
    (list) => theOnly(list, ({ numero }) => Boolean(numero) && numero === read.numero),
    unknown,
  );

/** A returned request. Once it is corrected, there is nothing more to be read of it. */
type Devolvida = SolicitacaoAnalise & { isCorrected?: boolean };

export const getDevolvida = (read: Devolvida, unknown: Outcome<Devolvida> = success(read)) =>
  renewed<Devolvida>(
    (list) =>
      list
        .filter(({ situacao }) => situacao === Situacao.ALTERACAO_REPROVADA)
        .map(({ solicitacaoAnalise }) => solicitacaoAnalise)
        .find((each) => each?.idSolicitacao === read.idSolicitacao) ?? {
        ...read,
        isCorrected: true,
      },
    unknown,
  );

/**
 * Somebody's record as it is now, beginning with the one that a screen was opened with. What the
 * unblocking of a card has answered counts as it is, whatever the family's records say or lack.
 */
export const useCadastro = (opened: DadosCadastro, isOfUnblocking?: boolean) =>
  useLoad(
    async (read: DadosCadastro) => (isOfUnblocking ? AS_SHOWN : getCadastro(read, AS_SHOWN)),
    [opened],
    { of: cadastros, given: opened },
  );

/** In the same way a request that the staff returned. */
export const useDevolvida = (opened: Devolvida, isOfUnblocking?: boolean) =>
  useLoad(
    async (read: Devolvida) => (isOfUnblocking ? AS_SHOWN : getDevolvida(read, AS_SHOWN)),
    [opened],
    { of: cadastros, given: opened },
  );
