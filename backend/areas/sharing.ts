// Cards that are opened to somebody by an access code.
import { done, refusal } from '../answers';
import { minutesFrom } from '../dates';
import type { Member } from '../member';
import { asClient, asMember, type Resource } from '../router';
import { cardOf } from '../seeds/register';
import type { World } from '../world';
import { familyCardsSeenBy, relativesOf } from './family';

/**
 * These three codes are also the positions in DESCRIPTIONS, so both must change together.
 */
const ACTIVE = 0;
const WAITING = 1;
const EXPIRED = 2;
const DESCRIPTIONS = ['Em andamento', 'Aguardando ativação', 'Expirado'];

/** How long a card that was shared without a limit stays open outside the app. */
const DEFAULT_MINUTES = 120;

/**
 * A share waits until its code is used, is then active until expiracao, and stays listed as
 * expired until it is removed or replaced.
 */
interface Share {
  numeroCartao: string;
  /** Who may see the card. */
  idUsuario: number;
  /** Named by the owner; who has access to the app has a name there. */
  guest: { nome: string; cpf: string };
  /**
   * Kept in capitals, because a typed code is turned into capitals before the two are compared.
   */
  tokenAcesso: string;
  /** 0 for a share without an end. */
  minutes: number;
  /** The guest has used the code. */
  isOpened?: boolean;
  /**
   * Set when the code is first used, not when the share is made. It stays empty for a share
   * without an end.
   */
  expiracao?: Date;
}

export const shares = (): { list: Share[] } => ({
  list: [
    {
      numeroCartao: '01000000000123458',
      idUsuario: 44,
      guest: { nome: 'LIA REIS', cpf: '11144477735' },
      tokenAcesso: 'AB12CD',
      minutes: 120,
    },
    {
      numeroCartao: '01000000000777008',
      idUsuario: 501,
      guest: { nome: 'MARINA SOUZA PRADO', cpf: '12345678909' },
      tokenAcesso: 'EF34GH',
      minutes: 120,
    },
  ],
});

/**
 * Worked out from the clock at each call, so a share expires without anything having to update it.
 * At the exact moment of expiracao it has already expired.
 */
function situation({ isOpened, expiracao }: Share, now: Date) {
  if (!isOpened) return WAITING;
  return !expiracao || expiracao > now ? ACTIVE : EXPIRED;
}

/**
 * The name comes after the guest's fields so that it replaces theirs: a member's own record wins,
 * and the name given by the owner serves for everybody else.
 */
const listed = (world: World, share: Share) => ({
  idUsuario: share.idUsuario,
  numeroCartao: share.numeroCartao,
  ...share.guest,
  nome: world.member(share.idUsuario)?.record.usuario.nome.toUpperCase() ?? share.guest.nome,
  codSituacao: situation(share, world.now()),
  descSituacao: DESCRIPTIONS[situation(share, world.now())],
  tokenAcesso: share.tokenAcesso,
  ...(share.expiracao && { expiracao: share.expiracao.getTime() }),
});

/**
 * Finds the share by CPF and code together, and starts its time on first use. A code can be used
 * again while the share is active, but this does not prolong it: 120 minutes opened at 10:00 end
 * at 12:00, and using the code again at 11:00 returns the 3,600,000 milliseconds that are left.
 */
function openShare(world: World, cpf: string | undefined, code = '') {
  const now = world.now();
  const share = world
    .shared(shares)
    .list.find((each) => each.guest.cpf === cpf && each.tokenAcesso === code.trim().toUpperCase());
  // A wrong CPF, a wrong code and an expired share get the same answer.
  if (!share || situation(share, now) === EXPIRED) {
    throw refusal('SEG-46', 'CPF ou código de acesso inválido.');
  }
  share.isOpened = true;
  // Assigns only when there is no end yet; otherwise each use of the code would start the time
  // anew.
  if (share.minutes) share.expiracao ??= minutesFrom(now, share.minutes);
  // A share without an end still needs a duration to return. This one is not stored, so each use
  // of the code returns the full 120 minutes.
  const end = share.expiracao ?? minutesFrom(now, DEFAULT_MINUTES);
  return { share, expiracao: end.getTime() - now.getTime() };
}

function sharedCard(world: World, numero: string) {
  const enrolled = world.enrolled.find((each) => each.numero === numero);
  if (!enrolled) throw refusal('SEG-40', 'Cartão não encontrado.', 404);
  return cardOf(enrolled, world.now());
}

