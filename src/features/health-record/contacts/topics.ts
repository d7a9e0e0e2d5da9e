import { topic } from '@/core/topic';

/** Whom to call for the member in an emergency. */
export const contatosEmergencia = topic();
