import type { Received } from '@/core/maybe';

/** The member's account in the benefits club, whose benefits live on a site of their own. */
export type RegistroClubeBeneficios = Received<{ registrado?: boolean; texto?: string }>;

/** A benefit of the cooperative's club of advantages. */
export type VantagemClube = Received<{
  id: number;
  nome?: string;
  /** Path of its picture below the cooperative's area of the back end. */
  imagem?: string;
  /** HTML. */
  texto?: string;
  destaque?: boolean;
}>;