/**
 * A share whose code has not been used yet does not count.
 */
export const hasOpenShare = (world: World, numero: string) =>
  world
    .shared(shares)
    .list.some((each) => each.numeroCartao === numero && situation(each, world.now()) === ACTIVE);

/**
 * Succeeds even if nothing matches, so ending a share twice is no error.
 */
function endShares(world: World, isEnded: (share: Share) => boolean) {
  const shared = world.shared(shares);
  shared.list = shared.list.filter((each) => !isEnded(each));
  return done();
}

/** The cards that stand in a member's record only for as long as somebody allows it. */
const lent = () => new Set<string>();

/** What somebody else's card is to who sees it. */
export const ADDITIONAL = {
  titular: false,
  adicional: true,
  dependenciaDesc: 'Cartão adicional',
};

/** Brings a member's cards in line with what others let them see at this moment. */
export function settleCards(world: World, member: Member) {
  const { record } = member;
  const relatives = familyCardsSeenBy(world, member);
  // Matched by CPF, as in openShare, and only once the code has been used.
  const byCode = world
    .shared(shares)
    .list.filter(({ guest }) => guest.cpf === record.usuario.cpf)
    .filter((each) => situation(each, world.now()) === ACTIVE)
    .map(({ numeroCartao }) => numeroCartao);
  // May name a card twice, if a relative's card is also shared by code. The second pass finds it
  // in held and skips it.
  const open = [...relatives, ...byCode];
  // Remembers which cards were added here, so that the removal below cannot take away a card that
  // the member has in their own right.
  const held = world.own(member, lent);

  // Deleting the current entry of a Set during its own loop does not make the loop skip others.
  for (const numero of held) {
    if (open.includes(numero)) continue;
    held.delete(numero);
    record.cartoes = record.cartoes.filter((each) => each.numero !== numero);
  }
  for (const numero of open) {
    // A card that is already in the record stays out of held, and so is never removed by this
    // function.
    if (held.has(numero) || record.cartoes.some((each) => each.numero === numero)) continue;
    held.add(numero);
    // Relatives' cards keep their own flags. For them this is false, and spreading false adds
    // nothing.
    const additional = !relatives.includes(numero) && ADDITIONAL;
    // Added at the end, because requireOwner takes the first card to tell whether the member is
    // the holder.
    record.cartoes = [...record.cartoes, { ...sharedCard(world, numero), ...additional }];
  }
}

/** A member shares their own card and, as its holder, those of the contract's dependants. */
function requireOwner(member: Member, numero: string) {
  // A card lent by code is marked adicional and therefore cannot be passed on. The member's own
  // number is accepted without looking at the list.
  const card = member.record.cartoes.find((each) => each.numero === numero);
  const isDependants = card && !card.adicional && member.record.cartoes[0]?.titular;
  if (numero !== member.record.usuario.cartao && !isDependants) {
    throw refusal('GEN-17', 'Você não pode compartilhar este cartão.');
  }
}

interface NewShare {
  cpf: string;
  numeroCartao: string;
  nome: string;
  email: string;
  idUsuario: number;
  tempoLiberacaoCartaoVirtual: number;
}

/**
 * Six characters from the digits of a random number in base 36. Short fractions need the padding:
 * 0.5 is "0.i" and becomes "I77777".
 */
const newCode = () => Math.random().toString(36).slice(2, 8).toUpperCase().padEnd(6, '7');

const S = '/beneficiario/app/v1/compartilhamento/cartao';

