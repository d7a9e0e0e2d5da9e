import { formatDate } from '@/core/format';
import { type RegistroDebito, SituacaoSolicitacao } from './services';

export const isInForce = ({ habilitado, solicitacao }: RegistroDebito) =>
  Boolean(habilitado) && solicitacao?.situacao === SituacaoSolicitacao.EM_VIGOR;

/** The bank of the account on file, while it is among those on offer. */
export const bankOf = ({ configuracoes, dados }: RegistroDebito) =>
  configuracoes?.instituicoes?.find(({ codigo }) => codigo === dados?.instituicao);

export const dayOfRequest = ({ solicitacao }: RegistroDebito) =>
  formatDate(solicitacao?.datahoraSolicitacao, 'DD/MM/YYYY');
