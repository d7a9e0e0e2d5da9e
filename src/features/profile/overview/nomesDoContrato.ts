import { capitalizeString } from '@/core/format';
import type { Beneficiario, Cartao } from '@/core/member';

/** Who is on the contract of the member's own card: "Você, Rui e João estão nesse contrato". */
export function nomesDoContrato(own: Cartao, { cartoes, usuario }: Beneficiario) {
  const nameOf = ({ numero, nomeSocial, nome }: Cartao) =>
    numero === own.numero ? 'Você' : (nomeSocial || nome || usuario?.nome)?.trim().split(' ')[0];

  const names = (cartoes ?? [])
    .filter(({ contrato }) => contrato === own.contrato)
    .map((cartao) => capitalizeString(nameOf(cartao)))
    .filter(Boolean);
  const last = names.pop();
  return names.length
    ? `${names.join(', ')} e ${last} estão nesse contrato`
    : `${last} está nesse contrato`;
}
