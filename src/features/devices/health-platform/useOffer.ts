/*
 * Joins the permission check, the question whether a connection is on offer and the press that
 * connects into one result, with props ready for a card.
 */
import { useLoad, usePress } from '@/core/hooks';
import { useCheckPermissions } from '@/core/permissions';
import { say } from '@/core/say';
import { connectAppSaude, isAppSaudeOffered, linkChanges } from './connection';

export const sayConnected = () => say('success', 'Conectado com sucesso');

/** What offers the health platform shows until the phone's owner has connected it. */
export function useOffer(permissions: string[], connected?: () => unknown) {
  const isAllowed = useCheckPermissions()(permissions);
  // Until an answer has come `isOffered` is false, so nothing is offered too early.
  const { data: isOffered = false } = useLoad(isAppSaudeOffered, isAllowed && [], {
    of: linkChanges,
  });
  const [connect, isBusy] = usePress(connectAppSaude, { taken: connected, done: sayConnected });
  return { isOffered, card: { isConnected: false, isBusy, onPress: () => void connect() } };
}
