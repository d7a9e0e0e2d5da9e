import { topic } from '@/core/topic';

/**
 * Records whose files are on their way, one by one, in the name of the contract in use: a switch to
 * another one waits for them, or the rest would never arrive.
 */
export const sendings = topic();
