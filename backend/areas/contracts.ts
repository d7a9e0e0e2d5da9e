import { memberFrom } from '../accounts';
import { refusal } from '../answers';
import type { Member } from '../member';
import { asHolder, type Resource } from '../router';
import { familyOf } from '../seeds/register';
import type { World } from '../world';
import { newcomer } from './registration';

/** Those of a login. */
export const contractsOf = (world: World, holder: Member) =>
  world.members.filter(({ holderId }) => holderId === holder.id);

function contractOf(world: World, holder: Member, id: number | undefined) {
  const contract = contractsOf(world, holder).find((each) => each.id === id);
  if (!contract) throw refusal('SEG-30', 'Este contrato não pertence ao seu acesso.', 404);
  return contract;
}

export const contracts: Resource[] = [
  asHolder('GET /beneficiario/app/v1/contratos', ({ member, world }) =>
    contractsOf(world, member).map(({ id, record: { cartoes } }) => ({
      id,
      nomePlano: cartoes[0]?.plano,
      contrato: cartoes[0]?.contrato,
      principal: id === member.id,
      nomesVinculados: cartoes
        .slice(0, 1)
        .flatMap(familyOf)
        .map(({ numero }) => world.nameOf(numero)),
    })),
  ),

  asHolder('POST /seguranca/app/v1/registro/contrato/login', ({ fields, member, world }) =>
    world.issueTokens(contractOf(world, member, fields<{ id: number }>().id)),
  ),

  asHolder('POST /seguranca/app/v1/registro/registrar-contrato', ({ fields, member, world }) => {
    const { id: holderId, password, authorities, record } = member;
    const contract = memberFrom(
      newcomer(world, fields()),
      { id: world.newMemberId(), holderId, email: record.usuario.email, password, authorities },
      world.now(),
    );
    world.members.push(contract);
    return world.issueTokens(contract);
  }),

  asHolder('DELETE /beneficiario/app/v1/contratos/{id}', ({ member, params, world }) => {
    const contract = contractOf(world, member, Number(params.id));
    if (contract === member) throw refusal('SEG-31', 'O contrato principal não pode ser removido.');
    world.remove(contract);
  }),
];
