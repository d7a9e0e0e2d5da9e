// Who sees whose card within one contract: grants, the holder's setting, and requests for either.
import { done, refusal } from '../answers';
import { brDay } from '../dates';
import type { Member } from '../member';
import { asMember, type Resource } from '../router';
import { type Enrolled, enrolled, familyOf } from '../seeds/register';
import type { World } from '../world';

const MARINA = '01000000000123458';
const RUI = '01000000000678905';
const JOAO = '01000000000555013';

const TERM = {
  id: 9,
  titulo: 'Termo individual',
  termo:
    '<p>Autorizo a pessoa escolhida a ver o meu <strong>cartão virtual</strong> e as minhas informações no aplicativo dela.</p><p>Posso retirar esta autorização quando quiser.</p>',
};

interface SharingRequest {
  id: number;
  tipo: 'INDIVIDUAL' | 'TODOS';
  /** Card numbers. */
  from: string;
  to: string;
}

/**
 * One state shared by the whole world, since a request or grant made by one member has to show for
 * another. A grant has a direction: it lets `viewer` see the card of `owner`, not the reverse.
 */
interface Access {
  grants: { owner: string; viewer: string }[];
  requests: SharingRequest[];
  lastId: number;
}

/**
 * `lastId` has to match the highest seeded id, so that the next request becomes 33 and no id is
 * used twice.
 */
export const access = (): Access => ({
  grants: [],
  requests: [
    { id: 31, tipo: 'INDIVIDUAL', from: JOAO, to: MARINA },
    { id: 32, tipo: 'TODOS', from: RUI, to: MARINA },
  ],
  lastId: 32,
});

const ownCard = ({ record }: Member) => record.usuario.cartao;

/**
 * Starts from the member's own card among all those on their record. If it is not there the
 * contract is empty, and so they have no holder, no relatives and nobody in their care. The order
 * of `familyOf` counts, as its first entry is taken for the holder.
 */
function contractOf({ record: { cartoes, usuario } }: Member) {
  const own = cartoes.find(({ numero }) => numero === usuario.cartao);
  return own ? familyOf(own) : [];
}

/** Who pays for the contract. */
export const holderOf = (member: Member): Enrolled | undefined => contractOf(member)[0];

/**
 * False for an empty contract, as an absent holder never equals a card number.
 */
const isHolder = (member: Member) => holderOf(member)?.numero === ownCard(member);

/** The others of the contract. */
export const relativesOf = (member: Member) =>
  contractOf(member).filter(({ numero }) => numero !== ownCard(member));

/** Whom a member answers for: a holder for the whole contract, everybody else for themselves. */
export const inCareOf = (member: Member) =>
  contractOf(member).filter(({ numero }) => isHolder(member) || numero === ownCard(member));

/**
 * The setting is read from the holder's record, not from that of the member who asks. It is off
 * when the holder is not among the world's members. `String` lets it be stored as a boolean or as
 * text.
 */
function holderLetsDependantsSee(world: World, member: Member) {
  const holder = world.members.find((each) => ownCard(each) === holderOf(member)?.numero);
  return Boolean(
    holder?.record.configuracoesBeneficiario.some(
      ({ configuracao, valor }) => configuracao === 'ACESSO_DEPENDENTE' && String(valor) === 'true',
    ),
  );
}

const isGranted = (world: World, owner: string, viewer: string) =>
  world.shared(access).grants.some((each) => each.owner === owner && each.viewer === viewer);

/** The family's cards that their owners, or the holder for the dependants, have opened to this member. */
export function familyCardsSeenBy(world: World, member: Member) {
  // The holder's setting opens the dependants' cards to one another, but never the holder's own.
  // With holder H and dependants A and B, the setting lets A see B; A sees H only by a grant from
  // H, and H sees A only by a grant from A.
  const holder = holderOf(member)?.numero;
  const seesDependants = !isHolder(member) && holderLetsDependantsSee(world, member);
  return relativesOf(member)
    .map(({ numero }) => numero)
    .filter(
      (numero) =>
        (seesDependants && numero !== holder) || isGranted(world, numero, ownCard(member)),
    );
}

/**
 * The owner is always the member who calls, so nobody can open another person's card. Only a
 * relative on the same contract can be the viewer.
 */
function setGrant(world: World, member: Member, viewer: string, isOn: boolean) {
  if (!relativesOf(member).some(({ numero }) => numero === viewer)) {
    throw refusal('BEN-30', 'Este cartão não é do seu plano.', 404);
  }
  const owner = ownCard(member);
  const state = world.shared(access);
  // The old grant goes first in either case: granting twice leaves one entry, and withdrawing what
  // was never granted changes nothing.
  state.grants = state.grants.filter((each) => each.owner !== owner || each.viewer !== viewer);
  if (isOn) state.grants.push({ owner, viewer });
}

