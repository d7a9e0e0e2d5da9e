import { useState } from 'react';
import { useLoadByKey, usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import type { Values } from '@/forms/engine/values';
import type { NotificacaoUso } from '../notificacao';
import { refreshBadge } from '../refreshBadge';
import { avaliarAtendimento, getPerguntas, readAnew } from '../services';
import { avaliacaoOf } from './createForm';

export type AvaliacaoEmCurso = ReturnType<typeof useAvaliacao>;

/**
 * The rating of a use, apart from its view: a pop-up loses its content while the support page
 * covers it, and must come back with the same answers, not asking anew for what has just failed.
 */
export function useAvaliacao(
  item: NotificacaoUso | undefined,
  onRated?: (notificacao: NotificacaoUso) => void,
) {
  const perguntas = useLoadByKey(item?.idEvento, async () =>
    item ? getPerguntas(item) : failure(),
  );
  const [rated, setRated] = useState<NotificacaoUso>();
  const [isThanking, setThanking] = useState(false);
  // No state: a letter typed draws only its field.
  const [drafts] = useState(() => new Map<unknown, Values>());

  function take(notificacao: NotificacaoUso) {
    setRated(notificacao);
    setThanking(true);
    onRated?.(notificacao);
    void refreshBadge();
  }

  async function rate(values: Values) {
    if (!item?.autorizacao || !item.numero || !perguntas.data) return failure();
    return avaliarAtendimento(item, avaliacaoOf(perguntas.data, values));
  }

  const [send, isSending] = usePress(rate, {
    taken: take,
    async undo() {
      const now = item && (await readAnew(item));
      if (now?.avaliado) take(now);
    },
  });

  return {
    perguntas,
    draft: () => drafts.get(item?.idEvento),
    keepDraft: (values: Values) => void drafts.set(item?.idEvento, values),
    send,
    isSending,
    /** The notice as it is now, once the back end has its rating. */
    rated,
    isThanking,
    endThanks: () => setThanking(false),
  };
}
