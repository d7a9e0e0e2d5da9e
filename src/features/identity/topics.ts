import { topic } from '@/core/topic';

/** The member's enrolment and check-in. */
export const positivacao = topic();

/** What the member has agreed to about the use of their data. */
export const termos = topic();
