import { topic } from '@/core/topic';

/** The member's emblems, and the face that other players see. */
export const progresso = topic();
