import { topic } from '@/core/topic';

/** Who of the family sees whose card and information. */
export const acessos = topic();
