import { topic } from '@/core/topic';

/** The member's requests and authorizations, with their messages and pending items. */
export const guias = topic();
