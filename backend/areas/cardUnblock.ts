import { codedRefusal, refusal } from '../answers';
import { isoDay } from '../dates';
import type { Member } from '../member';
import { asMember, type Resource } from '../router';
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

function unblock(member: Member, numero?: string) {
  const card = blockedCard(member, numero);
  member.record.cartoes = member.record.cartoes.map((each) =>
    each === card ? { ...card, bloqueado: false } : each,
  );
  return {
    situacaoDesc: 'Cartão desbloqueado',
    mensagemProtocolo: 'Você já pode usar o seu cartão em toda a rede.',
  };
}

function dataToConfirm(member: Member, numero?: string) {
  const { nome, nomeSocial, titular, nascimento } = blockedCard(member, numero);
  const { cpf, email, celular } = member.record.usuario;
  return {
    numero,
    titular,
    nome,
    nomeEditavel: false,
    nomeSocial,
    nascimento: nascimento.split('/').reverse().join(''),
    nomeMae: 'MARIA ALVES',
    cpf,
    email,
    celular,
    editavel: true,
    enderecos: [
      {
        id: 7,
        cep: '29101-111',
        tipoEndereco: 'R',
        tipoEnderecoDesc: 'Residencial',
        endereco: 'RUA DAS FLORES',
        numero: '10',
        complemento: null,
        bairro: 'CENTRO',
        municipio: 'VILA VELHA',
        estado: 'ES',
        codigoIbge: '3205200',
        telefone: '2733334444',
        editavel: true,
      },
    ],
  };
}

const answerWish = (member: Member, numero?: string) =>
  member.authorities.includes(CONFIRMS_DATA)
    ? { dadosDesbloqueio: dataToConfirm(member, numero) }
    : { desbloqueio: { cartaoDesbloqueado: true, ...unblock(member, numero) } };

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
  asMember('POST /beneficiario/app/v1/desbloqueio', ({ fields, member }) =>
    answerWish(member, fields<{ numero: string }>().numero),
  ),
  asMember(
    'POST /positivacao/app/v1/positivacao/beneficiario/atendimento/desbloqueio-cartao',
    ({ fields, member }) => {
      const sent = fields<{
        positivacaoBeneficiarioDto: Photo;
        desbloqueioCartaoRequestDto: { numero: string };
      }>();
      requireFace(sent.positivacaoBeneficiarioDto);
      if (!sent.desbloqueioCartaoRequestDto) throw codedRefusal('POS-13', 'Escolha um cartão.');
      const answer = answerWish(member, sent.desbloqueioCartaoRequestDto.numero);
      member.faceEnrolled = true;
      return { ...answer, cadastroRealizado: true };
    },
  ),
  asMember('POST /beneficiario/app/v2/cartoes/desbloqueio', ({ fields, member }) =>
    unblock(member, fields<{ numero: string }>().numero),
  ),
];
