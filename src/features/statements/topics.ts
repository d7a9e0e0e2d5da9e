import { topic } from '@/core/topic';

/** The uses of the plan, and what the member has said of each. */
export const usos = topic();
