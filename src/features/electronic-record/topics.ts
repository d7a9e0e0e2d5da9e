import { topic } from '@/core/topic';

/** Whether the member lets their record be seen. */
export const consentimento = topic();

/** What the member's record holds. */
export const registro = topic();

/** The exams that were asked for with each of the member's cards. */
export const examesPedidos = topic();
