import { topic } from '@/core/topic';

/** The member's measurements and health occurrences. */
export const timeline = topic();
