/*
 * Lets a member order a replacement card, see earlier orders and fetch the choices that the order
 * form offers. The tables of reasons, deliveries and units are sent out by the config request and
 * looked up again by id when an order arrives, so an id missing from them is refused. Orders live
 * in one list per member, which a new order joins at the front. An order is checked completely
 * before anything is charged or added.
 */
import { done, refusal } from '../answers';
import { daysFrom, isoDay } from '../dates';
import type { Member } from '../member';
import { asMember, type Resource } from '../router';
import { MARINA_ID } from '../seeds/people';
import { chargeNext } from './bills';
import { addressOfMember } from './registrationChange';

/**
 * Shown with the reasons and also billed, so the price quoted and the price charged stay equal.
 */
const PRICE_OF_NEW_CARD = 25.5;

/**
 * Only this state blocks another order for the same card; the seeded orders have 1 and 4 and block
 * nothing.
 */
const PENDING = 0;
/**
 * Compared with a delivery's tipoEntrega, not with its id.
 */
const SENT_HOME = 1;

/**
 * An order is billed by isentaCobranca, not by valor: reason 2 shows 25.5 but costs nothing. Each
 * entry in anexos is a document that the order must bring.
 */
const reasons = [
  {
    id: 1,
    descricao: 'Perda',
    valor: PRICE_OF_NEW_CARD,
    isentaCobranca: false,
    solicitaAnexo: true,
    anexos: [{ id: 5, descricao: 'Boletim de ocorrência' }],
  },
  {
    id: 2,
    descricao: 'Erro no cartão',
    valor: PRICE_OF_NEW_CARD,
    isentaCobranca: true,
    solicitaAnexo: false,
    anexos: [],
  },
];

const deliveries = [
  { id: 1, descricao: 'Receber em casa', tipoEntrega: 1, prazoEntrega: 10 },
  { id: 2, descricao: 'Buscar no local', tipoEntrega: 2, prazoEntrega: 5 },
];

const units = [
  {
    id: 3,
    nome: 'Unidade Central de Atendimento Corvia',
    endereco: 'Rua Sete de Setembro, 100',
    telefone: '2733334444',
  },
  {
    id: 4,
    nome: 'Corvia Serrana - Unidade Cariacica',
    endereco: 'Rodovia do Contorno, 4500',
    telefone: '2733447000',
  },
  // Nobody answers the phone there.
  { id: 5, nome: 'Corvia Serrana - Unidade Serra', endereco: 'Avenida Central, 77' },
];

interface Order {
  beneficiarioCartao: string;
  situacao: number;
  situacaoDesc: string;
  /**
   * In milliseconds, unlike dataRetirada, which is a day as text.
   */
  dataInclusao: number;
  dataRetirada?: string;
  protocolo: string;
  formaEntrega: string;
  unidadeAtendimento?: { nome: string };
  respostaBeneficiario?: string;
}

/** The newest first. */
const orders = ({ id }: Member, now: Date): Order[] =>
  id === MARINA_ID
    ? [
        {
          beneficiarioCartao: '01000000000678905',
          situacao: 1,
          situacaoDesc: 'Disponível para retirada',
          dataInclusao: daysFrom(now, -4).getTime(),
          dataRetirada: isoDay(now),
          protocolo: '31234500002',
          formaEntrega: 'Buscar no local',
          unidadeAtendimento: units[0],
        },
        {
          beneficiarioCartao: '01000000000123458',
          situacao: 4,
          situacaoDesc: 'Indeferido',
          dataInclusao: daysFrom(now, -40).getTime(),
          protocolo: '31234500001',
          formaEntrega: 'Receber em casa',
          respostaBeneficiario:
            'Não foi possível ler o boletim de ocorrência. Faça um novo pedido.',
        },
      ]
    : [];

interface NewOrder {
  beneficiarioCartao: string;
  idMotivo: number;
  idFormaEntrega: number;
  anexos: { id: number; contents?: string }[];
  endereco: object;
  idUnidadeAtendimento: number;
}

const S = '/beneficiario/app/v1/cartoes/segundavia';

export const secondCopy: Resource[] = [
  asMember(`GET ${S}`, ({ own }) => own(orders)),

  asMember(`GET ${S}/config`, (call) => ({
    motivos: reasons,
    formasEntrega: deliveries,
    unidadesAtendimento: units,
    endereco: addressOfMember(call),
    singularEnviaDataRetiradaCartao: false,
  })),

  asMember(`POST ${S}`, ({ fields, member, own, world }) => {
    const sent = fields<NewOrder>();
    const card = member.record.cartoes.find(({ numero }) => numero === sent.beneficiarioCartao);
    const reason = reasons.find(({ id }) => id === sent.idMotivo);
    const delivery = deliveries.find(({ id }) => id === sent.idFormaEntrega);
    const unit = units.find(({ id }) => id === sent.idUnidadeAtendimento);
    // An unknown delivery also falls through to the unit here, but the next check refuses it.
    const destination = delivery?.tipoEntrega === SENT_HOME ? sent.endereco : unit;
    if (!card || !reason || !delivery || !destination) {
      throw refusal('CVT-13', 'Informe o cartão, o motivo e onde quer receber a segunda via.');
    }
    // An attachment without contents does not count, and neither does a request without anexos.
    const hasPhoto = ({ id }: { id: number }) =>
      sent.anexos?.some((each) => each.id === id && each.contents);
    // A reason that asks for no documents passes, as every() is true for an empty list.
    if (!reason.anexos.every(hasPhoto)) {
      throw refusal('CVT-14', 'Envie uma foto de cada documento pedido.');
    }
    const list = own(orders);
    // Checked per card, so a pending order for one card leaves the member's other cards free.
    if (list.some((each) => each.beneficiarioCartao === card.numero && each.situacao === PENDING)) {
      throw refusal('CVT-15', 'Este cartão já tem um pedido pendente.');
    }

    // Comes after the last refusal, so that a refused order leaves no charge behind.
    if (!reason.isentaCobranca) {
      const line = `Segunda via do cartão de ${world.nameOf(card.numero)}`;
      chargeNext(world, member, line, PRICE_OF_NEW_CARD);
    }
    // Counted before the order is added: two earlier orders give 31234500003, none gives
    // 31234500001.
    const protocolo = String(31234500001 + list.length);
    // Added at the front to keep the newest first.
    list.unshift({
      beneficiarioCartao: card.numero,
      situacao: PENDING,
      situacaoDesc: 'Pendente',
      dataInclusao: world.now().getTime(),
      protocolo,
      formaEntrega: delivery.descricao,
      unidadeAtendimento: unit,
    });
    // Who collects it finds the protocol in the list.
    if (destination === unit) return done();
    return { mensagemProtocolo: `O protocolo do seu pedido é ${protocolo}.` };
  }),
];
