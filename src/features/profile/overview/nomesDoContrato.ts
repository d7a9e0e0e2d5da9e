import { formataTextoParaComparacao } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { type Beneficiario, type Cartao, type Contrato, nameOf } from '@/core/member';
import { UserFirstName } from '@/ui/kit/Avatar';
import { nesseContrato } from '../contracts/nesseContrato';

/** The lists write names in different ways, such as in capitals. */
const plainName = (nome: Maybe<string>) => formataTextoParaComparacao(UserFirstName(nome?.trim()));

/** Who is on the contract of the member's own card: "Você, Rui e João estão nesse contrato". */
export function nomesDoContrato(
  own: Cartao,
  { cartoes, usuario }: Beneficiario,
  contratos: Pick<Contrato, 'contrato' | 'nomesVinculados'>[] = [],
) {
  // Cards that name no contract aren't on the same one.
  const isOwn = ({ contrato }: { contrato?: Maybe<string> }) =>
    Boolean(contrato) && contrato === own.contrato;
  const together = cartoes?.filter((each) => each.numero === own.numero || isOwn(each)) ?? [];
  const held = together.flatMap(({ nome, nomeSocial }) => [nome, nomeSocial].map(plainName));
  // Somebody's card may not be open to the member.
  const others = contratos
    .filter(isOwn)
    .flatMap(({ nomesVinculados }) => nomesVinculados ?? [])
    .filter((nome) => !held.includes(plainName(nome)));
  return nesseContrato([
    ...together.map((cartao) =>
      cartao.numero === own.numero ? 'Você' : nameOf(cartao) || nameOf(usuario),
    ),
    ...others,
  ]);
}
