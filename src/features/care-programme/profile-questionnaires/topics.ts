import { topic } from '@/core/topic';

/** The questionnaires by which a member asks for special care, and the answers to them. */
export const perfisSaude = topic();
