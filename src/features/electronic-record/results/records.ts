import type { Dia } from '@/core/format';
import type { Received } from '@/core/maybe';

/** What the results of a period may be cut down to. What is empty is not asked for. */
export interface FiltroRegistrosRes {
  pageSize?: number;
  size?: number;
  situacao?: string;
  atributo?: string;
  /** Kinds of care, such as "imagem". */
  eventos?: readonly string[];
  /** Kinds of record: "crise_alergica" or "atendimento". */
  atributos?: readonly string[];
  dataInicio?: Dia;
  dataFim?: Dia;
}

/** An exam or another care that has a result. */
export type RegistroRes = Received<{
  id: string | number;
  data?: string;
  /** Its title. */
  valor?: string;
}>;

/** What a result is drawn of, in this order. The back end may send other kinds too. */
export type ResResultadoItem = Received<
  | {
      type: 'TEXT';
      text?: string;
      style?: 'TEXT' | 'TITLE' | 'SUBTITLE' | 'CAPTION';
      align?: 'LEFT' | 'RIGHT' | 'CENTER';
    }
  | { type: 'TEXT_AREA'; text?: string }
  | { type: 'LINK'; title?: string; target?: string; url?: string }
  | { type: 'LABEL_VALUE'; list?: { label?: string; value?: string }[] }
  | { type: 'DIVIDER' }
>;
