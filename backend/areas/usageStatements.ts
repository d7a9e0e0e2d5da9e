/*
 * Answers a member's requests for usage and co-payment statements, each as JSON and as a PDF, and
 * for the plan details of one card. Requests first pass through cardOf, which accepts only a card
 * from the member's own record, and periods are checked as YYYYMM before usesBetween is asked for
 * the uses. A JSON answer with entries carries a link to its PDF route, which reads the uses again
 * for the same period instead of receiving them. The co-payment pair shares coPayments, so both
 * show the same lines and total.
 */
import { refusal } from '../answers';
import { brDay, isoOf } from '../dates';
import { money } from '../money';
import { pdf } from '../pdf';
import type { Cartao } from '../record';
import { asMember, type MemberCall, type Resource } from '../router';
import { USES } from '../seeds/bills';
import { familyOf, planBegan } from '../seeds/register';
import { countedFrom, type Use, usesBetween } from '../seeds/uses';
import { inCareOf } from './family';

const CARD = '/beneficiario/app/v1/beneficiarios/{cartao}';

/**
 * Searches the member's own record, so a number that exists elsewhere is refused with BEN-40 just
 * like one that does not exist.
 */
function cardOf({ member, params }: MemberCall<'cartao'>) {
  const card = member.record.cartoes.find(({ numero }) => numero === params.cartao);
  if (!card) throw refusal('BEN-40', 'Este cartão não faz parte do seu cadastro.');
  return card;
}

/**
 * Wants a four-digit year and a month from 01 to 12 with nothing around them: 202702 passes,
 * 202713 and 2027-02 are refused with BEN-41.
 */
function month(text = '') {
  if (!/^\d{4}(0[1-9]|1[0-2])$/.test(text)) throw refusal('BEN-41', 'Período inválido.');
  return text;
}

/**
 * Uses || rather than ??, so an empty social name also falls back to nome.
 */
const nameOn = ({ nome, nomeSocial }: Pick<Cartao, 'nome' | 'nomeSocial'>) => nomeSocial || nome;
/**
 * Turns 202702 into 02/2027.
 */
const shown = (month: string) => `${month.slice(4)}/${month.slice(0, 4)}`;
/**
 * Rounds each amount to whole cents before adding, so 0.1 and 0.2 give 30 cents and then exactly
 * 0.3. An empty list gives 0.
 */
const sum = <Field extends string>(uses: Record<Field, number>[], field: Field) =>
  uses.reduce((cents, use) => cents + Math.round(use[field] * 100), 0) / 100;

/**
 * Makes one row per distinct servico, sorted by its text, so the order of the rows does not depend
 * on the order of the uses.
 */
const totalsOf = (uses: Use[]) =>
  [...new Set(uses.map(({ servico }) => servico))].sort().map((servico) => {
    const ofKind = uses.filter((use) => use.servico === servico);
    return {
      servico,
      qtdTotal: sum(ofKind, 'quantidade'),
      valorTotal: sum(ofKind, 'valorPago'),
      valorCoparticipacaoTotal: sum(ofKind, 'valorCoparticipacao'),
    };
  });

const SEVERAL = 'Diversos';

/**
 * What is charged for whom the member answers for. Of a card that they may not see they read as much
 * as on the bill.
 */
function coPayments(call: MemberCall<'cartao' | 'periodo'>) {
  // The card in the path proves access and heads the statement. Whose co-payments are listed
  // depends on the member, through inCareOf, and not on this card.
  const holder = cardOf(call);
  const periodo = month(call.params.periodo);
  const { cartoes } = call.member.record;
  // Someone in the member's care may have no card in the record. They stay in the list with their
  // name, but isSeen is false and their uses are merged below.
  const family = inCareOf(call.member).map(({ numero }) => {
    const card = cartoes.find((each) => each.numero === numero);
    const nome = call.world.nameOf(numero);
    return { numero, nome, nomeSocial: card?.nomeSocial ?? '', isSeen: Boolean(card) };
  });
  const lancamentos = family
    .flatMap(({ numero, nome, isSeen }) => {
      // Both ends of the range are the same month. Uses without a co-payment are dropped, and so
      // is valorPago, which therefore never reaches the answer.
      const uses = usesBetween(numero, periodo, periodo, call.world.shared(countedFrom))
        .filter((use) => use.valorCoparticipacao > 0)
        .map(({ data, valorPago, ...use }) => ({ ...use, numero, nome, atendimento: data }));
      // The check for an empty list matters for unseen cards: without it they would get a merged
      // line of zero.
      if (isSeen || uses.length === 0) return uses;
      // Merges the uses of an unseen card into one line dated by month. Co-payments of 10.50 and
      // 4.25 become a single 14.75, so the total still agrees although no service or provider is
      // shown.
      return {
        ...{ numero, nome, descricao: USES, atendimento: shown(periodo) },
        ...{ evento: SEVERAL, nomePrestador: SEVERAL, doc: SEVERAL },
        quantidade: sum(uses, 'quantidade'),
        valorCoparticipacao: sum(uses, 'valorCoparticipacao'),
      };
    })
    .sort((a, b) => isoOf(b.atendimento).localeCompare(isoOf(a.atendimento)));
  return { holder, periodo, family, lancamentos, total: sum(lancamentos, 'valorCoparticipacao') };
}

