import { topic } from '@/core/topic';

/** The care lines as the member stands in them, with their invitations and terms. */
export const linhasCuidado = topic();
