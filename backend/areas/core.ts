import { refusal, TokenRefusal } from '../answers';
import { asClient, asHolder, asMember, type Resource } from '../router';

interface TokenRequest {
  grant_type: string;
  username: string;
  password: string;
  refresh_token: string;
}

const digits = (text = '') => text.replace(/\D/g, '');

export const core: Resource[] = [
  asClient('POST /jwt/oauth/token', ({ fields, world }) => {
    const { grant_type, username = '', password, refresh_token } = fields<TokenRequest>();
    if (grant_type === 'refresh_token') return world.refreshTokensOf(refresh_token);

    const member = world.members.find(
      ({ id, holderId, record: { usuario } }) =>
        id === holderId &&
        (usuario.email === username.trim().toLowerCase() || usuario.cpf === digits(username)),
    );
    if (!member || member.password !== password) {
      throw new TokenRefusal('SEG-68', 'E-mail, CPF ou senha incorretos.');
    }
    return world.issueTokens(member);
  }),

  asMember('GET /jwt/app/v1/configuracao/BENEFICIARIO', ({ member: { record }, origin }) => ({
    ...record,
    singular: { ...record.singular, logo: `${origin}/api${record.singular.logo}` },
  })),

  asHolder('GET /beneficiario/app/v1/contratos', ({ member, world }) =>
    world.members
      .filter(({ holderId }) => holderId === member.id)
      .map(({ id, record: { cartoes } }) => ({
        id,
        nomePlano: cartoes[0]?.plano,
        contrato: cartoes[0]?.contrato,
        principal: id === member.id,
        nomesVinculados: cartoes.map(({ nome }) => nome),
      })),
  ),

  asHolder('POST /seguranca/app/v1/registro/contrato/login', ({ fields, member, world }) => {
    const { id } = fields<{ id: number }>();
    const contract = world.members.find((each) => each.id === id && each.holderId === member.id);
    if (!contract) throw refusal('SEG-30', 'Este contrato não pertence ao seu acesso.', 404);
    return world.issueTokens(contract);
  }),
];
