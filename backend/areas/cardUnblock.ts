import { codedRefusal, refusal } from '../answers';
import { isoDay } from '../dates';
import type { Member } from '../member';
import { cadastroOf, isExamined } from '../registrationChanges';
import { asMember, type MemberCall, type Resource } from '../router';
import { cardExpiry } from '../seeds/register';
import { cardOfMember } from './card';
import { type Photo, requireFace } from './identity';

/** Members with this feature confirm their registration data first. */
const CONFIRMS_DATA = 'ben_desbloqueio_cartao_alteracao_cadastral';

function blockedCard(member: Member, numero = '') {
  const card = cardOfMember(member, numero);
  if (!card.bloqueado) throw refusal('BEN-20', 'Este cartão não está bloqueado.');
  return card;
}

export function unblock(member: Member, numero?: string) {
  const card = blockedCard(member, numero);
  member.record.cartoes = member.record.cartoes.map((each) =>
    each === card ? { ...card, bloqueado: false } : each,
  );
  return {
    situacaoDesc: 'Cartão desbloqueado',
    mensagemProtocolo: 'Você já pode usar o seu cartão em toda a rede.',
  };
}

/** Where staff examine the registration data, they stand in the way until they are confirmed. */
function answerWish(call: MemberCall, numero?: string) {
  const { member } = call;
  const cadastro = () => cadastroOf(call, blockedCard(member, numero).numero);
  if (member.authorities.includes(CONFIRMS_DATA)) return { dadosDesbloqueio: cadastro() };
  if (isExamined(member))
    return { dadosCadastro: Object.assign(cadastro(), { validarCadastro: true }) };
  return { desbloqueio: { cartaoDesbloqueado: true, ...unblock(member, numero) } };
}

export const cardUnblock: Resource[] = [
  asMember('GET /beneficiario/app/v1/cartoes/bloqueados/{cartao}', ({ member, world }) =>
    member.record.cartoes
      .filter(({ bloqueado }) => bloqueado)
      .map(({ numero, nome }) => ({
        numero,
        nome,
        motivoBloqueio: 'Cartão novo: confirme que ele chegou a você.',
        protocolo: `${isoDay(world.now()).slice(0, 4)}${numero.slice(-6)}`,
        validade: cardExpiry(world.now()),
      })),
  ),
  asMember('POST /beneficiario/app/v1/desbloqueio', (call) =>
    answerWish(call, call.fields<{ numero: string }>().numero),
  ),
  asMember(
    'POST /positivacao/app/v1/positivacao/beneficiario/atendimento/desbloqueio-cartao',
    (call) => {
      const sent = call.fields<{
        positivacaoBeneficiarioDto: Photo;
        desbloqueioCartaoRequestDto: { numero: string };
      }>();
      requireFace(sent.positivacaoBeneficiarioDto);
      if (!sent.desbloqueioCartaoRequestDto) throw codedRefusal('POS-13', 'Escolha um cartão.');
      const answer = answerWish(call, sent.desbloqueioCartaoRequestDto.numero);
      call.member.faceEnrolled = true;
      return { ...answer, cadastroRealizado: true };
    },
  ),
  asMember('POST /beneficiario/app/v2/cartoes/desbloqueio', ({ fields, member }) =>
    unblock(member, fields<{ numero: string }>().numero),
  ),
];
