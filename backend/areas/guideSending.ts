/*
 * Takes a guide from its photos to a decision. Photos may first be read and kept under a
 * reference; create then opens the request, and attach adds photos to it, either uploaded or
 * claimed by reference, until one is marked as the last. In the automated flow create calls
 * authorize at once, so the decision is there before the photos are attached. Messages and their
 * photos go to the same guide, and a complete answer moves a request that waits for the member.
 * Ids, references and protocols are all drawn from nextNumber.
 */
import { refusal } from '../answers';
import { brDay, daysFrom, instant } from '../dates';
import {
  allGuides,
  guidesOf,
  keepPhoto,
  moveAuthorization,
  moveRequest,
  nextNumber,
  withRequest,
} from '../guides';
import { asMember, type MemberCall, type Resource } from '../router';
import { CODES, type Code, type Guide, NAMES, newGuide } from '../seeds/guideRecords';
import type { World } from '../world';

const V1 = '/autorizacao/app/v1/solicitacoes';
const V2 = '/autorizacao/app/v2/solicitacoes';

const VALID_DAYS = 30;

/** What stands on every guide that can be read. */
const READ = {
  codigo: '40304361',
  descricao: 'HEMOGRAMA COM CONTAGEM DE PLAQUETAS',
  tabela: '22',
  qtdeMaxima: '3',
  documentos: ['Pedido médico'],
};

/**
 * Spread whole into an event of the guide by authorize, so a field added here shows up there too.
 */
interface Asked {
  codigo: string;
  descricao: string;
  tabela: string;
  qtdeSolicitada: number;
}

/**
 * The body that create expects. authorize takes it as a Partial and needs only the card, the
 * clinical indication and the procedures; the doctor it reads from the stored request.
 */
interface NewRequest {
  cartaoBeneficiario: string;
  nomeBeneficiario: string;
  celularUsuario: string;
  nomeSolicitante: string;
  conselhoSolicitante: string;
  codigoSolicitante: string;
  ufSolicitante: string;
  automatizado: boolean;
  indicacaoClinica: string;
  procedimentos: Asked[];
}

/**
 * Any other body counts as an empty form: getAll then gives an empty list and get gives null,
 * instead of a failure.
 */
const formOf = ({ body }: MemberCall) => (body instanceof FormData ? body : new FormData());

/** The photos that were read, by the reference under which a request may claim them. */
const readPhotos = () => new Map<string, string>();

/** Nothing is recognised here: the name of a file says whether it can be read. */
function read(call: MemberCall<'buscaProcedimentos'>, photo: unknown) {
  const anexo = `leitura-${nextNumber(call.world)}`;
  // The photo is kept before its name is looked at, so an unreadable one also gets a reference and
  // can still be attached to a request.
  call.own(readPhotos).set(anexo, keepPhoto(call.world, photo));
  if (/ilegivel/i.test((photo as File).name)) return { texto: '', procedimentos: [], anexo };
  // A path parameter is text, hence the comparison with 'true' and not a plain truth test.
  const procedimentos = call.params.buscaProcedimentos === 'true' ? [READ] : [];
  return { texto: `GUIA DE SERVIÇO ${READ.codigo} ${READ.descricao}`, procedimentos, anexo };
}

/** Laboratory tests are authorized at once; anything else waits for a doctor of the cooperative. */
const decide = (asked: Asked[]): Code =>
  asked.every(({ codigo }) => /^403/.test(codigo)) ? '1' : '2';

