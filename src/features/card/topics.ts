import { topic } from '@/core/topic';

/** Which of the member's cards are blocked. */
export const bloqueios = topic();

/** Who sees whose card by an access code, and who has asked for one. */
export const compartilhamentos = topic();

/** The requests for a second copy of a card. */
export const segundasVias = topic();
