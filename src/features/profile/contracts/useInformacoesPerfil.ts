import { useCartaoUsuario, useUsuario } from '@/core/slices';

/** How the member is addressed, and their plan. */
export function useInformacoesPerfil() {
  const usuario = useUsuario();
  const cartao = useCartaoUsuario();
  const payer = usuario?.respFinanceiro ? cartao?.contratante : undefined;
  return {
    nome: payer || cartao?.nomeSocial || cartao?.nome || usuario?.nome || '',
    plano: cartao?.plano,
  };
}
