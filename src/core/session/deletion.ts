import { topic } from '@/core/topic';

/**
 * The account is being deleted. Its tokens may end before the answer is here: whoever is refused then
 * waits, for the member must read that it is gone.
 */
export const deletion = topic();
