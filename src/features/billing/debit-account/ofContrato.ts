import type { Maybe } from '@/core/maybe';

/** Named where the bills in view are of another contract than the debit. */
export const ofContrato = (numero: Maybe<string>) => (numero ? ` do contrato ${numero}` : '');
