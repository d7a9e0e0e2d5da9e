import { useState } from 'react';
import { useLoad, usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import type { Values } from '@/forms/engine/values';
import { idsOf, type NotificacaoUso } from '../notificacao';
import { avaliarAtendimento, getPerguntas } from '../services';
import { avaliacaoOf } from './createForm';

export type AvaliacaoState = ReturnType<typeof useAvaliacao>;

/**
 * The rating of a use, apart from its view: a pop-up loses its content while the support page
 * covers it, and must come back with the same answers, not asking anew for what has just failed.
 */
export function useAvaliacao(
  item: NotificacaoUso | undefined,
  onRated?: (notificacao: NotificacaoUso) => void,
) {
  const perguntas = useLoad(getPerguntas, item && [idsOf(item)]);
  // Null once the member has been thanked for it.
  const [rated, setRated] = useState<NotificacaoUso | null>();
  // No state: a letter typed draws only its field.
  const [drafts] = useState(() => new Map<unknown, Values>());

  async function rate(values: Values) {
    if (!item?.autorizacao || !item.numero || !perguntas.data) return failure();
    return avaliarAtendimento(item, avaliacaoOf(perguntas.data, values));
  }

  const [send, isSending] = usePress(rate, {
    taken(notificacao) {
      setRated(notificacao);
      onRated?.(notificacao);
    },
  });

  return {
    perguntas,
    draft: () => drafts.get(item?.idEvento),
    keepDraft: (values: Values) => void drafts.set(item?.idEvento, values),
    send,
    isSending,
    /** On its way, or there: who leaves now loses nothing. */
    isSafe: isSending || rated !== undefined,
    /** The notice as it is now that it has its rating, until the member has been thanked for it. */
    rated: rated ?? undefined,
    endThanks: () => setRated(null),
  };
}
