import { done, refusal } from '../answers';
import { instant, minutesFrom } from '../dates';
import type { Member } from '../member';
import { asClient, asMember, type Resource } from '../router';
import { cardOf } from '../seeds/register';
import type { World } from '../world';

const ACTIVE = 0;
const WAITING = 1;
const EXPIRED = 2;
const DESCRIPTIONS = ['Em andamento', 'Aguardando ativação', 'Expirado'];

/** How long a card that was shared without a limit stays open outside the app. */
const DEFAULT_MINUTES = 120;

interface Person {
  nome: string;
  cpf: string;
}

interface Share {
  numeroCartao: string;
  owner: Person;
  /** Who may see the card. */
  idUsuario: number;
  guest: Person;
  tokenAcesso: string;
  minutes: number;
  /** Set once the guest has used the code. */
  expiracao?: Date;
}

const shares = (): { list: Share[] } => ({
  list: [
    {
      numeroCartao: '01000000000123458',
      owner: { nome: 'MARINA SOUZA PRADO', cpf: '12345678909' },
      idUsuario: 44,
      guest: { nome: 'LIA REIS', cpf: '11144477735' },
      tokenAcesso: 'AB12CD',
      minutes: 120,
    },
    {
      numeroCartao: '01000000000777008',
      owner: { nome: 'CAIO DIAS', cpf: '39053344705' },
      idUsuario: 501,
      guest: { nome: 'MARINA SOUZA PRADO', cpf: '12345678909' },
      tokenAcesso: 'EF34GH',
      minutes: 120,
    },
  ],
});

function situation({ expiracao }: Share, now: Date) {
  if (!expiracao) return WAITING;
  return expiracao > now ? ACTIVE : EXPIRED;
}

const listed = (share: Share, now: Date) => ({
  idUsuario: share.idUsuario,
  numeroCartao: share.numeroCartao,
  ...share.guest,
  codSituacao: situation(share, now),
  descSituacao: DESCRIPTIONS[situation(share, now)],
  tokenAcesso: share.tokenAcesso,
  ...(share.expiracao && { expiracao: instant(share.expiracao) }),
});

function openShare(world: World, cpf: string | undefined, code = '') {
  const now = world.now();
  const share = world
    .shared(shares)
    .list.find((each) => each.guest.cpf === cpf && each.tokenAcesso === code.trim().toUpperCase());
  if (!share || situation(share, now) === EXPIRED) {
    throw refusal('SEG-46', 'CPF ou código de acesso inválido.');
  }
  share.expiracao ??= minutesFrom(now, share.minutes || DEFAULT_MINUTES);
  return { share, expiracao: share.expiracao.getTime() - now.getTime() };
}

function sharedCard(world: World, numero: string) {
  const enrolled = world.enrolled.find((each) => each.numero === numero);
  if (!enrolled) throw refusal('SEG-40', 'Cartão não encontrado.', 404);
  return cardOf(enrolled, world.now());
}

export const hasOpenShare = (world: World, numero: string) =>
  world
    .shared(shares)
    .list.some((each) => each.numeroCartao === numero && situation(each, world.now()) === ACTIVE);

function endShares(world: World, isEnded: (share: Share) => boolean) {
  const shared = world.shared(shares);
  shared.list = shared.list.filter((each) => !isEnded(each));
  return done();
}

interface SharingRequest {
  idSolicitacao: number;
  tipo: 'INDIVIDUAL' | 'TODOS';
  nome: string;
  cpf?: string;
  /** Received: the card of who asks. Sent: the card asked for. */
  numeroCartao?: string;
}

/** Requests between the members of one contract. */
const requests = ({ id }: Member): { received: SharingRequest[]; sent: SharingRequest[] } => ({
  sent: [],
  received:
    id === 501
      ? [
          {
            idSolicitacao: 31,
            tipo: 'INDIVIDUAL',
            nome: 'JOAO PRADO',
            cpf: '52998224725',
            numeroCartao: '01000000000555013',
          },
          { idSolicitacao: 32, tipo: 'TODOS', nome: 'RUI PRADO' },
        ]
      : [],
});

/** Members of the contract and whether they let this member see their cards. */
const permissions = ({ id }: Member) =>
  id === 501
    ? [
        { id: 1, numero: '01000000000678905', nome: 'RUI PRADO', nascimento: '10/02/1990' },
        { id: 2, numero: '01000000000555013', nome: 'JOAO PRADO', nascimento: '30/06/2009' },
      ].map((each) => ({ ...each, permitido: false, termo: null }))
    : [];

interface NewShare {
  cpf: string;
  numeroCartao: string;
  nome: string;
  email: string;
  idUsuario: number;
  tempoLiberacaoCartaoVirtual: number;
}

const newCode = () => Math.random().toString(36).slice(2, 8).toUpperCase().padEnd(6, '7');

const letsDependantsSee = ({ record }: Member) =>
  record.configuracoesBeneficiario.some(
    ({ configuracao, valor }) => configuracao === 'ACESSO_DEPENDENTE' && String(valor) === 'true',
  );

const S = '/beneficiario/app/v1/compartilhamento/cartao';

