import { done, refusal } from '../answers';
import {
  ask,
  asked,
  type Cadastro,
  cadastroOf,
  cadastros,
  isExamined,
  moveCadastro,
  neededFor,
  openRequest,
  resultOf,
  withAtendimento,
  withSolicitacao,
} from '../registrationChanges';
import { asMember, type MemberCall, type Resource } from '../router';
import { unblock } from './cardUnblock';

const A = '/beneficiario/app/v3/beneficiarios/alteracao-cadastral';

const isBlocked = ({ member }: MemberCall, { numero }: Cadastro) =>
  member.record.cartoes.some((card) => card.numero === numero && card.bloqueado);

/** What a person is called, and where they are reached, is the same for everybody who reads it. */
function carryOver({ member, world }: MemberCall, cadastro: Cadastro, sent: Partial<Cadastro>) {
  const fields = ['nome', 'nomeSocial'].filter(
    (key) => (sent[key] ?? cadastro[key]) !== cadastro[key],
  );
  const names = Object.fromEntries(fields.map((key) => [key, sent[key]]));
  const { nome } = names as Partial<Cadastro>;
  const place = world.enrolled.findIndex(({ numero }) => numero === cadastro.numero);
  const person = world.enrolled[place];
  if (person && nome) world.enrolled[place] = { ...person, nome };
  for (const { record } of world.members) {
    record.cartoes = record.cartoes.map((card) =>
      card.numero === cadastro.numero ? { ...card, ...names } : card,
    );
    if (nome && record.usuario.cartao === cadastro.numero)
      record.usuario = { ...record.usuario, nome };
  }
  const { usuario } = member.record;
  if (cadastro.numero !== usuario.cartao) return;
  const celular = `${sent.celular ?? usuario.celular}`.replace(/\D/g, '');
  member.record.usuario = { ...usuario, celular };
}

/** The staff decide by themselves after a while, but never without the documents. */
function decided(call: MemberCall) {
  const all = call.own(cadastros);
  for (const cadastro of all) {
    const request = call.own(asked).get(cadastro.numero);
    if (cadastro.situacao !== 1 || cadastro.solicitacaoAnalise?.anexos) continue;
    if (!request || request.decided > call.world.now()) continue;
    const { desbloqueioCartao, enderecos, ...sent } = request.sent;
    for (const address of cadastro.enderecos)
      Object.assign(
        address,
        enderecos?.find(({ id }) => id === address.id),
      );
    carryOver(call, cadastro, sent);
    Object.assign(cadastro, sent);
    moveCadastro(cadastro, 2, call.world.now());
    if (desbloqueioCartao && isBlocked(call, cadastro)) unblock(call.member, cadastro.numero);
  }
  return all;
}

/** Whoever asked for a change finds it in their record once it is approved. */
export function settleRegister(call: MemberCall) {
  if (call.own(asked).size > 0) decided(call);
}

/** Where the register has the member live at this moment. */
export const addressOfMember = (call: MemberCall) => decided(call)[0]?.enderecos[0];

const addressOf = ({ cep, endereco, numero }: Cadastro['enderecos'][number]) =>
  [cep.replace(/\D/g, ''), endereco, numero].join();

function changedIn(cadastro: Cadastro, sent: Partial<Cadastro>) {
  const fields = Object.keys(sent).filter((key) => sent[key] !== cadastro[key]);
  const hasMoved = sent.enderecos?.some((each) => {
    const stored = cadastro.enderecos.find(({ id }) => id === each.id);
    return stored && addressOf(stored) !== addressOf(each);
  });
  return hasMoved ? [...fields, 'endereco'] : fields;
}

function cancel({ world }: MemberCall, cadastro: Cadastro) {
  if (cadastro.situacao === 2 || cadastro.situacao === 3)
    throw refusal('BEN-44', 'Esta solicitação já foi concluída.');
  moveCadastro(cadastro, 3, world.now());
  cadastro.obs = undefined;
}

export const registrationChange: Resource[] = [
  asMember(`GET ${A}`, decided),

  asMember(`PUT ${A}`, (call) => {
    const sent = call.fields<Cadastro>();
    const cadastro = cadastroOf(call, sent.numero);
    if (cadastro.situacao === 1 || cadastro.situacao === 4)
      return { erro: true, situacaoDesc: 'Já existe uma solicitação em andamento.' };
    openRequest(call, cadastro, neededFor(changedIn(cadastro, sent)));
    ask(call, cadastro, sent);
    if (!sent.desbloqueioCartao) return resultOf(cadastro);
    if (isExamined(call.member)) return { ...resultOf(cadastro), acessarCadastro: true };
    return { ...resultOf(cadastro), ...unblock(call.member, cadastro.numero) };
  }),

  asMember(`PUT ${A}/{idSolicitacao}`, (call) => {
    const cadastro = withSolicitacao(call, call.params.idSolicitacao);
    if (cadastro.situacao !== 5 && cadastro.situacao !== 1)
      throw refusal('BEN-43', 'Esta solicitação não espera por correção.');
    ask(call, cadastro, call.fields<Cadastro>());
    // The documents follow: there is nothing to say before the last of them ends the correction.
    if (cadastro.solicitacaoAnalise?.anexos) return done();
    moveCadastro(cadastro, 1, call.world.now());
    return resultOf(cadastro);
  }),

  asMember(`POST ${A}/{id}/cancelamento`, (call) =>
    cancel(call, withSolicitacao(call, call.params.id)),
  ),

  asMember(
    'POST /beneficiario/app/v1/beneficiarios/{cartao}/cancelar-alteracao-cadastral',
    (call) =>
      cancel(call, withAtendimento(call, call.fields<{ atendimento: string }>().atendimento)),
  ),

  asMember('POST /beneficiario/app/v2/beneficiarios/{cartao}/verificacao-cadastral', (call) => {
    const cadastro = cadastroOf(call, call.params.cartao);
    cadastro.validarCadastro = false;
    if (call.fields<{ desbloqueioCartao: boolean }>().desbloqueioCartao)
      return { situacao: 8, ...unblock(call.member, cadastro.numero) };
    return done();
  }),
];
