import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { theOnly } from '@/core/util/lists';
import {
  type DadosCadastro,
  SituacaoAlteracaoCadastral as Situacao,
  type SolicitacaoAnalise,
} from './records';
import { getBeneficiarios } from './services';
import { cadastros } from './topics';

/** Looks it up among the family's records of today. What stands there no longer is as it was. */
async function renewed<T>(opened: T, find: (list: DadosCadastro[]) => Maybe<T>, gone = opened) {
  const list = await getBeneficiarios();
  return list.ok ? success(find(list.data) ?? gone) : list;
}

/** Without a number nothing tells it from others, and it stays as it was opened. */
export const getCadastro = (opened: DadosCadastro) =>
  renewed(opened, (list) =>
    theOnly(list, ({ numero }) => Boolean(numero) && numero === opened.numero),
  );

/** Somebody's record as it is now, beginning with the one that a screen was opened with. */
export const useCadastro = (opened: DadosCadastro) =>
  useLoad(getCadastro, [opened], { of: cadastros, given: opened });

/** A returned request. Once it is corrected, there is nothing more to be read of it. */
type Devolvida = SolicitacaoAnalise & { isCorrected?: boolean };

export const getDevolvida = (opened: Devolvida) =>
  renewed<Devolvida>(
    opened,
    (list) =>
      list
        .filter(({ situacao }) => situacao === Situacao.ALTERACAO_REPROVADA)
        .map(({ solicitacaoAnalise }) => solicitacaoAnalise)
        .find((each) => each?.idSolicitacao === opened.idSolicitacao),
    { ...opened, isCorrected: true },
  );

/** In the same way a request that the staff returned. */
export const useDevolvida = (opened: Devolvida) =>
  useLoad(getDevolvida, [opened], { of: cadastros, given: opened });
