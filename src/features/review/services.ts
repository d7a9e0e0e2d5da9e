import { apiClient, failure, saysNo, saysOk, saysWhy, service, tell } from '@/core/http';
import type { Received } from '@/core/maybe';
import { getState } from '@/core/store';
import { device } from '@/platform/device';

type Answer = Received<{ ok?: boolean }>;

export interface Avaliacao {
  /** Feature code; empty when the whole app is rated. */
  funcionalidade?: string;
  /** Stars, 1 to 5. */
  nota: number;
  dificuldade?: string[];
  opiniao?: string;
}

const NAO_ENVIADA = 'Não foi possível enviar sua avaliação, tente novamente';

/** A failure is a toast: the support page would open under the sheet that asks. */
export const enviarAvaliacao = service(
  'singular/app/v1/feedback',
  async (url, { funcionalidade = '', nota, opiniao = '', dificuldade = [] }: Avaliacao) => {
    const { usuario, singular } = getState().beneficiario;
    const sent = await apiClient.post<Answer>(url, {
      data: {
        funcionalidade,
        nota,
        opiniao,
        dificuldade,
        app: 'BENEFICIARIO',
        email: usuario?.email ?? '',
        codigoSingular: singular?.codigo ?? '',
        plataforma: device.os,
        modeloAparelho: device.modelName,
        fabricante: device.maker,
        versaoApp: device.appVersion,
      },
      expects: saysOk,
      // The question about the whole app is the member's own, so nothing tells there.
      ifLost: funcionalidade ? { withoutAnswer: () => isRated(funcionalidade) } : 'unknown',
      ifUnknown: 'Não sabemos se a sua avaliação chegou. Você pode enviá-la novamente.',
      quiet: true,
    });
    if (sent.ok || sent.dropped) return sent;
    return tell(saysWhy(sent.error) ? sent : failure(NAO_ENVIADA));
  },
);

const mayBeAsked = (expects: (answer: Answer) => unknown) =>
  service('singular/app/v1/feedback/BENEFICIARIO/{funcionalidade}', (url, funcionalidade: string) =>
    apiClient.get<Answer>({ url, vars: { funcionalidade } }, { expects, quiet: true }),
  );

/** Whether the member may be asked now. */
export const permissaoAvaliar = mayBeAsked(saysOk);

/** Whoever has rated is not asked again. That they may be asked proves nothing. */
const isRated = mayBeAsked(({ ok }) => saysNo(ok));

/** The emblem of those who recommend the app. */
export const postEmblemaEmbaixadorZelora = service(
  '/zelora/app/v1/gamificacao/emblema/embaixador-zelora',
  (url) => apiClient.post(url, { expects: 'nothing', ifLost: 'again', quiet: true }),
);
