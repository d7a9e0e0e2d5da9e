// The same calls serve co-payments and costs: the back end knows from the card which it pays.
import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import { type Procedimento, SIMULACOES } from '../procedures/services';

/** Amounts are in reais. That of a simulation's procedure is for its whole quantity. */
export type ProcedimentoComValor = Received<{
  evento?: string;
  descricao?: string;
  qtde?: number;
  valorCoparticipacao?: number;
}>;

export type Preestabelecidos = Received<{
  possuiCoparticipacao?: boolean;
  preestabelecidos?: ProcedimentoComValor[];
}>;

export type GuiaLiberada = Received<{
  protocolo?: string;
  autorizacao?: string;
  ultimaAtualizacao?: string;
  solicitante?: { nome?: string; sexo?: string };
}>;

export type Simulacao = Received<{
  eventos?: ProcedimentoComValor[];
  /** The most that the member will pay. */
  valorTotal?: number;
  mensagem?: string;
  protocolo?: string;
}>;

export type ItemSimulacao = Procedimento & { qtde: number };

export const getSimularCoparticipacao = service(
  `${SIMULACOES}/{cartao}/pre-estabelecido`,
  (url, cartao: string) =>
    apiClient.get<Preestabelecidos>({ url, vars: { cartao } }, { ifEmpty: {} }),
);

export const getGuiasLiberadas = service(
  `${SIMULACOES}/{cartao}/autorizacoes`,
  (url, cartao: string) => apiClient.list<GuiaLiberada>({ url, vars: { cartao } }),
);

export const getDetalhesSimulacaoGuiaLiberada = service(
  `${SIMULACOES}/autorizacao`,
  (url, beneficiario: string, autorizacao: string) =>
    apiClient.ask<Simulacao>(url, { data: { beneficiario, autorizacao } }),
);

export const getSimulacao = service(
  SIMULACOES,
  (url, beneficiario: string, eventos: ItemSimulacao[]) =>
    apiClient.ask<Simulacao>(url, { data: { beneficiario, eventos } }),
);