/** What the cooperative does: at once in the automated flow, else when somebody has read the photos. */
export function authorize(guide: Guide, sent: Partial<NewRequest>, world: World) {
  const { solicitacao } = guide;
  const { procedimentos = [], cartaoBeneficiario = '', indicacaoClinica } = sent;
  // One state covers the whole guide: 40304361 alone begins with 403 and gives '1', but one code
  // with another beginning next to it turns everything to '2'.
  const situacao = decide(procedimentos);
  // Spread into the authorization and into each event, so that they start with the same state and
  // date.
  const state = { situacao, situacaoDesc: CODES[situacao], dataSolicitacao: brDay(guide.since) };
  // Only state '1' has a last day, counted from the start of the guide and not from the moment of
  // the decision. Further down, its presence also decides whether an event gets the quantity asked
  // for or 0.
  const validade = situacao === '1' ? daysFrom(guide.since, VALID_DAYS) : undefined;

  guide.autorizacao = {
    ...state,
    autorizacao: `91${nextNumber(world)}`,
    protocolo: solicitacao?.protocolo,
    numeroCartao: cartaoBeneficiario,
    validade: validade && brDay(validade),
    indicacaoClinica,
    solicitante: {
      nome: solicitacao?.nomeSolicitante,
      conselho: solicitacao?.conselhoSolicitante,
      inscricao: solicitacao?.codigoSolicitante,
      uf: solicitacao?.ufSolicitante,
    },
  };
  // Ties the request to its authorization by number. A guide without a request is accepted: the
  // protocol and the doctor's fields then stay undefined.
  if (solicitacao) solicitacao.autorizacao = guide.autorizacao.autorizacao;
  guide.eventos = procedimentos.map((asked) => ({
    ...asked,
    ...state,
    qtdeAutorizada: validade ? asked.qtdeSolicitada : 0,
  }));
  // Comes after the authorization and the events are in place, and takes the start of the guide as
  // its moment.
  moveAuthorization(guide, situacao, guide.since);
  // create hands this on as dadosAutorizacao. The last day leaves here through instant, while the
  // guide holds it through brDay.
  return {
    situacaoAutorizacao: situacao,
    situacaoAutorizacaoDesc: state.situacaoDesc,
    validade: validade && instant(validade),
  };
}

/**
 * Checks the doctor and the procedures before it draws a number or adds to the list, so a request
 * refused for one of them leaves no guide behind. Then it builds the request, puts the guide first
 * among those of the card and, in the automated flow, has it decided in the same call.
 */
function create(call: MemberCall) {
  const sent = call.fields<NewRequest>();
  const guides = guidesOf(call, sent.cartaoBeneficiario);
  const { nomeSolicitante, conselhoSolicitante, codigoSolicitante, ufSolicitante } = sent;
  if (!nomeSolicitante) throw refusal('INT-1', 'Informe o profissional que pediu a guia.');
  // Only the automated flow needs procedures, since it decides on them at once. The other flow may
  // come without them.
  if (sent.automatizado && !sent.procedimentos?.length)
    throw refusal('INT-1', 'Informe ao menos um procedimento.');

  const now = call.world.now();
  // One number serves twice: id 1234 gives the protocol 51234.
  const id = nextNumber(call.world);
  const solicitacao: Guide['solicitacao'] = {
    id,
    protocolo: `5${id}`,
    // Until its last photo has come.
    situacao: 'PENDENTE_ENVIO_FOTO',
    situacaoDesc: NAMES.PENDENTE_ENVIO_FOTO,
    tsSituacao: instant(now),
    nomeBeneficiario: sent.nomeBeneficiario,
    celularUsuario: sent.celularUsuario,
    automatizado: sent.automatizado,
    singularPermiteEnvioMensagem: true,
    fotos: [],
    nomeSolicitante,
    conselhoSolicitante,
    codigoSolicitante,
    ufSolicitante,
  };
  const guide = newGuide(now, { solicitacao });
  guides.unshift(guide);

  // The guide must hold its request by now, because authorize copies the protocol and the doctor
  // from it and writes the authorization number back.
  const dadosAutorizacao = sent.automatizado ? authorize(guide, sent, call.world) : undefined;
  return { ...solicitacao, cartaoBeneficiario: sent.cartaoBeneficiario, dadosAutorizacao };
}