export const sharing: Resource[] = [
  asClient('POST /jwt/private/v1/login/acesso/externo', ({ fields, world }) => {
    const { cpf, codigoAcesso } = fields<{ cpf: string; codigoAcesso: string }>();
    const { share, expiracao } = openShare(world, cpf, codigoAcesso);
    return { cartao: sharedCard(world, share.numeroCartao), expiracao };
  }),

  asMember('POST /jwt/app/v1/login/acesso/interno', ({ fields, member: { record }, world }) => {
    const { codigoAcesso } = fields<{ codigoAcesso: string }>();
    const { share } = openShare(world, record.usuario.cpf, codigoAcesso);
    if (!record.cartoes.some(({ numero }) => numero === share.numeroCartao)) {
      const card = sharedCard(world, share.numeroCartao);
      record.cartoes = [...record.cartoes, { ...card, titular: false, adicional: true }];
    }
    return done();
  }),

  asMember(`GET ${S}/terceiros`, ({ member, world }) =>
    world
      .shared(shares)
      .list.filter((each) => each.numeroCartao === member.record.usuario.cartao)
      .map((each) => listed(each, world.now())),
  ),

  asMember(`GET ${S}/beneficiario`, ({ member, world }) =>
    world
      .shared(shares)
      .list.filter((each) => each.guest.cpf === member.record.usuario.cpf)
      .map((each) => ({
        numeroCartao: each.numeroCartao,
        ...each.owner,
        codSituacao: situation(each, world.now()),
        tempoAcessoMinutos: each.minutes,
      })),
  ),

  asMember(`POST ${S}/terceiros/dependentes`, ({ body, world }) => {
    const cards = Array.isArray(body) ? body.map(String) : [];
    return cards.map((numeroCartao) => ({
      numeroCartao,
      compartilhadoCom: world
        .shared(shares)
        .list.filter((each) => each.numeroCartao === numeroCartao)
        .map((each) => listed(each, world.now())),
    }));
  }),

  asMember(`GET ${S}/usuarios/{cpf}`, ({ params, world }) =>
    params.cpf === '11144477735'
      ? [{ id: 44, nome: 'LIA REIS', email: 'lia@example.com' }]
      : world.members
          .filter(({ record }) => record.usuario.cpf === params.cpf)
          .map(({ id, record: { usuario } }) => ({ id, nome: usuario.nome, email: usuario.email })),
  ),

  asMember(`POST ${S}/usuario/externo`, ({ fields, member, world }) => {
    const sent = fields<NewShare>();
    const { cpf, nome, email, numeroCartao = '', tempoLiberacaoCartaoVirtual: minutes = 0 } = sent;
    const { usuario, cartoes } = member.record;
    if (!cpf || !nome || !email || !cartoes.some(({ numero }) => numero === numeroCartao)) {
      throw refusal('GEN-15', 'Preencha os dados de quem vai receber o cartão.');
    }
    if (numeroCartao !== usuario.cartao && !letsDependantsSee(member)) {
      throw refusal('GEN-16', 'Libere o acesso dos dependentes para compartilhar este cartão.');
    }
    const shared = world.shared(shares);
    const tokenAcesso = newCode();
    shared.list.push({
      numeroCartao,
      owner: { nome: usuario.nome, cpf: usuario.cpf },
      idUsuario: sent.idUsuario ?? 1000 + shared.list.length,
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

  asMember(`POST ${S}/excluir/beneficiario/{numeroCartao}`, ({ member, params, world }) => {
    const { record } = member;
    record.cartoes = record.cartoes.filter(
      ({ adicional, numero }) => !adicional || numero !== params.numeroCartao,
    );
    return endShares(
      world,
      ({ guest, numeroCartao }) =>
        guest.cpf === record.usuario.cpf && numeroCartao === params.numeroCartao,
    );
  }),

  asMember(
    `POST ${S}/excluir/dependente/terceiro/{idUsuario}/{cartaoDependente}`,
    ({ params, world }) =>
      endShares(
        world,
        ({ idUsuario, numeroCartao }) =>
          idUsuario === Number(params.idUsuario) && numeroCartao === params.cartaoDependente,
      ),
  ),

  asMember(`GET ${S}/mesmo/contrato/consulta`, ({ own }) => {
    const { received, sent } = own(requests);
    return { solicitacoesRecebidas: received, solicitacoesFeitas: sent };
  }),

  asMember(`POST ${S}/mesmo/contrato`, ({ fields, member, own, world }) => {
    const { numeroCartao } = fields<{ numeroCartao: string }>();
    const { usuario } = member.record;
    const request = {
      idSolicitacao: 100 + own(requests).sent.length,
      tipo: numeroCartao ? ('INDIVIDUAL' as const) : ('TODOS' as const),
      nome: usuario.nome,
      cpf: usuario.cpf,
    };
    own(requests).sent.push({ ...request, numeroCartao });
    const asked = world.members.find(({ record }) => record.usuario.cartao === numeroCartao);
    if (asked) {
      world.own(asked, requests).received.push({ ...request, numeroCartao: usuario.cartao });
    }
    return done();
  }),

  asMember(`POST ${S}/mesmo/contrato/aceite`, ({ fields, own }) => {
    const { id } = fields<{ id: number; aceite: boolean }>();
    const waiting = own(requests);
    waiting.received = waiting.received.filter((each) => each.idSolicitacao !== id);
    return done();
  }),

  asMember(`GET ${S}/permissao/visualizar`, ({ member }) => ({
    permissaoAcessoDependentes: letsDependantsSee(member),
  })),

  asMember('GET /beneficiario/app/v1/cartoes/permissoes', ({ own }) => ({
    permissoes: own(permissions),
    termoIndividual: {
      id: 9,
      titulo: 'Termo individual',
      termo: '<p>Autorizo o titular do plano a ver o meu cartão virtual no aplicativo dele.</p>',
    },
    configSingularPermissoes: {
      naoVisualizaCartoesBeneficiariosEntre18A64: false,
      naoVisualizaCartoesBeneficiariosMaiores64: false,
    },
  })),
];