export const sharing: Resource[] = [
  asClient('POST /jwt/private/v1/login/acesso/externo', ({ fields, world }) => {
    const { cpf, codigoAcesso } = fields<{ cpf: string; codigoAcesso: string }>();
    const { share, expiracao } = openShare(world, cpf, codigoAcesso);
    // Here expiracao is the time left in milliseconds, while the lists of shares give it as a
    // moment.
    return { cartao: sharedCard(world, share.numeroCartao), expiracao };
  }),

  asMember('POST /jwt/app/v1/login/acesso/interno', ({ fields, member, world }) => {
    const { codigoAcesso } = fields<{ codigoAcesso: string }>();
    // The CPF comes from the member's record, not from the request. The card itself appears when
    // settleCards next runs and finds the share active.
    openShare(world, member.record.usuario.cpf, codigoAcesso);
    return done();
  }),

  asMember(`GET ${S}/terceiros`, ({ member, world }) =>
    world
      .shared(shares)
      .list.filter((each) => each.numeroCartao === member.record.usuario.cartao)
      .map((each) => listed(world, each)),
  ),

  asMember(`GET ${S}/beneficiario`, ({ member, world }) =>
    world
      .shared(shares)
      .list.filter((each) => each.guest.cpf === member.record.usuario.cpf)
      .map((each) => ({
        numeroCartao: each.numeroCartao,
        nome: world.nameOf(each.numeroCartao),
        cpf: world.enrolled.find(({ numero }) => numero === each.numeroCartao)?.cpf,
        codSituacao: situation(each, world.now()),
        tempoAcessoMinutos: each.minutes,
      })),
  ),

  asMember(`POST ${S}/terceiros/dependentes`, ({ body, member, world }) => {
    const cards = Array.isArray(body) ? body.map(String) : [];
    // Every card is checked before any is answered, so one foreign number refuses the whole
    // request.
    for (const numero of cards) requireOwner(member, numero);
    return cards.map((numeroCartao) => ({
      numeroCartao,
      compartilhadoCom: world
        .shared(shares)
        .list.filter((each) => each.numeroCartao === numeroCartao)
        .map((each) => listed(world, each)),
    }));
  }),

  asMember(`GET ${S}/usuarios/{cpf}`, ({ params, world }) => {
    if (params.cpf === '11144477735')
      return [{ id: 44, nome: 'LIA REIS', email: 'lia@example.com' }];
    // Only holders are found; dependants are left out by comparing id with holderId.
    const found = world.members
      .filter(({ id, holderId, record }) => id === holderId && record.usuario.cpf === params.cpf)
      .map(({ id, record: { usuario } }) => ({ id, nome: usuario.nome, email: usuario.email }));
    // Without a match the answer is an object, not an empty array.
    return found.length > 0 ? found : { usuarios: [] };
  }),

  asMember(`POST ${S}/usuario/externo`, ({ fields, member, world }) => {
    const sent = fields<NewShare>();
    const { cpf, nome, email, numeroCartao = '', idUsuario } = sent;
    if (!cpf || !nome || !email) {
      throw refusal('GEN-15', 'Preencha os dados de quem vai receber o cartão.');
    }
    requireOwner(member, numeroCartao);
    if (relativesOf(member).some((relative) => relative.cpf === cpf)) {
      throw refusal('GEN-16', 'Esta pessoa já faz parte do seu plano.');
    }
    // Who has no access to the app never gets a card without an end.
    const minutes = idUsuario ? (sent.tempoLiberacaoCartaoVirtual ?? 0) : DEFAULT_MINUTES;
    const tokenAcesso = newCode();
    // Must run before the push, or it would remove the new share too. Sharing again thus voids the
    // earlier code and ends access already given, until the new code is used.
    endShares(world, (each) => each.numeroCartao === numeroCartao && each.guest.cpf === cpf);
    // A guest without an idUsuario gets the first nine digits of the CPF instead, 123456789 for
    // 12345678909, so that the requests that end a share by idUsuario can still name it.
    world.shared(shares).list.push({
      numeroCartao,
      idUsuario: idUsuario ?? Number(cpf.slice(0, 9)),
      guest: { nome, cpf },
      tokenAcesso,
      minutes,
    });
    world.send({ to: email, code: tokenAcesso, text: `O código do cartão é ${tokenAcesso}.` });
    return { tempoDeCompartilhamento: minutes };
  }),

  asMember(`POST ${S}/excluir/terceiro/{idUsuario}`, ({ member, params, world }) =>
    endShares(
      world,
      ({ idUsuario, numeroCartao }) =>
        idUsuario === Number(params.idUsuario) && numeroCartao === member.record.usuario.cartao,
    ),
  ),

  asMember(`POST ${S}/excluir/beneficiario/{numeroCartao}`, ({ member, params, world }) =>
    endShares(
      world,
      ({ guest, numeroCartao }) =>
        guest.cpf === member.record.usuario.cpf && numeroCartao === params.numeroCartao,
    ),
  ),

  asMember(
    `POST ${S}/excluir/dependente/terceiro/{idUsuario}/{cartaoDependente}`,
    ({ member, params, world }) => {
      // The card number comes from the path here, so ownership has to be checked before any share
      // is ended.
      requireOwner(member, params.cartaoDependente);
      return endShares(
        world,
        ({ idUsuario, numeroCartao }) =>
          idUsuario === Number(params.idUsuario) && numeroCartao === params.cartaoDependente,
      );
    },
  ),
];
