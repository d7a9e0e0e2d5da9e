import { failure } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { say } from '@/core/say';
import { useCartoes } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import {
  concederPermissao,
  loadTermoIndividual,
  revogarPermissao,
  type TermoPermissao,
  useTermo,
} from '@/features/profile';

/** The others of the member's plan, and the term under which each may see the member's card. */
export function useFamilia() {
  const { permissoes, termoIndividual } = useAppSelector((state) => state.beneficiarioPermissoes);
  return { familia: permissoes ?? [], termo: termoIndividual };
}

/** Opens that term for the member's consent. */
export const useTermoIndividual = () => useTermo(useFamilia().termo, loadTermoIndividual);

/** Those of them whose card the member doesn't hold, and so may ask for. */
export function useFamiliaToAsk() {
  const cartoes = useCartoes() ?? [];
  const { familia } = useFamilia();
  return familia.filter(({ numero }) => !cartoes.some((cartao) => cartao.numero === numero));
}

export async function grant(numero: Maybe<string>, termo: Maybe<TermoPermissao>) {
  if (!numero || termo?.id == null) return failure();
  return concederPermissao(numero, termo.id);
}

export async function revoke({ numero }: { numero: Maybe<string> }) {
  if (!numero) return failure();
  const revoked = await revogarPermissao(numero);
  if (revoked.ok) say('success', 'Permissão de acesso revogada!');
  return revoked;
}
