import type { Received } from '@/core/maybe';

/** The small label of a publication; its colours are CSS colour texts. */
export type Classificacao = Received<{
  descricaoClassificacao?: string;
  corFundoClassificacao?: string;
  corTextoClassificacao?: string;
}>;

/** What news and campaigns have in common. */
export type Publication = Classificacao &
  Received<{
    id: number;
    /** Path of its picture below the cooperative's area of the back end. */
    imagem?: string;
    lida?: boolean;
    /** May be rated. */
    avaliacao?: boolean;
    avaliado?: boolean;
    compartilhamento?: boolean;
  }>;

export const keyOf = ({ id }: Publication, index: number) => id ?? `row ${index}`;

/** The list with that one read. */
export const withRead = <Item extends Publication>(list: Item[], id: number) =>
  list.map((item) => (item.id === id ? { ...item, lida: true } : item));
