import { capitalizeString } from '@/core/format';
import { nameOf } from '@/core/member';
import { useCartaoUsuario, useUsuario } from '@/core/slices';

/** How the member is addressed, and their plan. */
export function useInformacoesPerfil() {
  const usuario = useUsuario();
  const cartao = useCartaoUsuario();
  const payer = usuario?.respFinanceiro ? cartao?.contratante : undefined;
  return {
    nome: capitalizeString(payer) || nameOf(cartao) || nameOf(usuario),
    plano: cartao?.plano,
  };
}
