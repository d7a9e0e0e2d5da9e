import { topic } from '@/core/topic';

/** The member's notifications, and which of them are read. */
export const notificacoes = topic();
