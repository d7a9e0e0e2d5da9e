import { apiClient, type Reporting, service, success } from '@/core/http';
import type { Received } from '@/core/maybe';
import { groupsOf } from '@/core/util/lists';
import { type GrupoNotificacaoUso, isSameUse, type NotificacaoUso } from './notificacao';

export type PerguntaAvaliacao = Received<{
  idPergunta: number;
  titulo?: string;
  /** "MULTIPLA" for a choice, "NOTA" for ten stars, anything else for five. */
  tipo?: string;
  alternativas?: { idAlternativa?: number; alternativa?: string }[];
}>;

export interface RespostaAvaliacao {
  idPergunta: number;
  /** The chosen alternative, or the number of stars. */
  resposta: number;
}

export interface Avaliacao {
  respostas: RespostaAvaliacao[];
  comentario?: string;
}

const NOTICES = '/beneficiario/app/v1/notificacao';

/** By date, in the back end's order. */
export const getNotificacoesHistorico = service(NOTICES, async (url, reporting?: Reporting) => {
  const answer = await apiClient.get<NotificacaoUso[]>(url, { ...reporting, ifEmpty: [] });
  if (!answer.ok) return answer;
  const days = groupsOf(answer.data, ({ data }) => data);
  return success(days.map((list): GrupoNotificacaoUso => ({ data: list[0].data, list })));
});

/** After a failure: the back end may have taken what was sent, and only its answer was lost. */
export async function readAnew(notificacao: NotificacaoUso) {
  const history = await getNotificacoesHistorico({ quiet: true });
  if (!history.ok) return;
  return history.data.flatMap(({ list }) => list).find((each) => isSameUse(each, notificacao));
}

export const getHistoricoHome = service(`${NOTICES}/home`, (url) =>
  apiClient.get<NotificacaoUso[]>(url, { quiet: true }),
);

/** How many notices wait for the member's answer. */
export const getContador = service(`${NOTICES}/avaliacao/count`, (url) =>
  apiClient.get<{ quantidade?: number }>(url, { quiet: true }),
);

/** Recognises a use, or disowns it. */
export const confirmar = service(
  `${NOTICES}/confirmar`,
  (url, { autorizacao, idEvento, numero }: NotificacaoUso, utilizado: boolean) =>
    apiClient.post<NotificacaoUso>(url, {
      data: { autorizacao, idEvento, utilizado, beneficiario: numero },
    }),
);

const RATING = `${NOTICES}/avaliacao/{autorizacao}/evento/{idEvento}`;

export const getPerguntas = service(
  `${RATING}/beneficiario/{beneficiario}`,
  (url, { autorizacao, idEvento, numero }: NotificacaoUso) =>
    apiClient.get<PerguntaAvaliacao[]>({
      url,
      vars: { autorizacao, idEvento, beneficiario: numero },
    }),
);

export const avaliarAtendimento = service(
  RATING,
  (url, { autorizacao, idEvento, numero }: NotificacaoUso, avaliacao: Avaliacao) =>
    apiClient.post<NotificacaoUso>(
      { url, vars: { autorizacao, idEvento } },
      { data: { ...avaliacao, beneficiario: numero } },
    ),
);
