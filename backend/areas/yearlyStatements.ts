// The income-tax statement and the discharge declaration.
import { codedRefusal, done, refusal } from '../answers';
import { isoOf } from '../dates';
import { money } from '../money';
import { pdf } from '../pdf';
import { asMember, type MemberCall, type Resource } from '../router';
import { isPaid, paidFor } from '../seeds/bills';
import { isCoveredIn, type PaidYear, reimbursements, sum } from '../seeds/paidYears';
import { billsOf } from './bills';
import { holderOf, inCareOf } from './family';

const CNPJ = '11222333000181';

/** One fewer than the app offers: its oldest year is refused. */
const TAX_YEARS = 4;

/**
 * Asked in 2027, the text 2026 gives an ago of 1. Missing or non-numeric text gives NaN for both
 * numbers, which callers have to cope with.
 */
const periodOf = ({ world }: MemberCall, text: string | undefined): PaidYear => ({
  year: Number(text),
  ago: world.now().getFullYear() - Number(text),
});

/** The bills paid in a year, whole or in part. Who pays sees the whole contract, a dependant only their own part. */
function paidIn(call: MemberCall, { year }: PaidYear) {
  // Without a payer there are no bills, but people is still returned, so the callers can answer
  // with zero sums or an empty list.
  const payer = holderOf(call.member);
  const people = inCareOf(call.member);
  const isSeen = ({ cartao }: { cartao: string }) => people.some(({ numero }) => numero === cartao);
  // Each bill is copied before its beneficiaries are narrowed to the people in care, which leaves
  // the objects from billsOf as they were. A bill on which none of them appears is dropped.
  const bills = (payer ? billsOf(call.world, payer, year) : [])
    .filter(isPaid)
    .map((bill) => ({ ...bill, beneficiarios: bill.beneficiarios.filter(isSeen) }))
    .filter(({ beneficiarios }) => beneficiarios.length > 0);
  return { payer, people, bills };
}

function taxStatement(call: MemberCall, ano: string | undefined) {
  const period = periodOf(call, ano);
  // The range is stated positively and then negated so that NaN is refused too; the test ago < 1
  // || ago > TAX_YEARS would let it through. In 2027 the years 2023 to 2026 pass.
  if (!(period.ago >= 1 && period.ago <= TAX_YEARS)) {
    throw codedRefusal('INT-1', `Não há demonstrativo disponível para o ano de ${ano}.`);
  }
  const { payer, people, bills } = paidIn(call, period);
  // What the year's bills still lack in payment: one of 300 with 280 paid adds 20.
  const lacking = sum(bills.map(({ valor, valorPago }) => valor - valorPago));
  return {
    mensagem: `Valores pagos e reembolsados em ${ano}, para a declaração de ${period.year + 1}.`,
    corviaDesc: call.member.record.singular.nome,
    cnpj: CNPJ,
    beneficiarios: people
      .filter((person) => isCoveredIn(period, person))
      .map((person) => {
        // Gathers this person's share from all the bills of the year. The shortfall is then taken
        // off the payer alone, who is recognised by object identity, so holderOf and inCareOf must
        // hand out the same object for them.
        const parts = bills
          .flatMap(({ beneficiarios }) => beneficiarios)
          .filter(({ cartao }) => cartao === person.numero);
        return {
          numero: person.numero,
          nome: call.world.nameOf(person.numero),
          valorPago: sum([paidFor(parts).valor, person === payer ? -lacking : 0]),
          // Nobody was charged too much.
          devolucao: 0,
          reembolso: reimbursements(period, person === payer),
        };
      }),
  };
}

/**
 * Sets no limit on the year, unlike taxStatement. A year without settled bills gets an empty list
 * and a message that says so.
 */
