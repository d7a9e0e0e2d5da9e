import { useCartoes, useUsuario } from '@/core/slices';

/** The cards of the plan that the member holds beside their own. */
export function useOtherCards() {
  const own = useUsuario()?.cartao;
  const cartoes = useCartoes() ?? [];
  return cartoes.filter(({ adicional, numero }) => !adicional && numero && numero !== own);
}
