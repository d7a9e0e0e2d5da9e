import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { useCartoes, useUsuario } from '@/core/slices';

/** The member's card of that number. For any other number it is their own, if they have one. */
export function useCartao(numero: Maybe<string>): Cartao | undefined {
  const cartoes = useCartoes();
  const usuario = useUsuario();
  const held = (wanted: Maybe<string>) => cartoes?.find((cartao) => cartao.numero === wanted);

  const listed = held(numero) ?? held(usuario?.cartao);
  if (listed || !usuario?.cartao) return listed;
  return { numero: usuario.cartao, nome: usuario.nome, nomeSocial: usuario.nomeSocial };
}
