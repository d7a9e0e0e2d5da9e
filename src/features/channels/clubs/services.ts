import { apiClient, seenIn, service } from '@/core/http';
import { isWeb } from '@/platform/schemes';
import type { RegistroClubeBeneficios, VantagemClube } from './records';

const CLUBE_BENEFICIOS = '/beneficiario/app/v1/programa-relacionamento/clube-beneficio';

/** The address that a redirect page sends its form to, as it is written there. */
export const siteIn = (page: string) => page.split('action=')[1]?.split('"')[1] ?? '';

/** A page that leads nowhere is no answer. */
const leadsOn = (page: unknown) => typeof page === 'string' && isWeb(siteIn(page));

export const getClubeBeneficios = service(`${CLUBE_BENEFICIOS}/verificar-registro`, (url) =>
  apiClient.get<RegistroClubeBeneficios>(url),
);

/** The page that leads a registered member to the club's site. */
export const getRedirectInfo = service(`${CLUBE_BENEFICIOS}?token=`, (url) =>
  apiClient.get<string>(url, {
    clientConfig: { tokenParam: 'token' },
    isText: true,
    expects: leadsOn,
  }),
);

interface Cadastro {
  email?: string;
  senha?: string;
  confirmaSenha?: string;
}

export const postCadastrarClubeBeneficios = service(
  `${CLUBE_BENEFICIOS}/registrar`,
  (url, data: Cadastro) =>
    apiClient.post(url, {
      data,
      expects: 'nothing',
      ifLost: seenIn(getClubeBeneficios, ({ registrado }) => registrado),
    }),
);

/** Answers with a page that leads to the club's site, too. */
export const postLoginClubeBeneficios = service(
  `${CLUBE_BENEFICIOS}/login`,
  (url, data: { usuario: string; senha: string }) =>
    apiClient.ask<string>(url, {
      data,
      isText: true,
      expects: leadsOn,
      hideSupport: true,
    }),
);

export const getBeneficiosClubeVantagens = service(
  '/singular/app/v1/clube-vantagem/beneficiario',
  (url) => apiClient.list<VantagemClube>(url),
);
