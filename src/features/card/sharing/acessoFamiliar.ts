// The store follows the back end's yes, never the wish: it is saved, and says who sees the card.
import { failure } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { say } from '@/core/say';
import { setValueBeneficiarioPermissao, useCartoes } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';
import { concederPermissao, revogarPermissao, type TermoPermissao } from '@/features/profile';

/** The others of the member's plan, and the term under which each may see the member's card. */
export function useFamilia() {
  const { permissoes, termoIndividual } = useAppSelector((state) => state.beneficiarioPermissoes);
  return { familia: permissoes ?? [], termo: termoIndividual };
}

/** Those of them whose card the member doesn't hold, and so may ask for. */
export function useFamiliaToAsk() {
  const cartoes = useCartoes() ?? [];
  const { familia } = useFamilia();
  return familia.filter(({ numero }) => !cartoes.some((cartao) => cartao.numero === numero));
}

export async function grant(numero: Maybe<string>, termo: Maybe<TermoPermissao>) {
  if (!numero || termo?.id == null) return failure();
  const granted = await concederPermissao(numero, termo.id);
  if (granted.ok) dispatch(setValueBeneficiarioPermissao({ numero, permitido: true }));
  return granted;
}

export async function revoke({ numero }: { numero: Maybe<string> }) {
  if (!numero) return failure();
  const revoked = await revogarPermissao(numero);
  if (!revoked.ok) return revoked;
  dispatch(setValueBeneficiarioPermissao({ numero, permitido: false }));
  say('success', 'Permissão de acesso revogada!');
  return revoked;
}
