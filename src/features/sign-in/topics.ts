import { topic } from '@/core/topic';

/** The providers' accounts that are linked to the login. */
export const redesSociais = topic();

/** The login that the phone keeps behind finger or face. */
export const storedCredential = topic();
