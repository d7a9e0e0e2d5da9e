import type { Received } from '@/core/maybe';

export type HorarioAtendimento = Received<{
  /** "08:00:00", as the end is. */
  horarioInicio?: string;
  horarioFim?: string;
  ativo?: boolean;
}>;

/** The week, from Sunday on. */
export type Horarios = Received<{
  DOMINGO?: HorarioAtendimento;
  SEGUNDA?: HorarioAtendimento;
  TERCA?: HorarioAtendimento;
  QUARTA?: HorarioAtendimento;
  QUINTA?: HorarioAtendimento;
  SEXTA?: HorarioAtendimento;
  SABADO?: HorarioAtendimento;
}>;

export type LinhaCuidadoChat = Received<{
  id: number | string;
  titulo?: string;
  /** The cooperative whose care team answers. */
  nomeSingular?: string;
  horarios?: Horarios;
}>;

/** What a conversation is about. */
export interface AssuntoChat {
  nome: string;
  /** As the back end calls it; none where it named a subject that isn't offered. */
  valor: string | null;
}

export type OpcoesAtendimento = Received<{
  linhasCuidado?: LinhaCuidadoChat[];
  assuntos?: AssuntoChat[];
}>;

export type UltimoAtendimento = Received<{
  codigo?: string;
  assunto?: string;
  /** "ABERTO" or "EM_ATENDIMENTO" while it goes on. */
  situacao?: string;
}>;

export type MensagemHistorico = Received<{
  mensagem?: string;
  /** "COLABORADOR" is the care team, "SISTEMA" what closes a chat that has gone quiet. */
  origem?: string;
  /** In UTC, without saying so. */
  tsCriacao?: string;
  protocolo?: number | string;
  /** Only the first one counts. */
  anexos?: { id?: number | string; mimetype?: string }[];
}>;

/** What arrives over the open line. */
export type ChatMonitoramentoSocketMessage = Received<{
  tipo?: string;
  /** "CLIENTE" is the member. */
  origem?: string;
  mensagem?: string;
  /** What clocks show in Brasília. */
  tsCriacao?: {
    year: number;
    monthValue: number;
    dayOfMonth: number;
    hour: number;
    minute: number;
  };
  situacao?: string;
  protocolo?: number | string;
  anexos?: { fileContents?: string; mimetype?: string }[];
}>;
