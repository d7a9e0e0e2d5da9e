import { maskedEmail } from '../accounts';
import { refusal } from '../answers';
import { brDay } from '../dates';
import type { Member } from '../member';
import { asClient, asEither, asHolder, asMember, type Resource } from '../router';
import { cooperativeOf } from '../seeds/cooperatives';
import { cardExpiry } from '../seeds/register';
import type { World } from '../world';
import { forgetCodes, sendAwaitedCode } from './confirmation';
import { checkSecurityData, enrolledOf } from './registration';

/** Links of password recovery that weren't used yet, by their token. */
const resetTokens = () => new Map<string, Member>();

export function newResetToken(world: World, member: Member) {
  const token = `senha-${member.id}-${Math.random().toString(36).slice(2, 12)}`;
  world.shared(resetTokens).set(token, member);
  return token;
}

function ownerOfToken(world: World, token = '') {
  const member = world.shared(resetTokens).get(token);
  if (!member) throw refusal('SEG-94', 'Este link expirou. Peça um novo.', 404);
  return member;
}

function loginOf(world: World, id: number | undefined) {
  const member = id && world.member(Number(id));
  if (!member) throw refusal('SEG-8', 'Acesso não encontrado.', 404);
  return member;
}

/** What the cooperative asks before it changes the e-mail of someone who can't sign in. */
function questionsTo({ record }: Member) {
  const { asksExpiry } = cooperativeOf(record.usuario.cartao);
  return {
    validarDataNascimento: true,
    validarDataValidade: asksExpiry,
    validarNumeroCartao: asksExpiry,
    validarPrimeiroNomeMae: false,
  };
}

interface RecoveryData {
  id: number;
  /** Dates as "DD/MM/YYYY" */
  dataNascimento: string;
  numeroCartao: string;
  validadeCartao: string;
}

function memberWhoAnswered(world: World, sent: Partial<RecoveryData>) {
  const member = loginOf(world, sent.id);
  const { numero, nascimento } = enrolledOf(world, member);
  const asked = questionsTo(member);
  const matches =
    sent.dataNascimento === brDay(nascimento) &&
    (!asked.validarNumeroCartao || sent.numeroCartao === numero) &&
    (!asked.validarDataValidade || sent.validadeCartao === brDay(cardExpiry(world.now())));
  if (!matches) throw refusal('SEG-12', 'Os dados informados não conferem com o cadastro.');
  return member;
}

interface EmailChange {
  emailNovo: string;
  confirmEmail: string;
}

function changeEmail(world: World, member: Member, sent: Partial<EmailChange>) {
  const email = sent.emailNovo?.trim().toLowerCase();
  if (!email || email !== sent.confirmEmail?.trim().toLowerCase())
    return 'Os e-mails não conferem.';
  const isTaken = world.members.some(
    ({ holderId, record }) => holderId !== member.holderId && record.usuario.email === email,
  );
  if (isTaken) return 'Este e-mail já está em uso.';
  for (const { holderId, record } of world.members) {
    if (holderId !== member.holderId) continue;
    record.usuario.email = email;
    record.usuario.emailMascara = maskedEmail(email);
  }
  forgetCodes(world, member);
  sendAwaitedCode(world, member);
  return '';
}

function changePassword(member: Member, password: string | undefined, repeated?: string) {
  if (!password || password !== repeated) throw refusal('SEG-4', 'As senhas não conferem.');
  member.password = password;
  const { usuario } = member.record;
  if (usuario.situacao !== 'PENDENTE') usuario.situacao = 'ATIVO';
}

export const account: Resource[] = [
  asEither('POST /seguranca/private/v1/registro/usuario/emails', ({ fields, world }) => {
    const { cpf, nascimento } = fields<{ cpf: string; nascimento: string }>();
    const logins = world.members.filter(
      ({ id, holderId, record }) => id === holderId && record.usuario.cpf === cpf,
    );
    if (logins.length === 0)
      throw refusal('SEG-8', 'Este CPF ainda não tem acesso. Faça o seu cadastro.', 404);
    return logins
      .filter((member) => enrolledOf(world, member).nascimento === nascimento)
      .map(({ id, record: { usuario } }) => ({
        id,
        email: usuario.emailMascara,
        respFinanceiro: usuario.respFinanceiro,
      }));
  }),

  asClient('POST /seguranca/private/v2/registro/recuperar-senha', ({ fields, origin, world }) => {
    const member = loginOf(world, fields<{ id: number }>().id);
    const { email, emailMascara } = member.record.usuario;
    const link = `${origin}/adm/recuperar-senha-cliente.jsf?token=${newResetToken(world, member)}`;
    world.send({ to: email, link, text: `Crie uma nova senha em ${link}` });
    return { ok: true, email: emailMascara, dadosSeguranca: questionsTo(member) };
  }),

  asClient(
    'GET /seguranca/private/v2/registro/recuperar-senha/validar-token/{token}',
    ({ params, world }) => {
      const { nome, email } = ownerOfToken(world, params.token).record.usuario;
      return { ok: true, nome, email, habilitarSenhaForte: false };
    },
  ),

  asClient('POST /seguranca/private/v2/registro/alterar-senha', ({ fields, world }) => {
    const sent = fields<{ token: string; senha: string; confirmaSenha: string }>();
    const member = ownerOfToken(world, sent.token);
    changePassword(member, sent.senha, sent.confirmaSenha);
    world.shared(resetTokens).delete(sent.token ?? '');
    return true;
  }),

  asEither('POST /seguranca/private/v2/registro/valida-campos-obrigatorios', (call) => {
    memberWhoAnswered(call.world, call.fields<RecoveryData>());
    return true;
  }),

  asEither('POST /seguranca/private/v2/registro/alterar-email', ({ fields, world }) => {
    const sent = fields<RecoveryData & EmailChange>();
    const fault = changeEmail(world, memberWhoAnswered(world, sent), sent);
    if (fault) throw refusal('SEG-5', fault);
    return { ok: true };
  }),

  asMember('POST /seguranca/app/v1/valida-dados', ({ fields, member, world }) => {
    checkSecurityData(enrolledOf(world, member), fields(), world.now());
    return { ok: true };
  }),

  asHolder('POST /seguranca/app/v1/alterar-senha', ({ fields, member }) => {
    const sent = fields<{ senhaAntiga: string; novaSenha: string; confirmSenha: string }>();
    if (sent.senhaAntiga !== member.password) {
      throw refusal('SEG-9', 'A senha atual está incorreta.');
    }
    changePassword(member, sent.novaSenha, sent.confirmSenha);
    return { ok: true };
  }),

  asHolder('POST /seguranca/app/v1/alterar-email', ({ fields, member, world }) => {
    const msg = changeEmail(world, member, fields<EmailChange>());
    return { ok: !msg, msg };
  }),
];
