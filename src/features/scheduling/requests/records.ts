import type { Received } from '@/core/maybe';

/** Ids are numbers in an answer and texts in a notification. */
type Id = number | string;

export type CidadeAgenda = Received<{
  cdCidade: number;
  cdEstado: number;
  txCidade?: string;
  txSiglaEstado?: string;
  txCodigoIbge?: string;
}>;

export type EspecialidadeAgenda = Received<{ cdEspecialidade: number; txEspecialidade?: string }>;

/** A doctor and the office that takes their requests. */
export type MedicoAgenda = Received<{
  txNomeCooperado?: string;
  /** Not always a text. */
  txEspecialidade?: unknown;
  txRazaoSocial?: string;
  cdSingular?: string;
  cdLocalAtendimento?: number;
  cdAtendimentoLogin?: number;
  cdLogin?: number;
  cdCooperado?: number;
  txEnderecoLogin?: string;
  txNumEnderecoLogin?: string;
  txComplementoEnderecoLogin?: string;
  txBairroLogin?: string;
  txCidade?: string;
  txSiglaEstado?: string;
  nrLatitude?: number;
  nrLongitude?: number;
}>;

/** One request for an appointment. */
export type SolicitacaoAgenda = Received<{
  cdInternoAtendimento: Id;
  cdInternoPaciente?: Id;
  txNumCarteira?: string;
  txNomeBeneficiario?: string;
  txDescEspecialidade?: string;
  /** Doctors asked. */
  qtTotal?: number;
  qtRespostaAgendamento?: number;
  qtRecusados?: number;
  qtAgendamentoProposto?: number;
  /** Proposals that the member accepted and the office has yet to confirm. */
  temAgendamentoAceite?: number;
  /** Appointments that the office confirmed. */
  temAgendamento?: number;
  qtCanceladosApp?: number;
  permitidoCancelamento?: boolean;
}>;

/** The requests of a whole family, and the texts of their badges. */
export type ListaAgenda = Received<{
  listEmAndamento?: SolicitacaoAgenda[];
  txAgendaConfirmadaClinica?: string;
  txAgendaConfirmadaBenefic?: string;
  txAgendaIndisponivelClinica?: string;
  txAguardoRetornoClinica?: string;
  txAgendaComretornoClinica?: string;
}>;

/** One doctor's answer to a request. */
export type RetornoAgenda = MedicoAgenda &
  Received<{
    txSiglaSituacaoAtendimento?: string;
    dtAgendamentoProposto?: string;
    /** Says that another doctor has taken the appointment over. */
    txCredenciadoAlteradoRemanejamentoAgenda?: string;
  }>;

export type TextosRetorno = Received<{
  txAgendamentoConfirmado?: string;
  txAguardoConfirmacaoClinica?: string;
  txOfertaAgendaClinica?: string;
  txAgendanaodisponivelClinica?: string;
  txOfertaSemrespostaClinica?: string;
  txOfertaIndisponivelClinica?: string;
  txAgendamentoDesconsiderado?: string;
}>;

export type DadosAgenda = TextosRetorno &
  Received<{
    txNomeBeneficiario?: string;
    txDescEspecialidade?: string;
    cdEspecialidade?: number;
    listAgendas?: RetornoAgenda[];
  }>;
