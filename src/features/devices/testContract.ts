import { memberIdentity } from '@/core/session';
import { getState } from '@/core/store';
import { backend, open, press, waitFor } from '@/testing';

/** Goes on as another contract of the login: 111 is Marina's own, 222 that of Rui. */
export async function openContract(numero: string) {
  const former = memberIdentity();
  await open('Perfil');
  await press('Trocar');
  await press(`Contrato ${numero}`);
  await waitFor(() => expect(memberIdentity()).not.toBe(former));
  // An overlay takes all presses until then.
  await waitFor(() => expect(getState().authLoading).toBe(false));
}

/** Makes that of Rui a second one of Marina. */
export function giveBothToMarina() {
  const cpf = backend.world.member(501)?.record.usuario.cpf;
  backend.change(777, { record: { usuario: { cpf } } });
}
