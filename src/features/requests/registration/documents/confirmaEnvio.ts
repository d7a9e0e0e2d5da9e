/*
 * Asks before a sending and resolves to whether the member agreed.
 */
import { alerts } from '@/platform/alerts';

/**
 * The position of “Enviar” in `buttons`; “Cancelar” is 0, so the order matters.
 */
const SEND = 1;

export async function confirmaEnvio(title: string) {
  const buttons = [{ text: 'Cancelar', style: 'cancel' as const }, { text: 'Enviar' }];
  return (await alerts.show({ title, buttons })) === SEND;
}
