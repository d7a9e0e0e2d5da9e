import { formataTextoParaComparacao } from '@/core/format';
import { apiClient, seenIn, service } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import { boletos } from '../topics';

export const SituacaoDebitoEmContaEnum = { EM_ANALISE: 0, APROVADO: 1, REPROVADO: 2 } as const;

/** The latest request to debit another account. Without `situacao` there is none. */
export type SituacaoDebitoAutomatico = Received<{
  situacao?: number;
  situacaoDescricao?: string;
  /** The cooperative's answer, once it has decided. */
  textoRetorno?: string;
  dataPrevistaRetorno?: string;
  nomeInstituicao?: string;
  agencia?: string;
  conta?: string;
  dataHoraSolicitacao?: string;
  protocolo?: string;
}>;

export const hasRequest = (
  record: Maybe<SituacaoDebitoAutomatico>,
): record is SituacaoDebitoAutomatico => record?.situacao != null;

export type InstituicaoFinanceira = Received<{
  codigo: string;
  descricao?: string;
  /** The bank takes direct debit. */
  debitoConta?: boolean;
}>;

export interface ContaDebito {
  instituicao: string;
  agencia: string;
  conta: string;
}

export const getInstituicoesFinanceiras = service(
  '/beneficiario/app/v1/instituicoes/{codigoSingular}',
  (url, codigoSingular: string) =>
    apiClient.list<InstituicaoFinanceira>({ url, vars: { codigoSingular } }),
);

export const getSituacaoDebitoAutomatico = service(
  '/beneficiario/app/v1/debito-automatico/resposta/{cartao}',
  (url, cartao: string) =>
    apiClient.get<SituacaoDebitoAutomatico>({ url, vars: { cartao } }, { ifEmpty: {} }),
);

/** The back end may write in capitals, with other signs or with zeros ahead what was sent. */
export const plain = (value: unknown) =>
  formataTextoParaComparacao(String(value ?? '')).replace(/^0+|[^a-z\d ]/g, '');

/** One at a time is examined. It names the bank by its name, and the form by its code. */
const isExamined = ({ situacao, agencia, conta }: SituacaoDebitoAutomatico, asked: ContaDebito) =>
  situacao === SituacaoDebitoEmContaEnum.EM_ANALISE &&
  plain(agencia) === plain(asked.agencia) &&
  plain(conta) === plain(asked.conta);

export const postAlteracaoContaDebito = service(
  '/beneficiario/app/v1/debito-automatico/{cartao}/solicitar',
  (url, cartao: string, data: ContaDebito) =>
    apiClient.post<{ textoRetorno?: string }>(
      { url, vars: { cartao } },
      {
        data,
        ifEmpty: {},
        ifLost: seenIn(
          () => getSituacaoDebitoAutomatico(cartao),
          (now) => isExamined(now, data) && now,
        ),
      },
    ),
  { changes: boletos },
);
