import { apiClient, service } from '@/core/http';
import type { Beneficiario } from '@/core/member';
import { asHolder } from '@/core/session';

/** Whoever signed in, also while the app acts for another contract: it is their account that goes. */
export const getTitular = service('/jwt/app/v1/configuracao/BENEFICIARIO', (url) =>
  apiClient.get<Beneficiario>(url, {
    expects: ({ usuario }) => usuario,
    hideSupport: true,
    clientConfig: asHolder(),
  }),
);
