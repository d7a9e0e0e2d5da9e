import { topic } from '@/core/topic';

/** Who of the family sees whose card and information. */
export const acessos = topic();

/** The contracts of the login. */
export const multicontratos = topic();
