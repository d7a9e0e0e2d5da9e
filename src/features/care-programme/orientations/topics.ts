import { topic } from '@/core/topic';

/** The health orientations that the member was sent, and which of them were read. */
export const orientacoes = topic();
