import { refusal } from '../answers';
import type { Member } from '../member';
import { money } from '../money';
import { pdf } from '../pdf';
import { asAnyone, asMember, type Call, type MemberCall, type Resource } from '../router';
import { addLine, type Bill, isPaid, payAs, seedBills, TO_COME } from '../seeds/bills';
import { cardOf, type Enrolled } from '../seeds/register';
import { countedFrom } from '../seeds/uses';
import type { World } from '../world';
import { contractsOf } from './contracts';
import { loginOf, paymentOf } from './debit';
import { holderOf } from './family';

const B = '/beneficiario/app/v1/boletos';
/** Opened outside the app, where there is no token. */
const DOCUMENTS = '/boleto/documentos';

const linkTo = ({ origin, member }: MemberCall, doc: number, file: string) =>
  `${origin}/api${DOCUMENTS}/${member.id}/${doc}/${file}`;

const byPayer = () => new Map<string, Bill[]>();

/** The bills of a contract in a year, the same ones for everybody, with the names and payment of today. */
export function billsOf(world: World, payer: Enrolled, year: number) {
  const all = world.shared(byPayer);
  const key = `${payer.numero} ${year}`;
  const bills = all.get(key) ?? issued(world, payer, year);
  all.set(key, bills);
  const payment = paymentOf(world, payer.numero);
  for (const bill of bills) {
    bill.contrato.nomeTitular = world.nameOf(payer.numero);
    for (const part of bill.beneficiarios) part.nome = world.nameOf(part.cartao);
    if (payment && bill.situacao === TO_COME) payAs(bill, payment, world.now());
  }
  return bills;
}

function issued(world: World, payer: Enrolled, year: number) {
  const now = world.now();
  const owed = loginOf(world, payer.numero)?.record.usuario.boletosInadimplentes ?? [];
  return seedBills(cardOf(payer, now), owed, year, now, world.shared(countedFrom));
}

/** What a member orders between two bills is charged with their next one. */
export function chargeNext(world: World, member: Member, descricao: string, valor: number) {
  const payer = holderOf(member);
  const year = world.now().getFullYear();
  const bills = payer ? [year + 1, year].flatMap((each) => billsOf(world, payer, each)) : [];
  const next = bills.find(({ situacao }) => situacao === TO_COME);
  if (next) addLine(next, member.record.usuario.cartao, { descricao, valor });
}

/** What a member is billed themselves since the last year began: dependants are paid for. */
function ownBills(world: World, member: Member) {
  const payer = holderOf(member);
  if (payer?.numero !== member.record.usuario.cartao) return [];
  const year = world.now().getFullYear();
  return [year + 1, year, year - 1].flatMap((each) => billsOf(world, payer, each));
}

/** A login is told of what is due for any of its contracts. */
const billed = (world: World, member: Member) => [
  member,
  ...contractsOf(world, member).filter((each) => each !== member),
];

function billOf(world: World, member: Member | undefined, doc: string | undefined) {
  const bills = member && billed(world, member).flatMap((each) => ownBills(world, each));
  const bill = bills?.find((each) => String(each.doc) === doc);
  if (!bill) throw refusal('INT-1', 'Boleto não encontrado.', 404);
  return bill;
}

const linkedBill = ({ world, params }: Call) =>
  billOf(world, world.member(Number(params.id)), params.doc);

/** The newest first. */
const listed = (call: MemberCall, payers: Member[], isListed: (bill: Bill) => boolean) =>
  payers
    .flatMap((payer) => billsFor(call, payer).filter(isListed))
    .sort((a, b) => b.due.getTime() - a.due.getTime())
    .map(({ due, beneficiarios, ...bill }) => bill);

const billsFor = (call: MemberCall, payer: Member) =>
  ownBills(call.world, payer).map((bill) => ({
    ...bill,
    // What is taken from the wages has no slip.
    link: bill.descontoEmFolha ? undefined : linkTo(call, bill.doc, 'boleto.pdf'),
  }));

export const bills: Resource[] = [
  asMember(`GET ${B}/beneficiario/{cartao}`, (call) =>
    // The app opens on the contract of the first one.
    billed(call.world, call.member).flatMap((payer) =>
      listed(call, [payer], (bill) => !isPaid(bill)),
    ),
  ),

  asMember(`GET ${B}/beneficiario/{cartao}/pagos`, (call) =>
    listed(call, billed(call.world, call.member), isPaid),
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

  asMember(`POST ${B}/leitura-inadimplencia`, ({ member, world }) => {
    const { record } = member;
    // Seeded from the record while that still names them: having read of a bill doesn't pay it.
    ownBills(world, member);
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
      `Valor cobrado: ${money(valor)}`,
    ]);
  }),
];
