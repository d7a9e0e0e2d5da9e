import { topic } from '@/core/topic';

/**
 * What is being sent in the name of the contract in use: a switch to another one waits for it, or the
 * rest of it would never arrive, and nobody would hear how it ended.
 */
export const sendings = topic();
