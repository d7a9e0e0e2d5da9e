import { topic } from '@/core/topic';

/** The questionnaires that the member was sent, their health profile's among them. */
export const questionarios = topic();
