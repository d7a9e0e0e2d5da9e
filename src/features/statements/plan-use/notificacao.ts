import type { Maybe, Received } from '@/core/maybe';

/** A use of the plan that was recorded in a member's name. */
export type NotificacaoUso = Received<{
  idEvento: string | number;
  autorizacao?: string | number;
  /** The card of whom it is about. */
  numero?: string | number;
  nome?: string;
  prestador?: { nome?: string };
  endereco?: string;
  /** "31/12/2030" */
  data?: string;
  qtd?: number;
  tipoEvento?: string;
  tabela?: string;
  evento?: string;
  desc?: string;
  situacao?: number;
  /** It may be recognised or disowned. */
  confirmar?: boolean;
  /** Its care may be rated. */
  avaliar?: boolean;
  avaliado?: boolean;
}>;

export interface GrupoNotificacaoUso {
  data: NotificacaoUso['data'];
  list: NotificacaoUso[];
}

export const Situacao = { PENDENTE: 0, RECONHECIDO: 1, NAO_RECONHECIDO: 2 } as const;

export const isSameUse = (one: NotificacaoUso, other: NotificacaoUso) =>
  one.idEvento === other.idEvento;

/** A use that nobody has said anything about may come without a state. */
export const situacaoOf = ({ situacao }: NotificacaoUso) => Number(situacao || Situacao.PENDENTE);

/** What the back end knows a use by. */
export const idsOf = ({ idEvento, autorizacao, numero }: NotificacaoUso): NotificacaoUso => ({
  idEvento,
  autorizacao,
  numero,
});

/** The notice as the history has it. */
export const listedIn = (days: Maybe<GrupoNotificacaoUso[]>, notificacao: NotificacaoUso) =>
  days?.flatMap(({ list }) => list).find((each) => isSameUse(each, notificacao));

/** What the member may still say about a use. Nothing, once they have disowned it. */
export function actionsOf(notificacao: NotificacaoUso, hasRightToRate: boolean) {
  const { confirmar, avaliar, avaliado } = notificacao;
  const situacao = situacaoOf(notificacao);
  const mayRecognise = Boolean(confirmar) && situacao === Situacao.PENDENTE;
  const mayRate =
    hasRightToRate && Boolean(avaliar) && !avaliado && situacao !== Situacao.NAO_RECONHECIDO;
  return { mayRecognise, mayRate, hasAny: mayRecognise || mayRate };
}
