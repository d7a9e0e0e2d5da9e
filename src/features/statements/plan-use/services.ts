import { apiClient, seenIn, service, success } from '@/core/http';
import type { Received } from '@/core/maybe';
import { groupsOf } from '@/core/util/lists';
import { usos } from '../topics';
import { type GrupoNotificacaoUso, listedIn, type NotificacaoUso, Situacao } from './notificacao';

export type PerguntaAvaliacao = Received<{
  idPergunta: number;
  titulo?: string;
  /** "MULTIPLA" for a choice, "NOTA" for ten stars, anything else for five. */
  tipo?: string;
  alternativas?: { idAlternativa?: number; alternativa?: string }[];
}>;

interface RespostaAvaliacao {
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
export const getNotificacoesHistorico = service(NOTICES, async (url) => {
  const answer = await apiClient.list<NotificacaoUso>(url);
  if (!answer.ok) return answer;
  const days = groupsOf(answer.data, ({ data }) => data);
  return success(days.map((list): GrupoNotificacaoUso => ({ data: list[0].data, list })));
});

/** The notice, once the history shows it answered in that way. */
const seenAs = (notificacao: NotificacaoUso, isAnswered: (now: NotificacaoUso) => unknown) =>
  seenIn(getNotificacoesHistorico, (days) => {
    const now = listedIn(days, notificacao);
    return now && isAnswered(now) ? now : undefined;
  });

/** Those to answer at home; nothing where the home may go on to ask for something else. */
export const getHistoricoHome = service(`${NOTICES}/home`, (url) =>
  apiClient.get<NotificacaoUso[] | undefined>(url, { expects: Array.isArray, quiet: true }),
);

/** How many notices wait for the member's answer. */
export const getContador = service(`${NOTICES}/avaliacao/count`, (url) =>
  apiClient.get<{ quantidade?: number }>(url, { quiet: true }),
);

/** Recognises a use, or disowns it. */
export const confirmar = service(
  `${NOTICES}/confirmar`,
  (url, notificacao: NotificacaoUso, utilizado: boolean) => {
    const { autorizacao, idEvento, numero } = notificacao;
    const answer = utilizado ? Situacao.RECONHECIDO : Situacao.NAO_RECONHECIDO;
    return apiClient.post<NotificacaoUso>(url, {
      data: { autorizacao, idEvento, utilizado, beneficiario: numero },
      ifLost: seenAs(notificacao, ({ situacao }) => situacao === answer),
    });
  },
  { changes: usos },
);

const RATING = `${NOTICES}/avaliacao/{autorizacao}/evento/{idEvento}`;

export const getPerguntas = service(
  `${RATING}/beneficiario/{beneficiario}`,
  (url, { autorizacao, idEvento, numero }: NotificacaoUso) =>
    apiClient.list<PerguntaAvaliacao>({
      url,
      vars: { autorizacao, idEvento, beneficiario: numero },
    }),
);

export const avaliarAtendimento = service(
  RATING,
  (url, notificacao: NotificacaoUso, avaliacao: Avaliacao) => {
    const { autorizacao, idEvento, numero } = notificacao;
    return apiClient.post<NotificacaoUso>(
      { url, vars: { autorizacao, idEvento } },
      {
        data: { ...avaliacao, beneficiario: numero },
        ifLost: seenAs(notificacao, ({ avaliado }) => avaliado),
        // A use is rated once: other answers are a second try as well.
        same: 'avaliacao',
      },
    );
  },
  { changes: usos },
);
