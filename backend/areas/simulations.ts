/*
 * Estimates what a member pays for procedures and tells from when they are covered. The share that
 * a card pays is applied to the listed price, either for a fixed set of everyday procedures or for
 * a list with quantities. That list comes from the request itself or from an authorized guide, and
 * both end in the same calculation. The searches by code and by description supply the procedures
 * to ask about.
 */
import { refusal } from '../answers';
import { instant } from '../dates';
import { guidesOf, nextNumber } from '../guides';
import { cardOf } from '../member';
import { asMember, type MemberCall, type Resource } from '../router';
import { EVERYDAY, listed, priceTable, shareOf } from '../seeds/procedures';
import { plain } from '../texts';

const B = '/beneficiario/app/v1';
const C = `${B}/simulacoes-coparticipacao`;

type Asker = Pick<MemberCall, 'member' | 'world'>;

interface Wanted {
  evento: string;
  descricao?: string;
  qtde: number;
}

const isByCosts = ({ member }: Asker) =>
  member.authorities.includes('ben_simular_custo_operacional');

/**
 * A share is the fraction of the price that the member pays. Members who simulate by costs get 1,
 * the whole price, whatever the card.
 */
const shareFor = (asker: Asker, numero: unknown) =>
  isByCosts(asker) ? 1 : shareOf(cardOf(asker, numero, 'BEN-1'));

/**
 * Rounds to two decimals, which also clears the small errors of adding fractions: 0.1 + 0.2
 * becomes 0.3.
 */
const cents = (amount: number) => Math.round(amount * 100) / 100;

/**
 * A procedure that is not in the price table costs 0 and raises no error.
 */
const amountOf = (evento: string, share: number) => cents((listed(evento)?.price ?? 0) * share);

/**
 * Rounds the price of one unit before multiplying, so that the total agrees with the amounts
 * shown. A price of 10.99 at a share of 0.25 is 2.75, and three of them cost 8.25; rounding only
 * at the end would give 8.24.
 */
function simulation(asker: Asker, numero: unknown, wanted: Wanted[]) {
  const share = shareFor(asker, numero);
  const eventos = wanted.map(({ evento, descricao, qtde }) => ({
    evento,
    descricao: listed(evento)?.descricao ?? descricao,
    qtde,
    valorCoparticipacao: cents(amountOf(evento, share) * qtde),
  }));
  return {
    eventos,
    valorTotal: cents(eventos.reduce((sum, each) => sum + each.valorCoparticipacao, 0)),
    mensagem: 'Valores sujeitos a alteração conforme o prestador e a data do atendimento.',
    protocolo: `S${nextNumber(asker.world)}`,
  };
}

/** Authorized, wholly or in part. */
const released = (asker: Asker, numero: string | undefined) =>
  guidesOf(asker, numero).flatMap(({ autorizacao, eventos }) =>
    autorizacao && ['1', '7'].includes(autorizacao.situacao) ? [{ ...autorizacao, eventos }] : [],
  );

function found(asker: Asker, numero: string, fits: (row: (typeof priceTable)[0]) => boolean) {
  // The card is looked up but does not influence which rows are found.
  cardOf(asker, numero, 'BEN-1');
  return priceTable
    .filter(fits)
    .map(({ evento, descricao }) => ({ evento, descricao, tabela: '22', versao: 4 }));
}

/** A procedure under none of the card's grace periods has been covered since the plan began. */
function gracePeriod(call: MemberCall<'cartao' | 'codigo'>) {
  const { carencias, vigencia } = cardOf(call, call.params.cartao, 'BEN-1');
  const procedure = listed(call.params.codigo);
  // An unknown code gives an empty list, not a refusal.
  if (!procedure) return [];
  const { evento, descricao } = procedure;
  const waiting = carencias.find(({ cobertura }) => cobertura === procedure.cobertura);
  // Turns day/month/year into digits that begin with the year: 31/12/2030 becomes 20301231.
  const carencia = (waiting?.dataCarencia ?? vigencia).split('/').reverse().join('');
  return [{ evento, descricao, carencia, dataConsulta: instant(call.world.now()) }];
}

/** What a procedure would cost a card, and from when it is covered. */
export const simulations: Resource[] = [
  asMember(`GET ${C}/{cartao}/evento/{codigo}`, (call) =>
    found(call, call.params.cartao, ({ evento }) => evento === call.params.codigo),
  ),

  asMember(`GET ${C}/{cartao}/evento/descricao/{texto}`, (call) => {
    // Each word must occur somewhere in the description, in any order. Both sides go through plain
    // so that they are compared in the same form.
    const words = plain(call.params.texto).split(/\s+/);
    return found(call, call.params.cartao, ({ descricao }) =>
      words.every((word) => plain(descricao).includes(word)),
    );
  }),

  asMember(`GET ${B}/beneficiarios/{cartao}/carencia/{codigo}`, gracePeriod),
  asMember(`GET ${B}/beneficiarios/{cartao}/carencia/{codigo}/{tabela}`, gracePeriod),

  asMember(`GET ${C}/{cartao}/pre-estabelecido`, (call) => {
    // A share of 0 lists no procedures. A share of 1 lists them at full price but does not count
    // as co-payment.
    const share = shareFor(call, call.params.cartao);
    return {
      possuiCoparticipacao: share > 0 && share < 1,
      preestabelecidos: (share > 0 ? EVERYDAY : []).map((evento) => ({
        evento,
        descricao: listed(evento)?.descricao,
        valorCoparticipacao: amountOf(evento, share),
      })),
    };
  }),

  asMember(`GET ${C}/{cartao}/autorizacoes`, (call) =>
    released(call, call.params.cartao).map(
      ({ protocolo, autorizacao, ultimaAtualizacao, solicitante }) => ({
        protocolo,
        autorizacao,
        ultimaAtualizacao,
        solicitante,
      }),
    ),
  ),

  asMember(`POST ${C}/autorizacao`, (call) => {
    const { beneficiario, autorizacao } = call.fields<Record<string, string>>();
    // Searched only among the released guides of this card, so a guide in another state is
    // answered as not released.
    const guide = released(call, beneficiario).find((each) => each.autorizacao === autorizacao);
    if (!guide) throw refusal('BEN-2', 'Esta guia não está liberada.', 404);
    // A guide authorized in part may hold procedures with nothing authorized; these are left out.
    const wanted = guide.eventos
      .filter(({ qtdeAutorizada }) => qtdeAutorizada > 0)
      .map(({ codigo, descricao, qtdeAutorizada: qtde }) => ({ evento: codigo, descricao, qtde }));
    return simulation(call, beneficiario, wanted);
  }),

  asMember(`POST ${C}`, (call) => {
    const { beneficiario, eventos } = call.fields<{ beneficiario: string; eventos: Wanted[] }>();
    // One bad quantity refuses the whole request: 0, 1.5 and the text "2" all fail.
    if (!eventos?.length || eventos.some(({ qtde }) => !Number.isInteger(qtde) || qtde < 1))
      throw refusal('BEN-3', 'Informe os procedimentos e a quantidade de cada um.');
    return simulation(call, beneficiario, eventos);
  }),
];