function attach(call: MemberCall<'id'>, path: string, envioConcluido: unknown) {
  const guide = withRequest(call, call.params.id);
  // Looked up before the request is moved below, so the answer depends on the history as this
  // photo found it.
  const wasSentBack = guide.historico.some(
    ({ situacaoSolicitacao }) => situacaoSolicitacao === 'PENDENTE_ENVIO_FOTO',
  );
  // Stored before the end of the sending is looked at, so the last photo is kept like those before
  // it.
  guide.solicitacao.fotos.push(path);
  // Both callers pass text here, and anything but 'true', a missing field included, means that
  // more photos follow.
  if (envioConcluido !== 'true') return { ok: true };

  // A guide that was decided on creation has nothing left to wait for and is concluded. One
  // without an authorization goes on to PENDENTE.
  if (guide.autorizacao)
    Object.assign(guide.solicitacao, { situacao: 'CONCLUIDA', situacaoDesc: NAMES.CONCLUIDA });
  else moveRequest(guide, 'PENDENTE', call.world.now());
  const { protocolo } = guide.solicitacao;
  const mensagemProtocolo = `O protocolo da sua solicitação é ${protocolo}.`;
  // Only a new request is said to be complete.
  return wasSentBack ? { mensagemProtocolo } : { ok: true, mensagemProtocolo };
}

/** A whole answer gives the turn back to the cooperative. */
function answered(guide: Guide, now: Date) {
  // The prefix takes in PENDENTE_ENVIO_FOTO and any other state that begins alike. In other
  // states, or without a request, a message changes no state.
  if (guide.solicitacao?.situacao.startsWith('PENDENTE_ENVIO'))
    moveRequest(guide, 'EM_ANDAMENTO', now);
}

interface NewMessage {
  idSolicitacaoAutorizacao: number;
  mensagem: string;
  /**
   * A real boolean in this body, unlike the text 'true' that the photo forms send, which is why
   * the handler compares it with true.
   */
  envioConcluido: boolean;
}

export const guideSending: Resource[] = [
  asMember(`POST ${V1}/{cartao}/liberacaoguias/ocr/fotos/{buscaProcedimentos}`, (call) => {
    const response = formOf(call)
      .getAll('fotos')
      .map((photo) => read(call, photo));
    // The procedures of all photos are joined without removing repeats: two readable photos give
    // the same procedure twice.
    return { response, procedimentos: response.flatMap(({ procedimentos }) => procedimentos) };
  }),

  asMember(`POST ${V2}`, create),

  asMember(`POST ${V1}/{id}`, (call) => {
    const form = formOf(call);
    return attach(call, keepPhoto(call.world, form.get('foto')), form.get('envioConcluido'));
  }),

  asMember(`POST ${V2}/{id}`, (call) => {
    const { anexo = '', envioConcluido } = call.fields<{ anexo: string; envioConcluido: string }>();
    // Looked up among the member's own references. The entry stays in the map after use.
    const path = call.own(readPhotos).get(anexo);
    if (!path) throw refusal('AUT-7', 'A foto da guia não foi encontrada.', 404);
    return attach(call, path, envioConcluido);
  }),

  asMember(`POST ${V1}/mensagem`, (call) => {
    const { idSolicitacaoAutorizacao, mensagem, envioConcluido } = call.fields<NewMessage>();
    const guide = withRequest(call, idSolicitacaoAutorizacao);
    if (!mensagem) throw refusal('AUT-8', 'Escreva a sua mensagem.');
    const id = nextNumber(call.world);
    guide.mensagens.push({
      id,
      tipo: '2',
      mensagem,
      anexos: [],
      idSolicitacaoAutorizacao: guide.solicitacao.id,
    });
    if (envioConcluido === true) answered(guide, call.world.now());
    // The photos of this message come in later calls, which name it by this id.
    return { id };
  }),

  asMember(`POST ${V1}/mensagem/{id}/foto`, (call) => {
    // The path holds text and the messages have numeric ids, so the parameter is converted before
    // comparing.
    const isMeant = ({ id }: { id: number }) => id === Number(call.params.id);
    const guide = allGuides(call).find(({ mensagens }) => mensagens.some(isMeant));
    if (!guide) throw refusal('AUT-9', 'Mensagem não encontrada.', 404);
    const form = formOf(call);
    // The guide was found by this same test, so the message is there; the question mark only
    // satisfies the type.
    guide.mensagens.find(isMeant)?.anexos.push(keepPhoto(call.world, form.get('foto')));
    if (form.get('envioConcluido') === 'true') answered(guide, call.world.now());
  }),
];
