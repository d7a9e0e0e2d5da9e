import type { Beneficiario, Cartao } from '@/core/member';
import { nesseContrato } from '../contracts/nesseContrato';

/** Who is on the contract of the member's own card: "Você, Rui e João estão nesse contrato". */
export function nomesDoContrato(own: Cartao, { cartoes, usuario }: Beneficiario) {
  const nameOf = ({ numero, nomeSocial, nome }: Cartao) =>
    numero === own.numero ? 'Você' : nomeSocial || nome || usuario?.nome;

  return nesseContrato(cartoes?.filter(({ contrato }) => contrato === own.contrato).map(nameOf));
}
