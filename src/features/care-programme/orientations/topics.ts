import { topic } from '@/core/topic';

/** Which of the member's orientations are read. */
export const orientacoes = topic();
