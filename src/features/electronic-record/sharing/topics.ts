import { topic } from '@/core/topic';

/** The doctors who may read the member's record. */
export const autorizados = topic();
