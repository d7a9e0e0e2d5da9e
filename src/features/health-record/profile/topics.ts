import { topic } from '@/core/topic';

/** What the member has told of their health: the answers of all sections, and the allergies. */
export const perfilSaude = topic();
