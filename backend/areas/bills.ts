import { refusal } from '../answers';
import type { Member } from '../member';
import { money } from '../money';
import { pdf } from '../pdf';
import { asAnyone, asMember, type Call, type MemberCall, type Resource } from '../router';
import { type Bill, PAID, seedBills, TO_COME } from '../seeds/bills';
import type { World } from '../world';
import { cardOfMember } from './card';
import { settleDebit } from './debit';

const B = '/beneficiario/app/v1/boletos';
/** Opened outside the app, where there is no token. */
const DOCUMENTS = '/boleto/documentos';

const linkTo = ({ origin, member }: MemberCall, doc: number, file: string) =>
  `${origin}/api${DOCUMENTS}/${member.id}/${doc}/${file}`;

function billOf(world: World, member: Member | undefined, doc: string | undefined) {
  const bill = member && world.own(member, seedBills).find((each) => String(each.doc) === doc);
  if (!bill) throw refusal('INT-1', 'Boleto não encontrado.', 404);
  return bill;
}

const linkedBill = ({ world, params }: Call) =>
  billOf(world, world.member(Number(params.id)), params.doc);

function listed(call: MemberCall<'cartao'>, isListed: (bill: Bill) => boolean) {
  settleDebit(call.world, call.member);
  const { contrato, formaPagamento } = cardOfMember(call.member, call.params.cartao);
  const isDebited = { debitoAutomatico: formaPagamento === 'DEBITO_CONTA' };
  return call
    .own(seedBills)
    .filter(isListed)
    .map(({ due, beneficiarios, ...bill }) => ({
      ...bill,
      ...(bill.situacao === TO_COME && bill.contrato.numero === contrato && isDebited),
      // What is taken from the wages has no slip.
      link: bill.descontoEmFolha ? undefined : linkTo(call, bill.doc, 'boleto.pdf'),
    }));
}

export const bills: Resource[] = [
  asMember(`GET ${B}/beneficiario/{cartao}`, (call) =>
    listed(call, ({ situacao }) => situacao !== PAID),
  ),

  asMember(`GET ${B}/beneficiario/{cartao}/pagos`, (call) =>
    listed(call, ({ situacao }) => situacao === PAID),
  ),

  asMember(`GET ${B}/detalhamento/boleto/{cartao}/{doc}`, (call) => {
    const { doc, beneficiarios } = billOf(call.world, call.member, call.params.doc);
    return { beneficiarios, link: linkTo(call, doc, 'fatura.pdf') };
  }),

  asMember('POST /boleto/app/v1/boletos/mail', (call) => {
    const sent = call.fields<{ to: string[]; doc: string }>();
    const { doc, competencia } = billOf(call.world, call.member, sent.doc);
    const to = sent.to?.[0];
    if (!to) throw refusal('INT-1', 'Informe o e-mail.');
    const link = linkTo(call, doc, 'boleto.pdf');
    call.world.send({ to, text: `Seu boleto de ${competencia}: ${link}`, link });
    return { ok: true };
  }),

  asMember(`POST ${B}/leitura-inadimplencia`, ({ member: { record }, own }) => {
    // Seeded from the record while that still names them: having read of a bill doesn't pay it.
    own(seedBills);
    record.usuario.deveExibirModalInadimplencia = false;
    record.usuario.boletosInadimplentes = [];
  }),

  asAnyone(`GET ${DOCUMENTS}/{id}/{doc}/boleto.pdf`, (call) => {
    const bill = linkedBill(call);
    return pdf(`Boleto de ${bill.competencia}`, [
      `Pagador: ${bill.contrato.nomeTitular}`,
      `Documento: ${bill.doc}`,
      `Vencimento: ${bill.vencimento}`,
      `Valor: ${money(bill.valor)}`,
      ('codigoBarra' in bill && bill.codigoBarra) || bill.situacaoDesc,
    ]);
  }),

  asAnyone(`GET ${DOCUMENTS}/{id}/{doc}/fatura.pdf`, (call) => {
    const { competencia, beneficiarios, valor } = linkedBill(call);
    return pdf(`Fatura detalhada de ${competencia}`, [
      ...beneficiarios.flatMap(({ nome, detalhes }) => [
        nome,
        ...detalhes.map((line) => `    ${line.descricao}: ${money(line.valor)}`),
      ]),
      `Total: ${money(valor)}`,
    ]);
  }),
];
