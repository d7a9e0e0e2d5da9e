import type { Received } from '@/core/maybe';

export const PROTOCOLO_CONCLUIDO = 'CONCLUIDO';
export const PROTOCOLO_EM_ANDAMENTO = 'EM_ANDAMENTO';

/** One contact with the customer service, "SAC", or the ombudsman, "OUVIDORIA". */
export type Protocolo = Received<{
  protocolo?: string;
  tipo?: string;
  /** PENDENTE, EM_ANDAMENTO, CANCELADO or CONCLUIDO. */
  status?: string;
  statusDescricao?: string;
  motivo?: string;
  categoria?: string;
  assunto?: string;
  /** In the member's own words. */
  manifesto?: string;
  dataHoraContato?: string;
  beneficiario?: { nome?: string; telefone?: string; email?: string; endereco?: string };
  conclusao?: string;
  /** By the keys under which the back end keeps them. */
  fotos?: { url?: string }[];
  /** It has gone on to the ombudsman. */
  flagEnviadoOuvidoria?: boolean;
}>;

export type Opcao = Received<{ id?: number; descricao?: string }>;
export type Motivo = Opcao & Received<{ categorias?: Opcao[] }>;

/** What protocols can be searched by. */
export type FiltrosBusca = Received<{ tipos?: Opcao[]; motivos?: Motivo[] }>;

/** The colour of a status in lists, and of a protocol in progress. */
export function getTagType(status: Protocolo['status']) {
  if (status === PROTOCOLO_CONCLUIDO) return 'green';
  return status === PROTOCOLO_EM_ANDAMENTO ? 'orange' : 'fallBack';
}

/** The colours of the details of a concluded protocol. */
export const statusCores: Record<string, string> = {
  PENDENTE: 'yellow',
  EM_ANDAMENTO: 'yellow',
  CANCELADO: 'orange',
  CONCLUIDO: 'green',
};
