import type { Received } from '@/core/maybe';

/** What a member has answered in a section, by question: the code of a choice, or their own words. */
export type RespostasSecao = Received<{
  [pergunta: string]: unknown;
  /** The share that is answered, up to 100. */
  porcentagem?: number;
}>;

export type AlergiaPerfilSaude = Received<{
  id: string;
  /** Its category. */
  atributo?: string;
  /** Which one of its category, or "outro". */
  valor?: string;
  descricaoOutro?: string;
  /** "sim" or "nao": it has needed a doctor. */
  reacaoAlergica?: string;
  /** What to do then. */
  condutaReacao?: string;
  observacoes?: string;
  /** What the allergy is called. The app adds it. */
  desc?: string;
}>;

/** The allergies of one category. */
export interface GrupoAlergias {
  title: string;
  /** The category. */
  key: string;
  data: AlergiaPerfilSaude[];
}

/** The sections that are answered in a form. */
export type ChaveSecao =
  'habitosVida' | 'historicoDoencas' | 'historicoCirurgias' | 'historicoExames' | 'usoMedicinal';

/** In the order in which they are listed. */
export type RespostaAtributosPerfilSaude = Received<
  { [Chave in ChaveSecao]?: RespostasSecao } & {
    alergias?: AlergiaPerfilSaude[];
    porcentagem?: number;
  }
>;

export type SecaoPerfilSaude =
  | { key: ChaveSecao; name: string; data: RespostasSecao }
  | { key: 'alergias'; name: string; data: GrupoAlergias[] };
