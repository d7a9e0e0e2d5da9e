import type { Beneficiario, Contrato } from '@/core/member';
import { getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
import { secureStorage } from '@/platform/secureStorage';
import { CACHE_PREFIX, type TokenResponse } from './tokens';

export interface CachedContract {
  token?: TokenResponse;
  beneficiario?: Beneficiario;
}

/** Keeps a contract's last login, for when the next one fails. A full phone goes without. */
export async function saveCacheUser(token: TokenResponse, beneficiario: Beneficiario) {
  const id = beneficiario.usuario?.id;
  if (id === undefined) return;
  await secureStorage
    .set(CACHE_PREFIX + id, JSON.stringify({ token, beneficiario }))
    .catch(() => {});
}

export const getCacheUser = async (id: number): Promise<CachedContract> =>
  parseJson<CachedContract>(await secureStorage.get(CACHE_PREFIX + id)) ?? {};

export const removeCacheUser = (id: number) => secureStorage.remove(CACHE_PREFIX + id);

/** Whether the app acts for this contract now. */
export function isContratoSelecionado({ id }: Pick<Contrato, 'id'>) {
  const { auth, beneficiario } = getState();
  return id === (auth.id ?? beneficiario.usuario?.id);
}
