import { refusal, TokenRefusal } from '../answers';
import { picture } from '../pictures';
import { asAnyone, asClient, asEither, asHolder, asMember, type Resource } from '../router';
import { sendAwaitedCode } from './confirmation';
import { settleDebit } from './debit';
import { meetingServer } from './meetingRoom';
import { onlineBillTerms } from './onlineBill';
import { privacyPolicy } from './privacy';
import { settleRegister } from './registrationChange';
import { settleCards } from './sharing';
import { memberOfSocialAccount } from './social';

interface TokenRequest {
  grant_type: string;
  username: string;
  password: string;
  refresh_token: string;
  /** "google", "facebook" or "apple": the password is that provider's token then. */
  password_type: string;
}

const supportTickets = () => ({ next: 1 });

const digits = (text = '') => text.replace(/\D/g, '');

export const core: Resource[] = [
  asClient('POST /jwt/oauth/token', ({ fields, world }) => {
    const sent = fields<TokenRequest>();
    const { grant_type, username = '', password = '', password_type: provider } = sent;
    if (grant_type === 'refresh_token') return world.refreshTokensOf(sent.refresh_token);
    if (provider) {
      const account = { tipo: provider, token: password };
      const member = memberOfSocialAccount(world, account, sent.username);
      if (member) return world.issueTokens(member);
      throw new TokenRefusal('SEG-67', 'Você ainda não tem cadastro. Crie sua conta para entrar.');
    }

    const member = world.members.find(
      ({ id, holderId, password: own, record: { usuario } }) =>
        id === holderId &&
        own === password &&
        (usuario.email === username.trim().toLowerCase() || usuario.cpf === digits(username)),
    );
    if (!member) throw new TokenRefusal('SEG-68', 'E-mail, CPF ou senha incorretos.');
    sendAwaitedCode(world, member);
    return world.issueTokens(member);
  }),

  asMember('GET /jwt/app/v1/configuracao/BENEFICIARIO', (call) => {
    const { member, origin, world } = call;
    settleRegister(call);
    settleCards(world, member);
    settleDebit(world, member);
    const { singular } = member.record;
    const logo = `${origin}/api${singular.logo}`;
    const sites = {
      urlJitsiAberturaApp: meetingServer(origin),
      urlPoliticaPrivacidade: privacyPolicy(origin),
      urlTermoUsoBoletoEletronico: onlineBillTerms(origin),
    };
    return { ...member.record, singular: { ...sites, ...singular, logo } };
  }),

  asHolder('PUT /jwt/app/v1/users/delete', ({ member, world }) => {
    const removed = world.members.filter(({ holderId }) => holderId === member.id);
    for (const each of removed) world.remove(each);
  }),

  asEither('POST /seguranca/verificar-versao/beneficiario', () => ({ ok: true })),

  asEither('POST /singular/app/v1/suporte', ({ fields, world }) => {
    const { mensagem } = fields<{ mensagem: string }>();
    if (!mensagem?.trim()) throw refusal('SIN-3', 'Conte o que aconteceu.');
    const protocol = world.shared(supportTickets).next++;
    const year = world.now().getFullYear();
    return { data: { mensagemProtocolo: `Protocolo ${year}-${protocol}` } };
  }),

  asAnyone('GET /publico/{arquivo}', ({ params }) => picture(params.arquivo)),
];
