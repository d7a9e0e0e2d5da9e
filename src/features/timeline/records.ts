import type { Received } from '@/core/maybe';
import type { GamificacaoPontos } from '@/features/points';
import type { AtributoTimeline, PlataformaExterna } from './atributos';

/** One measurement or health occurrence of the member. */
export type RegistroTimeline = Received<{
  id: number;
  atributo: AtributoTimeline;
  /** Read it with `momentoDe`: what it means depends on the kind. */
  data?: string;
  /** Of the blood pressure a pair, of an occurrence its name or the code of what was chosen. */
  valor?: ValorTimeline;
  camposAtributo?: CamposAtributo;
  metadata?: {
    /** The device that took the measurement. */
    dispositivo?: { sdk?: string; nome?: string; address?: string; mac?: string };
    plataformaExterna?: { plataforma?: PlataformaExterna };
    /** Only in the answer to a change. */
    gamificacao?: GamificacaoPontos;
  };
}>;

export type ValorTimeline = number | string | number[];

/** The rest of a record, by its kind. */
export interface CamposAtributo {
  situacao?: string;
  descricao?: string;
  observacoes?: string;

  // Weight, reckoned by the back end
  imc_valor?: number;
  imc_situacao?: string;
  /** Of older records. It is no longer sent. */
  bioimpedancia?: unknown;

  // Steps
  distanciaKm?: number;
  caloriasKcal?: number;

  // Sleep
  dataInicio?: string;
  dataFim?: string;
  intervalos?: IntervaloSono[];

  // Occurrences
  motivo?: string;
  realizado?: boolean;
  nivelDor?: number;
  categoriaAlergia?: string;
  descricaoAlergia?: string;
  localQueda?: string;
  acaoTomada?: string;
  tipoLesao?: string;
  localLesao?: string;
  descricaoLocalLesao?: string;
  descricaoOutro?: string;
  acoesTomadas?: string;
}

export interface IntervaloSono {
  dataInicio?: string;
  dataFim?: string;
  estagio?: 'SONO_PROFUNDO' | 'SONO_LEVE' | 'REM' | 'ACORDADO' | 'NA_CAMA';
}

/** What is sent: a record without `id` is a new one. */
export type NovoRegistro = Omit<RegistroTimeline, 'id'> & { id?: number };

/** The newest record stands first: that of page 0 is the latest of all that were asked for. */
export type PaginaTimeline = Received<{
  list?: RegistroTimeline[];
  page?: number;
  pageSize?: number;
  totalPages?: number;
  count?: number;
  totalCount?: number;
}>;
