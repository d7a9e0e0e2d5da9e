/*
 * Loads the declaration of a year and has it sent by e-mail. A successful answer is reshaped on
 * the way to the screen, its flat list of bills becoming one entry for each month; a failure is
 * passed on as it came.
 */
import { apiClient, service, success } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import { getState } from '@/core/store';
import { groupsOf } from '@/core/util/lists';

/** One member's part of a bill. */
export type Parcela = Received<{
  nomeBeneficiario?: string;
  responsavelFinanceiro?: boolean;
  valor?: number;
  numeroCartao?: string;
}>;

/** Its month and days begin with the year; what stands between the numbers varies. */
export type FaturaPaga = Received<{
  mes?: string;
  fatura?: string;
  vencimento?: string;
  pagamento?: string;
  desconto?: number;
  acrescimo?: number;
  valor?: number;
  detalhamento?: Parcela[];
}>;

export interface FaturasDoMes {
  mes: Maybe<string>;
  list: FaturaPaga[];
}

interface Declaracao {
  corviaDesc?: string;
  cnpj?: string;
  responsavel?: string;
  docResponsavel?: string;
  mensagem?: string;
  faturas?: FaturaPaga[];
}

/**
 * A group takes its month from its first bill, which can speak for the rest because they were
 * grouped by that same field. Two bills of "2024-01" followed by one of "2024-02" give two
 * entries, with lists of two and one.
 */
const byMonth = (faturas: Maybe<FaturaPaga[]>): FaturasDoMes[] =>
  groupsOf(faturas, ({ mes }) => mes).map((list) => ({ mes: list[0].mes, list }));

export const getDeclaracao = service(
  '/beneficiario/app/v1/beneficiarios/quitacao/{periodo}',
  async (url, periodo: number) => {
    const answer = await apiClient.get<Declaracao>({ url, vars: { periodo } }, { ifEmpty: {} });
    return answer.ok ? success({ ...answer.data, faturas: byMonth(answer.data.faturas) }) : answer;
  },
);

export const sendEmailDeclaracao = service(
  '/beneficiario/app/v1/beneficiarios/quitacao/email',
  (url, email: string, competencia: string) => {
    // Read when the e-mail is sent, so the card and the code are those in the store at that
    // moment. If either is missing its field is undefined, and nothing throws.
    const { usuario, singular } = getState().beneficiario;
    const data = { email, competencia, numero: usuario?.cartao, corvia: singular?.codigo };
    return apiClient.post(url, { data, expects: 'nothing', ifLost: 'again' });
  },
);
