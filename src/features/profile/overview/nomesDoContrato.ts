import { type Beneficiario, type Cartao, nameOf } from '@/core/member';
import { nesseContrato } from '../contracts/nesseContrato';

/** Who is on the contract of the member's own card: "Você, Rui e João estão nesse contrato". */
export function nomesDoContrato(own: Cartao, { cartoes, usuario }: Beneficiario) {
  const together = cartoes?.filter(({ contrato }) => contrato === own.contrato);
  return nesseContrato(
    together?.map((cartao) =>
      cartao.numero === own.numero ? 'Você' : nameOf(cartao) || nameOf(usuario),
    ),
  );
}
