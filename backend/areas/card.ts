import { Answer, file, refusal } from '../answers';
import { brDay } from '../dates';
import type { Member } from '../member';
import { pdf } from '../pdf';
import { picture } from '../pictures';
import type { Cartao } from '../record';
import { asClient, asMember, type MemberCall, type Resource } from '../router';
import { cardOf } from '../seeds/register';
import type { World } from '../world';
import { type Photo, requireFace } from './identity';
import { ADDITIONAL, hasOpenShare, settleCards } from './sharing';

const TOKEN_LIFE = 5 * 60_000;

const photos = () => new Map<string, Blob>();

const newToken = () => String(Math.floor(100_000 + Math.random() * 900_000));

export function cardOfMember({ record }: Member, numero: string): Cartao {
  const card = record.cartoes.find((each) => each.numero === numero);
  if (!card) throw refusal('SEG-40', 'Este cartão não está no seu acesso.', 404);
  return card;
}

interface AdditionalCard {
  cartao: string;
  /** "YYYY-MM-DD" */
  validade: string;
  cpf: string;
  celular: string;
  termo: boolean;
}

function addCard({ fields, member, world }: MemberCall) {
  const { cartao, cpf, validade, termo } = fields<AdditionalCard>();
  const enrolled = world.enrolled.find((each) => each.numero === cartao && each.cpf === cpf);
  const card = enrolled && cardOf(enrolled, world.now());
  if (!card || !validade || brDay(validade) !== card.validade || !termo) {
    throw refusal('SEG-41', 'Os dados informados não conferem com o cartão.');
  }
  const { record } = member;
  if (record.cartoes.some(({ numero }) => numero === cartao)) {
    throw refusal('SEG-42', 'Este cartão já está no seu acesso.');
  }
  const isOfSameContract = record.cartoes.some(({ contrato }) => contrato === card.contrato);
  if (!card.titular && isOfSameContract) {
    throw refusal('SEG-48', 'Peça ao titular do cartão que o compartilhe com você.');
  }
  record.cartoes = [...record.cartoes, { ...card, ...ADDITIONAL }];
  return { cartoes: record.cartoes };
}

function issueCardToken(world: World, numero: string) {
  if (!world.enrolled.some((each) => each.numero === numero)) {
    throw refusal('SEG-40', 'Cartão não encontrado.', 404);
  }
  return { token: newToken(), tempoExpiracao: TOKEN_LIFE };
}

export const card: Resource[] = [
  asMember('POST /cartaovirtual/app/v1/cartoes/token/{cartao}', ({ member, params, world }) => {
    settleCards(world, member);
    const { numero, bloqueado } = cardOfMember(member, params.cartao);
    if (bloqueado) throw refusal('SEG-43', 'Desbloqueie o cartão para gerar o token.');
    return issueCardToken(world, numero);
  }),

  asClient('POST /beneficiario/private/v1/cartao/virtual/token/{cartao}', ({ params, world }) => {
    if (!hasOpenShare(world, params.cartao)) {
      throw refusal('SEG-44', 'O compartilhamento deste cartão expirou.');
    }
    return issueCardToken(world, params.cartao);
  }),

  asMember(
    'POST /positivacao/app/v1/positivacao/beneficiario/atendimento/token/{cartao}',
    ({ fields, member, params }) => {
      requireFace(fields<Photo>());
      cardOfMember(member, params.cartao);
      member.faceEnrolled = true;
      return {
        token: newToken(),
        expiracaoPositivacaoMinutos: 30,
        positivacaoFacial: true,
        cadastroRealizado: true,
      };
    },
  ),

  asMember('POST /beneficiario/app/v1/cartoes/{numero}/download', ({ member, params }) => {
    const { nome, numero, plano, validade, rede, abrangenciaDesc, codProdutoANS } = cardOfMember(
      member,
      params.numero,
    );
    return pdf('Cartão do beneficiário', [
      nome,
      `Cartão ${numero}`,
      `Plano ${plano}`,
      `Validade ${validade}`,
      `Rede de atendimento ${rede} - ${abrangenciaDesc}`,
      `Código do produto na ANS ${codProdutoANS}`,
    ]);
  }),

  asMember(
    'DELETE /beneficiario/app/v1/beneficiarios/{cartao}/cartao-adicional/{cartaoAdicional}',
    ({ member, params }) => {
      const removed = cardOfMember(member, params.cartaoAdicional);
      if (!removed.adicional) throw refusal('SEG-45', 'Este cartão não pode ser removido.');
      member.record.cartoes = member.record.cartoes.filter((each) => each !== removed);
      return new Answer(204);
    },
  ),

  asMember('POST /seguranca/app/v2/cartoes/cartao-adicional', addCard),
  asMember('POST /seguranca/app/v2/cartoes/solicitacao-cartao-adicional', addCard),

  asMember('POST /cartaovirtual/app/v1/cartoes/foto/{cartao}', ({ body, own, member, params }) => {
    const photo = body instanceof FormData ? body.get('foto') : null;
    if (!photo || typeof photo === 'string') throw refusal('CAR-1', 'Envie uma foto.');
    const card = cardOfMember(member, params.cartao);
    own(photos).set(card.numero, photo);
    card.foto = photo.name;
    return { ok: true };
  }),
  asMember('DELETE /cartaovirtual/app/v1/cartoes/foto/{cartao}', ({ own, member, params }) => {
    const card = cardOfMember(member, params.cartao);
    own(photos).delete(card.numero);
    card.foto = undefined;
  }),
  asMember('GET /cartaovirtual/app/v1/cartoes/foto/{cartao}', ({ own, params }) => {
    const photo = own(photos).get(params.cartao);
    if (!photo) throw refusal('CAR-2', 'Este cartão não tem foto.', 404);
    return file(photo, photo.type || 'image/png');
  }),

  asMember('GET /beneficiario/logos/{arquivo}', ({ params }) => picture(params.arquivo)),
];
