import { apiClient, type LookUp, service, success } from '@/core/http';
import { device } from '@/platform/device';

/** Succeeds when the member may be asked for their opinion now. */
export const getAvaliacaoDeNps = service('/beneficiario/app/v1/nps/habilitar', (url) =>
  apiClient.get<{ ok?: boolean }>(url, { expects: ({ ok }) => ok === true, quiet: true }),
);

/** Whoever has given their opinion is not asked again. */
const isAnswered: LookUp<true> = async () => {
  const asks = await getAvaliacaoDeNps();
  if (asks.ok) return success(undefined);
  return asks.error.isNo ? success(true) : asks;
};

export const enviarAvaliacaoDeNps = service(
  'beneficiario/app/v1/nps',
  (url, nota: number, opiniao: string) => {
    const { os: plataforma, maker: fabricante, appVersion: versaoApp } = device;
    const data = { nota, opiniao, plataforma, fabricante, versaoApp };
    return apiClient.post(url, {
      data,
      expects: 'nothing',
      ifLost: { withoutAnswer: isAnswered },
      ifUnknown: 'Não sabemos se a sua avaliação chegou. Você pode enviá-la novamente.',
      quiet: true,
    });
  },
);

/** The member has seen the offer of the emergency service. */
export const putNotificacaoLida = service('beneficiario/app/v1/sos-corvia', (url) =>
  apiClient.put(url, { data: {}, expects: 'nothing', ifLost: 'again', quiet: true }),
);
