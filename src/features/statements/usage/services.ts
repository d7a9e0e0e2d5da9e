/*
 * Fetches the usage statement and the data sheet of a card, and defines the shapes of both. The
 * statement request translates a month or a semester into the period of the URL, then regroups the
 * flat entries of the answer by date. The data sheet is passed on as it is received.
 */
import { formatDate } from '@/core/format';
import { apiClient, service, success } from '@/core/http';
import type { Received } from '@/core/maybe';
import type { SemestreExtrato } from '@/core/member';
import { groupsOf } from '@/core/util/lists';

/**
 * `as const` keeps the two literal types. The value is also what goes out as the `tipoExtrato`
 * query parameter.
 */
export const TipoExtrato = { SEMESTRAL: 'SEMESTRAL', MENSAL: 'MENSAL' } as const;

/** One use of the plan, as its provider billed it. */
export type LancamentoUtilizacao = Received<{
  /** "DD/MM/YYYY" */
  data?: string;
  evento?: string;
  descricao?: string;
  servico?: string;
  quantidade?: number;
  valorPago?: number;
  valorCoparticipacao?: number;
  nomePrestador?: string;
  cnes?: string;
  cpfCnpj?: string;
  cidade?: string;
}>;

export type TotalUtilizacao = Received<{
  qtdTotal?: number;
  servico?: string;
  valorTotal?: number;
  valorCoparticipacaoTotal?: number;
}>;

/** The uses of one day. */
export interface GrupoData {
  /**
   * Undefined or null for the group of entries without a date.
   */
  data: LancamentoUtilizacao['data'];
  prestador: LancamentoUtilizacao[];
}

/**
 * The answer as received, with a flat list of entries; callers get groups in its place.
 */
interface Answer {
  lancamentos?: LancamentoUtilizacao[];
  totais?: TotalUtilizacao[];
  linkDownload?: string;
}

interface Question {
  numeroBeneficiario: string;
  /**
   * Required in both cases, though a semester statement doesn't read it.
   */
  periodo: Date;
  tipoExtrato: string;
  /**
   * Supplies both ends of a semester: the first goes into the URL, the last into the query.
   */
  periodoSemestre?: SemestreExtrato;
}

/** The entries come in groups of one date, in the order of their first. */
export const getExtratoUtilizacao = service(
  '/beneficiario/app/v1/beneficiarios/{numeroBeneficiario}/utilizacoes/{periodo}',
  async (url, { numeroBeneficiario, periodo, tipoExtrato, periodoSemestre }: Question) => {
    // A semester is named by its first month, a monthly statement by the month itself: March 2024
    // gives "202403".
    const first =
      tipoExtrato === TipoExtrato.SEMESTRAL
        ? periodoSemestre?.competenciaInicial
        : formatDate(periodo, 'YYYYMM');
    // Without a semester, `competenciaFinal` is sent as an empty string. An empty answer counts as
    // `{}`, so the entries and totals may be undefined in a successful answer.
    const answer = await apiClient.get<Answer>(
      { url, vars: { numeroBeneficiario, periodo: first } },
      {
        params: { tipoExtrato, competenciaFinal: periodoSemestre?.competenciaFinal ?? '' },
        hideSupport: true,
        ifEmpty: {},
      },
    );
    // A failure goes back unchanged, before anything reads the data that it lacks.
    if (!answer.ok) return answer;
    // A group exists only because some entry formed it, so it has a first one, and that entry's
    // date stands for the whole group.
    const lancamentos = groupsOf(answer.data.lancamentos, ({ data }) => data).map(
      (prestador): GrupoData => ({ data: prestador[0].data, prestador }),
    );
    // The groups replace the flat entries under the same name, so they must come after the spread.
    // Totals and download link pass through untouched.
    return success({ ...answer.data, lancamentos });
  },
);

export type DataSheet = Received<{
  beneficiario?: { nome?: string; nascimento?: string; cns?: string; numero?: string };
  plano?: {
    registroPlano?: string;
    segmentacaoDesc?: string;
    cpt?: string;
    acomodacaoDesc?: string;
    contratacaoDesc?: string;
    areaDesc?: string;
    produto?: string;
    inicioVigencia?: string;
    contratante?: string;
    apolice?: string;
    regulamentadoDesc?: string;
    dataContratacao?: string;
    /** The longest grace periods, in days. */
    prazoAmbulatorial?: number;
    /**
     * Like the other grace periods, it loses its row on the data sheet when it is 0 or missing.
     */
    prazoHospitalar?: number;
    prazoParto?: number;
    prazoOdonto?: number;
  };
  operadora?: { registroAns?: string; contato?: string; fantasia?: string };
}>;

/**
 * Takes the card number as a plain argument, where the statement request takes an object.
 */
export const getDadosBeneficiario = service(
  '/beneficiario/app/v1/beneficiarios/{numeroCartao}/detalhes',
  (url, numeroCartao: string) => apiClient.get<DataSheet>({ url, vars: { numeroCartao } }),
);
