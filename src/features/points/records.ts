import type { Received } from '@/core/maybe';

/** What answers of the care programme say of the vitality points that an action has earned. */
export type GamificacaoPontos = Received<{
  /** The member is to be told. */
  notificacao?: boolean;
  totalPontuacaoAdicionada?: number;
}>;
