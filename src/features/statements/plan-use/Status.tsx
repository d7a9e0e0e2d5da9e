/*
 * Turns a notice's situation and flags into a coloured tag, or into nothing; `tagOf` decides and
 * `Status` draws.
 */
import { CapsuleTag, type CapsuleTagProps } from '@/ui/kit/CapsuleTag';
import { type NotificacaoUso, Situacao, situacaoOf } from './notificacao';

const PENDING = { label: 'Pendente', type: 'orange' };
const RATED = { label: 'Avaliado', type: 'green' };

/**
 * Situations that count as pending must share the one `PENDING` object, because `tagOf` compares
 * by identity.
 */
const TAGS: Record<number, CapsuleTagProps> = {
  [Situacao.PENDENTE]: PENDING,
  [Situacao.RECONHECIDO]: { label: 'Reconhecido', type: 'limeGreen' },
  [Situacao.NAO_RECONHECIDO]: { label: 'Não Reconhecido', type: 'red' },
  3: PENDING,
  4: PENDING,
};

export function tagOf(notificacao: NotificacaoUso) {
  const { avaliar, confirmar, avaliado } = notificacao;
  const tag = TAGS[situacaoOf(notificacao)];
  // What asks nothing of the member is not pending.
  if (tag === PENDING && !avaliar && !confirmar) return undefined;
  // Comes after the pending check, so a rated notice that is pending but asks nothing has no tag.
  return avaliado ? RATED : tag;
}

export function Status({ notificacao }: { notificacao: NotificacaoUso }) {
  const tag = tagOf(notificacao);
  return tag ? <CapsuleTag {...tag} /> : null;
}