export const usageStatements: Resource[] = [
  asMember(`GET ${CARD}/utilizacoes/{periodo}`, (call) => {
    const { params, query, world } = call;
    const { numero } = cardOf(call);
    const first = month(params.periodo);
    // Only SEMESTRAL reads competenciaFinal, which must then be valid. With any other tipoExtrato
    // the range is the single month of the path.
    const last = query.tipoExtrato === 'SEMESTRAL' ? month(query.competenciaFinal) : first;
    const uses = usesBetween(numero, first, last, world.shared(countedFrom));
    return {
      lancamentos: uses,
      totais: totalsOf(uses),
      linkDownload: uses.length ? `/app/v1/pdf/utilizacao/${numero}?de=${first}&ate=${last}` : '',
    };
  }),

  asMember('GET /beneficiario/app/v1/pdf/utilizacao/{cartao}', (call) => {
    const card = cardOf(call);
    // Here the period comes from the query, where the link of the JSON route puts it as de and
    // ate.
    const [first, last] = [month(call.query.de), month(call.query.ate)];
    const uses = usesBetween(card.numero, first, last, call.world.shared(countedFrom));
    // The set folds equal ends into one: 202702 twice prints 02/2027, while 202608 and 202701
    // print 08/2026 a 01/2027.
    return pdf('Extrato de utilização', [
      `${nameOn(card)} - cartão ${card.numero}`,
      `Período: ${[...new Set([first, last])].map(shown).join(' a ')}`,
      `Total dos procedimentos: ${money(sum(uses, 'valorPago'))}`,
      `Total da coparticipação: ${money(sum(uses, 'valorCoparticipacao'))}`,
      ...uses.flatMap((use) => [
        '',
        `${use.data} - ${use.descricao}`,
        `Quantidade ${use.quantidade}, valor ${money(use.valorPago)}, coparticipação ${money(use.valorCoparticipacao)}`,
      ]),
    ]);
  }),

  asMember(`GET ${CARD}/coparticipacao/{periodo}`, (call) => {
    const { holder, periodo, lancamentos, total } = coPayments(call);
    const link = `/app/v1/pdf/coparticipacao/${holder.numero}/${periodo}`;
    return { total, lancamentos, linkDownload: lancamentos.length ? link : '' };
  }),

  asMember('GET /beneficiario/app/v1/pdf/coparticipacao/{cartao}/{periodo}', (call) => {
    const { holder, periodo, family, lancamentos, total } = coPayments(call);
    // This authority changes the title alone; the lines and the total stay the same.
    const isCosts = call.member.authorities.includes('ben_simular_custo_operacional');
    return pdf(isCosts ? 'Extrato de custos' : 'Extrato de coparticipação', [
      `${nameOn(holder)} - cartão ${holder.numero}`,
      `Período: ${shown(periodo)}`,
      `Total: ${money(total)}`,
      ...family.flatMap((card) => {
        // Groups the shared list by card number. People without a line are left out, heading
        // included.
        const lines = lancamentos
          .filter(({ numero }) => numero === card.numero)
          .map(
            (use) => `${use.atendimento} - ${use.descricao} - ${money(use.valorCoparticipacao)}`,
          );
        return lines.length ? ['', nameOn(card), ...lines] : [];
      }),
    ]);
  }),

  asMember(`GET ${CARD}/detalhes`, (call) => {
    const card = cardOf(call);
    const { nome, nascimento, cns, numero } = card;
    // The contract date is that of the first in the family list, so a dependant's card does not
    // show a date of its own. The card itself stands in if that list is empty.
    const payer = familyOf(card)[0]?.numero ?? numero;
    return {
      beneficiario: { nome, nascimento, cns, numero },
      plano: {
        registroPlano: card.codProdutoANS,
        segmentacaoDesc: card.segmentacaoDesc,
        cpt: card.cpt,
        acomodacaoDesc: card.acomodacaoDesc,
        contratacaoDesc: card.contratacaoDesc,
        areaDesc: card.abrangenciaDesc,
        produto: card.plano,
        inicioVigencia: card.vigencia,
        contratante: card.contratante,
        apolice: card.adicional ? card.contrato : '',
        regulamentadoDesc: card.regulamentadoDesc,
        dataContratacao: brDay(planBegan(payer, call.world.now())),
        prazoAmbulatorial: 180,
        prazoHospitalar: 180,
        prazoParto: 300,
        prazoOdonto: 0,
      },
      operadora: {
        registroAns: card.regOperadoraANS,
        contato: card.singular.telefoneAtendimento,
        fantasia: call.member.record.singular.nome,
      },
    };
  }),
];
