import { topic } from '@/core/topic';

/** The member's contacts with the customer service and the ombudsman. */
export const protocolos = topic();
