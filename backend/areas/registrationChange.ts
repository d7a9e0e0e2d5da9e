import { maskedPhone } from '../accounts';
import { done, refusal } from '../answers';
import type { Member } from '../member';
import {
  ask,
  asked,
  type Cadastro,
  cadastroFor,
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

const isBlocked = ({ record }: Member, { numero }: Cadastro) =>
  record.cartoes.some((card) => card.numero === numero && card.bloqueado);

/** Whoever reads it, and by whichever of their cards: a person has one name, phone and home. */
function carryOver(
  call: MemberCall,
  cadastro: Cadastro,
  { enderecos, ...sent }: Partial<Cadastro>,
) {
  const { world } = call;
  const { nome, celular } = sent;
  const reached = celular && { celular: celular.replace(/\D/g, '').replace(/^0/, '') };
  const own = { ...(nome && { nome }), ...reached };
  const cards = world.cardsOfPerson(cadastro.numero);
  for (const person of cards) {
    const each = cadastroFor(call, person);
    for (const address of each.enderecos)
      Object.assign(
        address,
        reached,
        enderecos?.find(({ id }) => id === address.id),
      );
    Object.assign(each, sent);
    const cartao = { ...person.cartao, nomeSocial: each.nomeSocial };
    Object.assign(person, own, { cartao });
  }
  const names = { nome: cadastro.nome, nomeSocial: cadastro.nomeSocial };
  const isTheirs = (numero: string) => cards.some((each) => each.numero === numero);
  for (const { record } of world.members) {
    record.cartoes = record.cartoes.map((card) =>
      isTheirs(card.numero) ? { ...card, ...names } : card,
    );
    if (!isTheirs(record.usuario.cartao)) continue;
    const usuario = { ...record.usuario, ...own };
    record.usuario = { ...usuario, celularMascara: maskedPhone(usuario.celular) };
  }
}

/**
 * The staff decide by themselves after a while, but never without the documents. Then everybody
 * finds the change in their record.
 */
export function settleRegister(call: MemberCall) {
  const now = call.world.now();
  for (const { by, cadastro, decided, sent } of call.world.shared(asked).values()) {
    if (cadastro.situacao !== 1 || cadastro.solicitacaoAnalise?.anexos || decided > now) continue;
    const { desbloqueioCartao, ...changes } = sent;
    carryOver(call, cadastro, changes);
    moveCadastro(cadastro, 2, now);
    if (desbloqueioCartao && isBlocked(by, cadastro)) unblock(by, cadastro.numero);
  }
}

function settled(call: MemberCall) {
  settleRegister(call);
  return cadastros(call);
}

/** Where the register has the member live at this moment. */
export const addressOfMember = (call: MemberCall) => settled(call)[0]?.enderecos[0];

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
  asMember(`GET ${A}`, settled),

  asMember(`PUT ${A}`, (call) => {
    settleRegister(call);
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
