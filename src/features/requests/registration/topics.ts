import { topic } from '@/core/topic';

/** The registration data of the member's family, with their requests for a change. */
export const cadastros = topic();
