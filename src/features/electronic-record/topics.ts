import { topic } from '@/core/topic';

/** What the member's record holds. */
export const registro = topic();
