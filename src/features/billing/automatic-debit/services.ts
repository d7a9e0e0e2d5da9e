import { apiClient, seenIn, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import { withRecord } from '@/core/session';
import { plain } from '../debit-account/services';
import { boletos } from '../topics';

export const SituacaoSolicitacao = { EM_ANALISE: 1, REPROVADA: 2, EM_VIGOR: 3 } as const;

export const TipoSolicitacao = { NOVA: 1, ATUALIZACAO: 2 } as const;

export type TipoDocumento = 'CPF' | 'CNPJ';

/** All that the cooperative holds about a member's automatic debit. */
export type RegistroDebito = Received<{
  /** It was asked for, or is in force. */
  habilitado?: boolean;
  solicitacao?: {
    situacao?: number;
    situacaoDesc?: string;
    datahoraSolicitacao?: string;
    protocolo?: string;
    motivoReprovado?: string;
  };
  dados?: {
    instituicao?: string;
    dia?: number;
    agencia?: string;
    conta?: string;
    nomeTitular?: string;
    tipoDocumento?: TipoDocumento;
    documento?: string;
  };
  /** The banks and the days of the month that are on offer. */
  configuracoes?: { instituicoes?: { codigo: string; descricao?: string }[]; dias?: number[] };
}>;

export interface PedidoDebito {
  instituicao: string;
  instituicaoDesc: string;
  dia: number;
  agencia: string;
  conta: string;
  nomeTitular: string;
  cpf?: string;
  cnpj?: string;
  habilitado: true;
  tipoDocumento: TipoDocumento;
  /** Of the chosen kind, with its points and hyphen. */
  documento: string;
  tipoSolicitacao: number;
}

const DEBITO = '/beneficiario/app/v1/debito-automatico/{codBeneficiario}';

export const getStatusDebitoAutomatico = service(DEBITO, (url, codBeneficiario: string) =>
  apiClient.get<RegistroDebito>({ url, vars: { codBeneficiario } }),
);

/** A change answers with the record as it is now, or with nothing. `shows` knows it in a record. */
const change = (
  url: string,
  codBeneficiario: string,
  shows: (now: RegistroDebito) => boolean,
  data?: object,
) =>
  apiClient.post<RegistroDebito | undefined>(
    { url, vars: { codBeneficiario } },
    {
      data,
      expects: 'nothing',
      ifLost: seenIn(
        () => getStatusDebitoAutomatico(codBeneficiario),
        (now) => shows(now) && now,
      ),
    },
  );

const ACCOUNT = ['instituicao', 'dia', 'agencia', 'conta', 'nomeTitular', 'documento'] as const;

const isExamined = ({ habilitado, solicitacao, dados }: RegistroDebito, pedido: PedidoDebito) =>
  habilitado === true &&
  solicitacao?.situacao === SituacaoSolicitacao.EM_ANALISE &&
  ACCOUNT.every((field) => plain(dados?.[field]) === plain(pedido[field]));

const isOff = ({ habilitado }: RegistroDebito) => !habilitado;

export const solicitarDebitoAutomatico = service(
  DEBITO,
  (url, cartao: string, pedido: PedidoDebito) =>
    change(url, cartao, (now) => isExamined(now, pedido), pedido),
  { changes: boletos },
);

/** The member's record says how their bills are paid. */
const end = (url: string, cartao: string, data?: object) =>
  withRecord(change(url, cartao, isOff, data));

/** Withdraws a request that is examined or was refused. */
export const deleteSolicitacaoDebitoAutomatico = service(
  `${DEBITO}/cancelar`,
  (url, cartao: string) => end(url, cartao),
  { changes: boletos },
);

/** Switches off a debit that is in force. */
export const cancelamentoDebitoAutomatico = service(
  DEBITO,
  (url, cartao: string) => end(url, cartao, { habilitado: false }),
  { changes: boletos },
);
