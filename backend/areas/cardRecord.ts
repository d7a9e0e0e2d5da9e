import { refusal } from '../answers';
import { cardOf, type Member } from '../member';
import { pdf } from '../pdf';
import { picture } from '../pictures';
import { asMember, type MemberCall, type Resource } from '../router';
import { clinicalData } from '../seeds/clinicalData';

const CARD = '/singular/app/v1/res/{numeroCartao}';

/** Nothing was ever reported of this card. */
const HELENA = '01000000000999116';

/** The cards whose record may be read. Everyone is asked for their own; the others gave theirs. */
const openCards = ({ record: { cartoes, usuario } }: Member) =>
  new Set(cartoes.map(({ numero }) => numero).filter((numero) => numero !== usuario.cartao));

function consentOf(call: MemberCall, card: string | undefined) {
  const { numero } = cardOf(call, card, 'RES-1');
  const open = call.own(openCards);
  return { numero, open, isGiven: open.has(numero) };
}

/** The card's number, where its record may be read. */
function consented(call: MemberCall, card: string | undefined) {
  const { numero, isGiven } = consentOf(call, card);
  if (!isGiven)
    throw refusal('RES-2', 'O acesso ao registro deste cartão não foi autorizado.', 403);
  return numero;
}

export const cardRecord: Resource[] = [
  asMember(`GET ${CARD}/status`, (call) => ({
    consentimento: consentOf(call, call.params.numeroCartao).isGiven,
    termo:
      '<p>Autorizo os profissionais que me atendem a consultar o meu <strong>registro eletrônico de saúde</strong>: consultas, exames e internações.</p>',
  })),

  asMember(`POST ${CARD}/autorizar`, (call) => {
    const { numero, open } = consentOf(call, call.params.numeroCartao);
    open.add(numero);
    return { ok: true };
  }),

  asMember(`POST ${CARD}/desautorizar`, (call) => {
    const { numero, open } = consentOf(call, call.params.numeroCartao);
    open.delete(numero);
    return { ok: true };
  }),

  asMember(`GET ${CARD}/dadosClinicos`, (call) => {
    const card = consented(call, call.params.numeroCartao);
    return card === HELENA ? [] : clinicalData(card, call.world.now());
  }),

  asMember('GET /singular/app/v1/res/laudos/{laudo}', (call) => {
    const [card, number = ''] = call.params.laudo.split('-');
    const numero = consented(call, card);
    if (number.endsWith('1')) return picture('centro-de-exames.png');
    return pdf('Resultado de exame', [`Cartão ${numero}`, 'Sem alterações.']);
  }),
];
