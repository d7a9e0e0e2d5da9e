import { apiClient, failure, saysOk, service, tell } from '@/core/http';
import { getState } from '@/core/store';
import { device } from '@/platform/device';

interface Answer {
  ok?: boolean;
}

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
      ifLost: 'unknown',
      quiet: true,
    });
    if (sent.ok || sent.dropped) return sent;
    return tell(sent.error.isUnknown ? sent : failure(NAO_ENVIADA));
  },
);

/** Whether the member may be asked now. */
export const permissaoAvaliar = service(
  'singular/app/v1/feedback/BENEFICIARIO/{funcionalidade}',
  (url, funcionalidade: string) =>
    apiClient.get<Answer>({ url, vars: { funcionalidade } }, { expects: saysOk, quiet: true }),
);

/** The emblem of those who recommend the app. */
export const postEmblemaEmbaixadorZelora = service(
  '/zelora/app/v1/gamificacao/emblema/embaixador-zelora',
  (url) => apiClient.post(url, { expects: 'nothing', ifLost: 'again', quiet: true }),
);
