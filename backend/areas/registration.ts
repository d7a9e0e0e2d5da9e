import { memberFrom, rightsOf } from '../accounts';
import { done, refusal } from '../answers';
import { brDay } from '../dates';
import type { Member } from '../member';
import { asClient, asEither, type Resource } from '../router';
import { cooperativeOf, cooperatives } from '../seeds/cooperatives';
import { cardExpiry, cardOf, type Enrolled } from '../seeds/register';
import type { World } from '../world';
import { sendConfirmationCode } from './confirmation';
import { linkSocialAccount, type SocialAccount } from './social';

interface SecurityData {
  cpf: string;
  cartao: string;
  /** "YYYY-MM-DD" */
  nascimento: string;
  validade: string;
  nomeMae: string;
}

interface Registration extends SecurityData, SocialAccount {
  email: string;
  senha: string;
  celular: string;
}

interface VisitorRegistration extends Registration {
  nome: string;
  sexo: 'F' | 'M';
  codigoSingular: string;
  rede: string;
  plano: string;
}

const wrongData = () => refusal('SEG-12', 'Os dados informados não conferem com o cadastro.');
const alreadyRegistered = () =>
  refusal('SEG-11', 'Você já possui cadastro. Entre com seu e-mail ou CPF e sua senha.');

/** The same day, whether sent alone or as the instant of a midnight on either side of the ocean. */
const isSameDay = (day: string, sent = '') =>
  sent.slice(0, 10) === day || (sent.length > 10 && brDay(new Date(sent)) === brDay(day));

const isSameName = (name: string, sent = '') =>
  name.localeCompare(sent.trim(), 'pt-BR', { sensitivity: 'base' }) === 0;

/** What the cooperative of the card wants to know must match its register. */
export function checkSecurityData(enrolled: Enrolled, sent: Partial<SecurityData>, now: Date) {
  const { asksExpiry, asksMothersName } = cooperativeOf(enrolled.numero);
  const matches =
    enrolled.nascimento === sent.nascimento?.slice(0, 10) &&
    (!sent.cpf || enrolled.cpf === sent.cpf) &&
    (!asksExpiry || isSameDay(cardExpiry(now), sent.validade)) &&
    (!asksMothersName || isSameName(enrolled.nomeMae, sent.nomeMae));
  if (!matches) throw wrongData();
}

export function enrolledOf(world: World, { record: { usuario } }: Member): Enrolled {
  const enrolled = world.enrolled.find(({ numero }) => numero === usuario.cartao);
  if (!enrolled) throw refusal('SEG-7', 'Cartão não encontrado.', 404);
  return enrolled;
}

/** The person of the register whose data were sent and who has no access yet. */
export function newcomer(world: World, sent: Partial<SecurityData>): Enrolled {
  const enrolled = world.enrolled.find(({ numero }) => numero === sent.cartao);
  if (!enrolled || enrolled.visitante) {
    throw refusal('SEG-7', 'Cartão não encontrado. Cadastre-se como visitante.', 404);
  }
  if (world.members.some(({ record }) => record.usuario.cartao === enrolled.numero)) {
    throw alreadyRegistered();
  }
  checkSecurityData(enrolled, sent, world.now());
  return enrolled;
}

function cardsOf(world: World, cpf: string | undefined, cooperative = '') {
  const now = world.now();
  return world.enrolled
    .filter((each) => each.cpf === cpf && !each.visitante && each.numero.startsWith(cooperative))
    .map((each) => {
      const { numero, nome, plano, dependenciaDesc } = cardOf(each, now);
      return { numero, nome, plano, tipoUsuario: dependenciaDesc };
    });
}

function join(world: World, enrolled: Enrolled, sent: Partial<Registration>, isVisitor: boolean) {
  const email = sent.email?.trim().toLowerCase();
  if (!email || !(sent.senha || sent.token)) {
    throw refusal('SEG-1', 'Informe o e-mail e a senha do seu acesso.');
  }
  if (world.members.some(({ record }) => record.usuario.email === email)) {
    throw refusal('SEG-5', 'Este e-mail já está em uso.');
  }
  const member = memberFrom(
    enrolled,
    {
      id: world.newMemberId(),
      email,
      password: sent.senha ?? '',
      authorities: [
        ...rightsOf(enrolled),
        ...(isVisitor ? [] : ['ben_registro_confirmacao_email']),
      ],
      usuario: {
        situacao: isVisitor ? 'ATIVO' : 'PENDENTE',
        ...(sent.celular && { celular: sent.celular }),
      },
    },
    world.now(),
  );
  world.members.push(member);
  if (sent.tipo) linkSocialAccount(world, member, sent);
  if (!isVisitor) sendConfirmationCode(world, member);
  return world.issueTokens(member);
}

