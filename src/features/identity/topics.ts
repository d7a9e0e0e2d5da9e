import { topic } from '@/core/topic';

/** The member's enrolment and check-in. */
export const positivacao = topic();