function declaration(call: MemberCall, ano: string | undefined) {
  const { payer, bills } = paidIn(call, periodOf(call, ano));
  // A partly paid bill is left out here although the tax statement counts it, so the two sums can
  // differ for one year.
  const settled = bills.filter(({ valor, valorPago }) => valor === valorPago);
  // Lists the bills in the opposite order to billsOf; toReversed works on a copy. The spread of
  // paidFor supplies the valor that the e-mail route adds up.
  const faturas = settled.toReversed().map(({ doc, vencimento, pagamento, beneficiarios }) => ({
    mes: isoOf(vencimento).slice(0, 7),
    fatura: String(doc),
    vencimento: isoOf(vencimento),
    pagamento: isoOf(pagamento),
    ...paidFor(beneficiarios),
    detalhamento: beneficiarios.map(({ cartao, nome, valorTotal }) => ({
      nomeBeneficiario: nome,
      responsavelFinanceiro: cartao === payer?.numero,
      valor: valorTotal,
      numeroCartao: cartao,
    })),
  }));
  return {
    corviaDesc: call.member.record.singular.nome,
    cnpj: CNPJ,
    responsavel: payer && call.world.nameOf(payer.numero),
    docResponsavel: payer?.cpf,
    mensagem: faturas.length
      ? `Declaramos quitadas as faturas de ${ano} relacionadas abaixo.`
      : `Não há faturas pagas em ${ano}.`,
    faturas,
  };
}

interface Mail {
  email: string;
  competencia: string;
}

/**
 * Reads the address from the same body from which the callers take competencia. They build the
 * text first, so a refused year is reported before a bad address.
 */
function mail({ fields, world }: MemberCall, text: string) {
  const { email } = fields<Mail>();
  if (!email?.includes('@')) throw refusal('GEN-2', 'Informe um e-mail válido.');
  world.send({ to: email, text });
  return done();
}

const B = '/beneficiario/app/v1/beneficiarios';

export const yearlyStatements: Resource[] = [
  asMember(`GET ${B}/impostorenda/{ano}`, (call) => ({ IR: taxStatement(call, call.params.ano) })),

  asMember(`GET ${B}/{cartao}/impostorenda/{ano}/pdf`, (call) => {
    const { ano, cartao } = call.params;
    const { beneficiarios, corviaDesc, cnpj } = taxStatement(call, ano);
    const person = beneficiarios.find(({ numero }) => numero === cartao);
    // The person is looked up in the finished statement, so a card outside the member's care and
    // one not covered in that year get the same refusal.
    if (!person) throw codedRefusal('INT-1', `Não há valores de ${ano} para este beneficiário.`);
    return pdf(`Demonstrativo IR ${ano}`, [
      `Operadora: ${corviaDesc}, CNPJ ${cnpj}`,
      `Beneficiário: ${person.nome}, cartão ${person.numero}`,
      '',
      `Mensalidades pagas: ${money(person.valorPago)}`,
      `Parcela não dedutível: ${money(person.devolucao)}`,
      '',
      person.reembolso.length ? 'Reembolsos de serviços médicos' : 'Não possui reembolso',
      ...person.reembolso.map(
        (each) => `${each.prestador}, ${each.cnpjCpf}: ${money(each.valorReembolso)}`,
      ),
    ]);
  }),

  asMember(`POST ${B}/impostorenda/email`, (call) => {
    // Here competencia holds a year and not a month: it goes to taxStatement as the year, with the
    // same limits.
    const { competencia } = call.fields<Mail>();
    const paid = taxStatement(call, competencia).beneficiarios.map(
      ({ nome, valorPago }) => `${nome}, ${money(valorPago)}`,
    );
    return mail(call, `Demonstrativo IR de ${competencia}: ${paid.join('; ')}.`);
  }),

  asMember(`GET ${B}/quitacao/{ano}`, (call) => declaration(call, call.params.ano)),

  asMember(`POST ${B}/quitacao/email`, (call) => {
    const { competencia, numero, corvia } = call.fields<Mail & Record<string, string>>();
    const { usuario, singular } = call.member.record;
    // Both the card and the cooperative code must match the signed-in member's record before
    // anything is computed or sent.
    if (numero !== usuario.cartao || corvia !== singular.codigo) {
      throw refusal('BEN-4', 'Este cartão não pertence ao seu acesso.');
    }
    const { faturas } = declaration(call, competencia);
    const total = money(sum(faturas.map(({ valor }) => valor)));
    return mail(
      call,
      `Declaração de quitação de ${competencia}: ${faturas.length} faturas, ${total}.`,
    );
  }),
];