export const registration: Resource[] = [
  asClient('GET /seguranca/private/v1/registro/cartoes/cpf/{cpf}', ({ params, world }) => {
    const cartoes = cardsOf(world, params.cpf);
    if (cartoes.length === 0) {
      throw refusal('SEG-34', 'CPF não encontrado. Selecione a sua cooperativa.', 404);
    }
    return { cartoes };
  }),

  asClient('POST /seguranca/private/v1/registro/validar-adesao', ({ fields, world }) => {
    const { cpf, codigoSingular } = fields<{ cpf: string; codigoSingular: string }>();
    const cartoes = cardsOf(world, cpf, codigoSingular);
    if (cartoes.length === 0) {
      throw refusal('SEG-29', 'Você não possui plano nesta cooperativa.', 404);
    }
    return { cartoes };
  }),

  asClient('GET /seguranca/private/v1/registro/singulares', () => ({
    singulares: cooperatives.map(({ singular: { codigo, nome } }) => ({ codigo, nome })),
  })),

  asClient('GET /seguranca/private/v1/registro/dados-seguranca/{singular}', ({ params }) => {
    const cooperative = cooperatives.find(({ singular }) => singular.codigo === params.singular);
    return {
      validarDataValidade: cooperative?.asksExpiry ?? false,
      validarPrimeiroNomeMae: cooperative?.asksMothersName ?? false,
    };
  }),

  asClient('POST /seguranca/private/v2/registro/validar-registro', ({ fields, world }) => {
    const { cpf } = newcomer(world, fields<SecurityData>());
    // Whoever adds a contract to a login has nothing left to be asked.
    if (world.members.some(({ record }) => record.usuario.cpf === cpf)) return done();
    return {
      habilitarSenhaForte: false,
      exibeCelularCadastro: true,
      validarObrigatorioCelularCadastro: false,
      locaisConhecimento: [
        { id: 1, local: 'Indicação de amigos' },
        { id: 2, local: 'Redes sociais' },
        { id: 3, local: 'Empresa onde trabalho' },
      ],
    };
  }),

  asEither('POST /seguranca/private/v1/registro/validar-registro-qrcode', ({ fields, world }) => {
    const { qrcode } = fields<{ qrcode: string }>();
    const enrolled = world.enrolled.find(
      (each) => cardOf(each, world.now()).qrcode === qrcode || each.numero === qrcode,
    );
    if (!enrolled) throw refusal('SEG-13', 'QR Code não reconhecido.', 404);
    if (world.members.some(({ record }) => record.usuario.cartao === enrolled.numero)) {
      throw alreadyRegistered();
    }
    const card = cardOf(enrolled, world.now());
    const { numero, nome, nomeSocial, sexo, nascimento, validade, rede, plano } = card;
    const visitante = enrolled.visitante ?? false;
    return { numero, nome, nomeSocial, sexo, nascimento, validade, rede, plano, visitante };
  }),

  asEither('POST /seguranca/private/v2/registro/registrar', ({ fields, world }) => {
    const sent = fields<Registration>();
    return join(world, newcomer(world, sent), sent, false);
  }),

  asEither('POST /seguranca/private/v2/registro/registrar-visitante', ({ fields, world }) => {
    const sent = fields<VisitorRegistration>();
    const { cartao = '', cpf, nome, nascimento, sexo = 'F', codigoSingular } = sent;
    if (!cpf || !nome || !nascimento || !cartao.startsWith(codigoSingular ?? '-')) {
      throw refusal('SEG-14', 'Preencha todos os dados do visitante.');
    }
    if (world.members.some(({ record }) => record.usuario.cpf === cpf)) throw alreadyRegistered();
    const visitor: Enrolled = {
      numero: cartao,
      nome,
      cpf,
      nascimento: nascimento.slice(0, 10),
      sexo,
      nomeMae: '',
      visitante: true,
      cartao: { rede: sent.rede, plano: sent.plano },
    };
    const tokens = join(world, visitor, sent, true);
    world.enrolled.push(visitor);
    return tokens;
  }),
];
