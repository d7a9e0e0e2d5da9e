import { apiClient, service, success } from '@/core/http';
import type { Received } from '@/core/maybe';
import { groupsOf } from '@/core/util/lists';

/** One service that the contract is charged for. */
export type LancamentoCoparticipacao = Received<{
  /** Card and name of who used it. */
  numero?: string;
  nome?: string;
  descricao?: string;
  valorCoparticipacao?: number;
  /** The day, as it is to be shown. */
  atendimento?: string;
  evento?: string;
  nomePrestador?: string;
  quantidade?: number;
  doc?: string;
}>;

/** What one member used. */
export interface GrupoBeneficiario extends Pick<LancamentoCoparticipacao, 'numero' | 'nome'> {
  prestador: LancamentoCoparticipacao[];
}

interface Answer {
  total?: number;
  linkDownload?: string;
  lancamentos?: LancamentoCoparticipacao[];
}

/** `periodo` is "YYYYMM". The entries come in groups of one member, in the order of their first. */
export const getExtratoCoparticipacao = service(
  '/beneficiario/app/v1/beneficiarios/{numeroCartao}/coparticipacao/{periodo}',
  async (url, numeroCartao: string, periodo: string) => {
    const vars = { numeroCartao, periodo };
    const answer = await apiClient.get<Answer>({ url, vars }, { ifEmpty: {} });
    if (!answer.ok) return answer;
    const lancamentos = groupsOf(answer.data.lancamentos, ({ numero }) => numero).map(
      (prestador): GrupoBeneficiario => {
        const [{ numero, nome }] = prestador;
        return { numero, nome, prestador };
      },
    );
    return success({ ...answer.data, lancamentos });
  },
);
