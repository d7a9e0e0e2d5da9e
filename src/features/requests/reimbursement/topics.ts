import { topic } from '@/core/topic';

/** The member's reimbursement requests. */
export const reembolsos = topic();
