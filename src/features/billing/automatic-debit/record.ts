import { digitsOf, formatDate } from '@/core/format';
import { type RegistroDebito, SituacaoSolicitacao, type TipoDocumento } from './services';

const { EM_VIGOR } = SituacaoSolicitacao;

/** Where nothing was asked for in the app, the debit was agreed on elsewhere, as on paper. */
export const isInForce = ({ habilitado, solicitacao }: RegistroDebito) =>
  Boolean(habilitado) && (solicitacao?.situacao ?? EM_VIGOR) === EM_VIGOR;

/** Of the account's holder, which is the member unless the record says otherwise. */
export const documentKindOf = ({ dados }: RegistroDebito): TipoDocumento =>
  dados?.tipoDocumento ?? (digitsOf(dados?.documento).length > 11 ? 'CNPJ' : 'CPF');

/** The bank of the account on file, while it is among those on offer. */
export const bankOf = ({ configuracoes, dados }: RegistroDebito) =>
  configuracoes?.instituicoes?.find(({ codigo }) => codigo === dados?.instituicao);

export const dayOfRequest = ({ solicitacao }: RegistroDebito) =>
  formatDate(solicitacao?.datahoraSolicitacao, 'DD/MM/YYYY');
