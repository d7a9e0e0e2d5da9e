import { refusal } from '../answers';
import { daysFrom, instant, isoDay, minutesFrom } from '../dates';
import type { Member } from '../member';
import type { Cartao } from '../record';
import { asMember, type MemberCall, type Resource } from '../router';
import { ACCOUNT, type Account, bankNamed, banks } from '../seeds/banks';
import { planBegan } from '../seeds/register';
import { withoutAccents } from '../texts';
import type { World } from '../world';

/** The seed person whose debit was agreed on paper, and who has been refused another account. */
const DEBORA = 586;

const MINUTES_TO_DECIDE = 2;
const NOT_CONFIRMED = 'O banco não confirmou a conta. Confira a agência e o número, com o dígito.';

const configuracoes = {
  instituicoes: banks
    .filter(({ debitoConta }) => debitoConta)
    .map(({ codigo, descricao }) => ({ codigo, descricao })),
  dias: [5, 10, 15],
};

interface Debit extends Account {
  dia: number;
  nomeTitular: string;
  tipoDocumento: string;
  documento: string;
}

interface Asked<Data> {
  data: Data;
  at: Date;
  /** Empty for what was agreed on paper: no record knows of a request. */
  protocolo: string;
}

const asked = <Data>(data: Data, at: Date): Asked<Data> => ({
  data,
  at,
  protocolo: `312345${String(Math.floor(at.getTime() / 1000)).slice(-7)}`,
});

/** The bank answers by itself after a while, and knows no account that ends in 0. */
function verdictOn({ data, at }: Asked<Account>, now: Date) {
  if (now < minutesFrom(at, MINUTES_TO_DECIDE)) return 'waiting';
  return data.conta.endsWith('0') ? 'refused' : 'approved';
}

const takesDebits = (code: string) =>
  configuracoes.instituicoes.some(({ codigo }) => codigo === code);

function accountOf({ instituicao = '', agencia = '', conta = '' }: Partial<Account>): Account {
  if (!takesDebits(instituicao) || !/^\d{1,6}$/.test(agencia) || !/^\d{1,24}$/.test(conta))
    throw refusal('BEN-40', 'Informe um banco conveniado, a agência e a conta.');
  return { instituicao, agencia, conta };
}

const stillExamined = () => refusal('BEN-41', 'Você já tem uma solicitação em análise.');

const ownCard = ({ record: { cartoes, usuario } }: Member) =>
  cartoes.find(({ numero }) => numero === usuario.cartao);

interface Requests {
  change?: Asked<Account>;
  debit?: Asked<Debit>;
  /** On which bills fall due since a debit was approved, even once it has ended. */
  dia?: number;
}

function requests(member: Member, now: Date) {
  const kept: Requests = {};
  if (ownCard(member)?.formaPagamento === 'DEBITO_CONTA') {
    const { usuario } = member.record;
    const { nome, cpf } = usuario;
    const documento = cpf.replace(/(...)(...)(...)/, '$1.$2.$3-');
    const holder = { nomeTitular: withoutAccents(nome), tipoDocumento: 'CPF', documento };
    kept.debit = asked({ ...ACCOUNT, ...holder, dia: 10 }, planBegan(usuario.cartao, now));
  }
  if (member.id === DEBORA && kept.debit) {
    kept.debit.protocolo = '';
    // As whoever read it from the paper has typed it.
    kept.debit.data.conta = '5678-9';
    kept.change = asked({ instituicao: '033', agencia: '4321', conta: '98760' }, daysFrom(now, -3));
  }
  return kept;
}

export const loginOf = (world: World, cartao: string) =>
  world.members.find(({ record }) => record.usuario.cartao === cartao);

/** The one place that says how a contract is paid is the card of who pays, whoever holds a copy. */
function payBy(world: World, { record }: Member, formaPagamento: Cartao['formaPagamento']) {
  const { cartao } = record.usuario;
  for (const each of world.members)
    each.record.cartoes = each.record.cartoes.map((card) =>
      card.numero === cartao ? { ...card, formaPagamento } : card,
    );
}

/** What was asked for a card, by any of its logins. Once the bank has agreed, it is paid by debit. */
export function settleDebit(world: World, member: Member) {
  const kept = world.own(loginOf(world, member.record.usuario.cartao) ?? member, requests);
  const { debit } = kept;
  if (debit && verdictOn(debit, world.now()) === 'approved') {
    if (ownCard(member)?.formaPagamento !== 'DEBITO_CONTA') payBy(world, member, 'DEBITO_CONTA');
    kept.dia = debit.data.dia;
  }
  return kept;
}

