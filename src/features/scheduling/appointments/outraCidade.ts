import type { Cartao } from '@/core/member';
import { usePermission } from '@/core/permissions';
import type { AtendimentoOutraCidade } from '@/features/directory';

/** In another city, that city's cooperative says what may be done. */
export function usePermitted(code: string, outraCidade: AtendimentoOutraCidade | undefined) {
  const isOwnRight = usePermission(code);
  if (!outraCidade) return isOwnRight;
  return (outraCidade.cardapiosPermitidos ?? []).some(({ nome }) => nome === code);
}

/** The cooperative that keeps the card's appointments: the one that its number begins with. */
export const historicoOf = (cartao: Cartao, outraCidade: AtendimentoOutraCidade | undefined) =>
  outraCidade?.cidade.codigoSingular ?? cartao.numero.slice(0, 4);

/** The cooperative whose agendas are booked from. A visitor's card doesn't name it. */
export const singularOf = (cartao: Cartao, outraCidade: AtendimentoOutraCidade | undefined) =>
  outraCidade?.cidade.codigoSingular ?? (cartao.corvia || historicoOf(cartao, outraCidade));
