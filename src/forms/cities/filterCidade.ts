import { UF_PADRAO } from '@/core/config';
import { getState } from '@/core/store';

/** The state whose cities come first: that of the member's cooperative. */
export const memberState = () => getState().beneficiario.singular?.uf || UF_PADRAO;

/** What lies in the member's state, or in none. */
export function filterCidade<Item>(list: readonly Item[] = []): Item[] {
  const state = memberState();
  return list.filter((item) => {
    const { uf } = (item ?? {}) as { uf?: string };
    return !uf || uf === state;
  });
}
