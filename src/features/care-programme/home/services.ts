import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import type { Convite } from '../care-lines/records';
import { postGerarAplicacoesQuestionario, type Questionario } from '../questionnaires/services';

/** What is new in each part of the care programme. */
export type NotificacoesZelora = Received<{
  questionarios?: number;
  orientacoes?: number;
  linhaCuidado?: number;
  medicoes?: number;
  perfilSaude?: number;
  ocorrencias?: number;
  chat?: number;
}>;

export const getNotificacoesZelora = service('/zelora/app/v3/notificacoes/badges', (url) =>
  apiClient.get<NotificacoesZelora>(url, { quiet: true }),
);

type HomeAlertas = Received<{
  convites?: Convite[];
  questionarios?: {
    /** The health profile's comes before all others. */
    questionarioPerfilSaude?: Questionario;
    outrosQuestionariosPendentes?: Questionario[];
  };
}>;

const getQuestionarioAndLinhaCuidado = service('/zelora/app/v3/home/alertas', (url) =>
  apiClient.get<HomeAlertas>(url, {
    // An empty record brings no news: what is shown stays.
    expects: (alertas) => Object.keys(alertas).length > 0,
    quiet: true,
  }),
);

/** What waits for the member's answer, after what is due has been sent to them. */
export async function getAlertas() {
  await postGerarAplicacoesQuestionario();
  return getQuestionarioAndLinhaCuidado();
}