/** How the contract of a payer's card is paid, and on which day if one was agreed on. */
export function paymentOf(world: World, cartao: string) {
  const payer = loginOf(world, cartao);
  const dia = payer && settleDebit(world, payer).dia;
  const card = payer && ownCard(payer);
  return card && { formaPagamento: card.formaPagamento, dia };
}

const changeStates = {
  waiting: { situacao: 0, situacaoDescricao: 'Em análise', textoRetorno: '' },
  approved: {
    situacao: 1,
    situacaoDescricao: 'Aprovada',
    textoRetorno: 'A próxima mensalidade já será debitada na nova conta.',
  },
  refused: { situacao: 2, situacaoDescricao: 'Reprovada', textoRetorno: NOT_CONFIRMED },
};

function changeRecord({ member, world }: MemberCall) {
  const { change } = settleDebit(world, member);
  if (!change) return {};
  const { instituicao, ...account } = change.data;
  return {
    ...changeStates[verdictOn(change, world.now())],
    ...account,
    nomeInstituicao: bankNamed(instituicao),
    dataPrevistaRetorno: isoDay(daysFrom(change.at, 8)),
    dataHoraSolicitacao: instant(change.at),
    protocolo: change.protocolo,
  };
}

const debitStates = {
  waiting: { situacao: 1, situacaoDesc: 'Em análise', motivoReprovado: '' },
  refused: { situacao: 2, situacaoDesc: 'Reprovada', motivoReprovado: NOT_CONFIRMED },
  approved: { situacao: 3, situacaoDesc: 'Ativo', motivoReprovado: '' },
};

function debitRecord({ member, world }: MemberCall) {
  const { change, debit } = settleDebit(world, member);
  if (!debit) return { habilitado: false, dados: {}, configuracoes };
  const isChanged = change && change.at > debit.at && verdictOn(change, world.now()) === 'approved';
  const { at, protocolo } = debit;
  const solicitacao = protocolo
    ? { ...debitStates[verdictOn(debit, world.now())], datahoraSolicitacao: instant(at), protocolo }
    : undefined;
  const dados = { ...debit.data, ...(isChanged && change.data) };
  return { habilitado: true, solicitacao, dados, configuracoes };
}

/** What is still to be paid comes as a slip from now on. */
function endDebit(call: MemberCall) {
  const { member, world } = call;
  settleDebit(world, member).debit = undefined;
  if (ownCard(member)?.formaPagamento === 'DEBITO_CONTA') payBy(world, member, 'BOLETO');
  return debitRecord(call);
}

const B = '/beneficiario/app/v1';

/** Automatic debit, and the change of the account that a plan is debited from. */
export const debit: Resource[] = [
  asMember(`GET ${B}/instituicoes/{codigoSingular}`, () => banks),

  asMember(`GET ${B}/debito-automatico/resposta/{cartao}`, changeRecord),

  asMember(`POST ${B}/debito-automatico/{cartao}/solicitar`, ({ fields, member, world }) => {
    const kept = settleDebit(world, member);
    if (kept.change && verdictOn(kept.change, world.now()) === 'waiting') throw stillExamined();
    kept.change = asked(accountOf(fields<Account>()), world.now());
    return { textoRetorno: `Acompanhe pelo protocolo ${kept.change.protocolo}.` };
  }),

  asMember(`GET ${B}/debito-automatico/{cartao}`, debitRecord),

  asMember(`POST ${B}/debito-automatico/{cartao}`, (call) => {
    const sent = call.fields<Debit & { habilitado: boolean }>();
    if (sent.habilitado === false) return endDebit(call);

    const { dia = 0, nomeTitular, tipoDocumento, documento } = sent;
    if (!configuracoes.dias.includes(dia) || !nomeTitular || !tipoDocumento || !documento)
      throw refusal('BEN-42', 'Informe o dia do débito, o titular da conta e o seu documento.');
    const kept = settleDebit(call.world, call.member);
    const now = call.world.now();
    if (kept.debit && verdictOn(kept.debit, now) === 'waiting') throw stillExamined();
    // The bank's own spelling.
    const holder = { nomeTitular: nomeTitular.toUpperCase(), tipoDocumento, documento };
    kept.debit = asked({ ...accountOf(sent), dia, ...holder }, now);
    return debitRecord(call);
  }),

  asMember(`POST ${B}/debito-automatico/{cartao}/cancelar`, endDebit),
];
