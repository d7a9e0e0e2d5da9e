import { codedRefusal, done } from '../answers';
import type { Member } from '../member';
import { asEither, asMember, type Resource } from '../router';
import type { World } from '../world';

/** The codes sent to a member that still open the account. */
const pendingCodes = (): { codes: string[] } => ({ codes: [] });

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/** Without the letters and digits that look alike. */
const newCode = () =>
  Array.from({ length: 6 }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');

export function sendConfirmationCode(
  world: World,
  member: Member,
  to = member.record.usuario.email,
) {
  const code = newCode();
  world.own(member, pendingCodes).codes.push(code);
  world.send({ to, code, text: `Seu código de confirmação é ${code}.` });
}

/** The app tells whoever opens a new account that a code is in their mail, so there must be one. */
export function sendAwaitedCode(world: World, member: Member) {
  const { singular, usuario } = member.record;
  const isAwaited =
    usuario.situacao === 'PENDENTE' &&
    member.authorities.includes('ben_registro_confirmacao_email') &&
    !singular.verificacaoPorSMS &&
    !singular.verificacaoEmailOperadora;
  const isSent = world.own(member, pendingCodes).codes.length > 0;
  if (isAwaited && !isSent) sendConfirmationCode(world, member);
}

/** A code says nothing of any address but the one that it went to. */
export function forgetCodes(world: World, member: Member) {
  world.own(member, pendingCodes).codes = [];
}

export const confirmation: Resource[] = [
  asEither('POST /seguranca/private/v2/registro/enviar-token', ({ fields, member, world }) => {
    const { tipoVerificacao, email } = fields<{ tipoVerificacao: string; email: string }>();
    if (!member) throw codedRefusal('SEG-50', 'Entre na sua conta para receber o código.');
    const { usuario } = member.record;
    const isSms = tipoVerificacao === 'SMS';
    if (!isSms && email?.toLowerCase() !== usuario.email) {
      throw codedRefusal('SEG-51', 'Confira o endereço ou fale com a sua Corvia.');
    }
    sendConfirmationCode(world, member, isSms ? usuario.celular : usuario.email);
    return done();
  }),

  asMember('POST /seguranca/app/v1/enviar-token-validacao-registro', ({ member, world }) => {
    sendConfirmationCode(world, member);
    return done();
  }),

  asMember('POST /seguranca/app/v1/validar-chave-acesso/{codigo}', ({ member, own, params }) => {
    const pending = own(pendingCodes);
    if (!pending.codes.includes(params.codigo.toUpperCase())) {
      throw codedRefusal('SEG-49', 'Código inválido');
    }
    pending.codes = [];
    if (member.record.usuario.situacao === 'PENDENTE') member.record.usuario.situacao = 'ATIVO';
    return done();
  }),
];
