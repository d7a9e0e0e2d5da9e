import type { Received } from '@/core/maybe';

/** Whether a dose was taken, was forgotten, or is still to be answered for. */
export type SituacaoAgendamentoMedicamento = 'CONFIRMADO' | 'IGNORADO' | 'PENDENTE';

/** One dose on the day that was asked for. */
export type AgendamentoMedicamento = Received<{
  id?: string;
  /** Without it the dose can't be marked. */
  idMedicamento?: number;
  /** "13:10:00" */
  dataHoraInicio?: string;
  dosagem?: number;
  unidadeDosagem?: string;
  nome?: string;
  /** None counts as "PENDENTE". */
  situacao?: SituacaoAgendamentoMedicamento;
}>;

export type Medicamento = Received<{
  id?: string;
  idUsuario?: number;
  /** These two are date-times without a zone, and the other dates are days. */
  dataInclusao?: string;
  dataAlteracao?: string;
  excluido?: boolean;
  idUsuarioInclusao?: number;
  idUsuarioAlteracao?: number;
  nome?: string;
  generico?: string;
  dosagem?: number;
  unidadeDosagem?: string;
  via?: string;
  viaDescricao?: string;
  /** The first day in the agenda. */
  dataAgendamento?: string;
  dataHoraInicio?: string;
  dataValidade?: string;
  intervalo?: number;
  tipoIntervalo?: string;
  numeroDias?: number;
  /** In days. */
  duracao?: number;
  /** It stands in the agenda. */
  usoContinuo?: boolean;
  notificar?: boolean;
  /** Minutes before the dose. */
  tempoNotificacao?: number;
  lembreteFimQtde?: number;
  qtdeAtual?: number;
  preco?: number;
  ondeAdquiriu?: string;
  motivo?: string;
  observacoes?: string;
}>;

export type ReceitaMedica = Received<{
  id?: number | string;
  nome?: string;
  /** Addresses, or pictures on this phone. */
  anexos?: (string | { uri: string })[];
}>;
