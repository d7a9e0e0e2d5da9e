import { topic } from '@/core/topic';

/** The bills, and the account that they are debited from. */
export const boletos = topic();

/** The sign-up for bills without paper. */
export const contaOnline = topic();
