// Loaded at start, for the sign-out.
import { getState } from '@/core/store';
import { isOver, putOff } from '@/core/util/pauses';
import { storage } from '@/platform/storage';

const STORAGE_GAMIFICACAO_ALERTA_MODAL = 'gamificacaoUltimaAfericao';

/** Older versions of the app may have left it. */
const STORAGE_GAMIFICACAO_TOUR = 'gamificacaoTutorial';

/** One person's answer is no other's, though both may use the phone. */
const ownKey = () => `${STORAGE_GAMIFICACAO_ALERTA_MODAL}-${getState().beneficiario.usuario?.id}`;

/** The member has answered the alert that they measure nothing, and is left in peace for a day. */
export const saveUltimaAfericao = () => putOff(ownKey());

export const mayAlertAgain = () => isOver(ownKey(), 1);

export async function limparGamificacao() {
  const keys = await storage.keys();
  const answers = keys.filter((key) => key.startsWith(STORAGE_GAMIFICACAO_ALERTA_MODAL));
  await storage.remove(STORAGE_GAMIFICACAO_TOUR, ...answers);
}
