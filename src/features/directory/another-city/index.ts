import type { Maybe, Received } from '@/core/maybe';
import type { Cidade } from '@/forms/cities/cidades';

/** A feature of a cooperative, named by its code. */
export type Cardapio = Received<{ nome?: string }>;

/**
 * What a feature is opened with to work for the cooperative of another city: it takes that city and
 * cooperative in place of the card's, and these codes in place of the member's rights.
 */
export interface AtendimentoOutraCidade {
  cidade: Cidade & { codigoSingular: string };
  cardapiosPermitidos?: Maybe<Cardapio[]>;
}
