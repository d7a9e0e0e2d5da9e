import { topic } from '@/core/topic';
import { assigned } from '../useAssigned';

/** The questionnaires that the member was sent, their health profile's among them. */
export const questionarios = topic();

/** What their list shows. */
export const listados = [questionarios, assigned];