/** A request names the person at its other end. */
function listed(world: World, { id, tipo }: SharingRequest, numeroCartao: string) {
  const { cpf } = enrolled(numeroCartao);
  const about = tipo === 'INDIVIDUAL' && { cpf, numeroCartao };
  return { idSolicitacao: id, tipo, nome: world.nameOf(numeroCartao), ...about };
}

const S = '/beneficiario/app/v1/compartilhamento/cartao';
const CARDS = '/beneficiario/app/v1/cartoes';

export const family: Resource[] = [
  asMember(`GET ${S}/mesmo/contrato/consulta`, ({ member, world }) => {
    // Someone alone on their contract gets two empty lists.
    const requests = relativesOf(member).length ? world.shared(access).requests : [];
    const own = ownCard(member);
    return {
      solicitacoesRecebidas: requests
        .filter(({ from, to }) => to === own && from !== own)
        .map((each) => listed(world, each, each.from)),
      solicitacoesFeitas: requests
        .filter(({ from }) => from === own)
        .map((each) => listed(world, each, each.to)),
    };
  }),

  asMember(`POST ${S}/mesmo/contrato`, ({ fields, member, world }) => {
    const { numeroCartao } = fields<{ numeroCartao: string }>();
    if (numeroCartao && !relativesOf(member).some(({ numero }) => numero === numeroCartao)) {
      throw refusal('BEN-30', 'Este cartão não é do seu plano.', 404);
    }
    const state = world.shared(access);
    // Without a card number the request is for everyone's cards and goes to the holder, whose
    // setting decides that. The id is raised before use, so the first new one after 32 is 33.
    state.requests.push({
      id: ++state.lastId,
      tipo: numeroCartao ? 'INDIVIDUAL' : 'TODOS',
      from: ownCard(member),
      to: numeroCartao ?? holderOf(member)?.numero ?? '',
    });
    return done();
  }),

  // An answer only ends the request: access comes with the grant or the setting.
  asMember(`POST ${S}/mesmo/contrato/aceite`, ({ fields, member, world }) => {
    const { id } = fields<{ id: number }>();
    const state = world.shared(access);
    // Either end may close a request: the receiver by answering, the sender by taking it back. A
    // third member gets the same refusal as for an id that is gone.
    const request = state.requests.find(
      (each) => each.id === id && [each.from, each.to].includes(ownCard(member)),
    );
    if (!request) throw refusal('BEN-31', 'Esta solicitação não existe mais.', 404);
    state.requests = state.requests.filter((each) => each !== request);
    return done();
  }),

  asMember(`GET ${S}/permissao/visualizar`, ({ member, world }) => ({
    permissaoAcessoDependentes: holderLetsDependantsSee(world, member),
  })),

  asMember(`GET ${CARDS}/permissoes`, ({ member, world }) => ({
    permissoes: relativesOf(member).map(({ numero, nascimento }, index) => {
      // Looks from the owner's side: whether this member has opened their card to the relative,
      // the reverse of what `familyCardsSeenBy` asks.
      const permitido = isGranted(world, ownCard(member), numero);
      const person = { numero, nome: world.nameOf(numero), nascimento: brDay(nascimento) };
      // The id is only the place in this list, from 1. Granting and withdrawing go by the card
      // number in the address.
      return { id: index + 1, ...person, permitido, termo: permitido ? TERM : null };
    }),
    termoIndividual: TERM,
    configSingularPermissoes: {
      naoVisualizaCartoesBeneficiariosEntre18A64: false,
      naoVisualizaCartoesBeneficiariosMaiores64: false,
    },
  })),

  asMember(`PUT ${CARDS}/{cartao}/permissao`, ({ fields, member, params, world }) => {
    // The grant needs the id of the very term that the list of permissions sends; withdrawing
    // needs none.
    if (fields<{ idTermoConsentimento: number }>().idTermoConsentimento !== TERM.id) {
      throw refusal('BEN-32', 'Aceite o termo para permitir o acesso.');
    }
    // The card in the address is the viewer's; the one being opened is the caller's own.
    setGrant(world, member, params.cartao, true);
    return done();
  }),

  asMember(`DELETE ${CARDS}/{cartao}/permissao`, ({ member, params, world }) => {
    setGrant(world, member, params.cartao, false);
  }),
];
