import { topic } from '@/core/topic';

/** What the member has drunk. */
export const ingestoes = topic();
