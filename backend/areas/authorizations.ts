import { refusal } from '../answers';
import { daysFrom, isoDay } from '../dates';
import {
  allGuides,
  guidesOf,
  keepPhoto,
  keptPhoto,
  moveAuthorization,
  nextNumber,
  withAuthorization,
  withRequest,
} from '../guides';
import { pdf } from '../pdf';
import { picture } from '../pictures';
import { asMember, type MemberCall, type Resource } from '../router';
import { CODES, type Guide, NAMES } from '../seeds/guideRecords';

const A = '/autorizacao/app/v1/autorizacoes';
const S = '/autorizacao/app/v1/solicitacoes';
const PENDING = '/autorizacao/app/v1/pendencias/{autorizacao}';

const RECENT_DAYS = 90;
const SUMMARY_DAYS = 30;
const WAITS_FOR_PHOTO = 5;

/** Without days, all of them. */
function lastDays(call: MemberCall, cartao: string | undefined, days: unknown) {
  const first = Number(days) ? isoDay(daysFrom(call.world.now(), -Number(days))) : '';
  return guidesOf(call, cartao).filter(({ since }) => isoDay(since) >= first);
}

const authorizationsIn = (guides: Guide[]) =>
  guides.flatMap(({ autorizacao }) => autorizacao ?? []);

/** What wasn't asked for, or was asked for empty, fits all. */
const fits = (asked: string | undefined, ...values: (string | undefined)[]) =>
  !asked || values.includes(asked);

const waitsForMember = ({ solicitacao, autorizacao }: Guide) =>
  autorizacao
    ? ['4', '5'].includes(autorizacao.situacao)
    : solicitacao?.situacao.startsWith('PENDENTE_ENVIO');

const statusOf = ({ solicitacao, autorizacao }: Guide) =>
  (autorizacao ?? solicitacao)?.situacaoDesc ?? '';

/** An authorization without pending items takes its photos all the same: they make the first. */
function pendingItem(guide: Guide, id: string | undefined, { world }: MemberCall) {
  if (!id && guide.pendencias.length === 0) {
    guide.pendencias.push({
      id: nextNumber(world),
      situacao: WAITS_FOR_PHOTO,
      situacaoDesc: 'Pendente envio foto',
      docsPendentes: guide.autorizacao?.docsPendentes,
      dataInclusao: world.now().getTime(),
      fotos: [],
    });
  }
  const item = guide.pendencias.find((each) => !id || each.id === Number(id));
  if (!item) throw refusal('AUT-5', 'Pendência não encontrada.', 404);
  return item;
}

function answerPending(call: MemberCall<'autorizacao'>, id?: string) {
  const { body, world, params } = call;
  const form = body instanceof FormData ? body : undefined;
  const guide = withAuthorization(call, params.autorizacao);
  const item = pendingItem(guide, id, call);
  item.fotos.push(keepPhoto(world, form?.get('foto')));
  if (form?.get('envioConcluido') !== 'true') return { ok: true };

  const now = world.now();
  Object.assign(item, { situacao: 4, situacaoDesc: 'Em andamento', dataInclusao: now.getTime() });
  if (guide.pendencias.every(({ situacao }) => situacao !== WAITS_FOR_PHOTO))
    moveAuthorization(guide, '2', now);
  return { mensagemProtocolo: `Acompanhe pelo protocolo ${guide.autorizacao.protocolo}.` };
}

/** The two pending situations bear one name, and stand side by side in the summary. */
const TOLD_APART: Record<string, string | undefined> = {
  4: ' (justificativa)',
  5: ' (documentação)',
};

export const authorizations: Resource[] = [
  asMember(`GET ${A}/{cartao}/recentes`, (call) =>
    authorizationsIn(lastDays(call, call.params.cartao, RECENT_DAYS)),
  ),

  asMember(`GET ${A}/pesquisar/{cartao}`, (call) => {
    const { protocolo, numero, situacao, quantDias } = call.query;
    return authorizationsIn(lastDays(call, call.params.cartao, quantDias)).filter(
      (each) =>
        fits(protocolo, each.protocolo) &&
        fits(numero, each.autorizacao) &&
        fits(situacao, each.situacao),
    );
  }),

  asMember(`GET ${A}/{cartao}/resumo`, (call) => {
    const recent = authorizationsIn(lastDays(call, call.params.cartao, SUMMARY_DAYS));
    const resumo = Object.entries(CODES).map(([situacao, situacaoDesc]) => ({
      situacao,
      situacaoDesc: situacaoDesc + (TOLD_APART[situacao] ?? ''),
      qtde: recent.filter((each) => each.situacao === situacao).length,
    }));
    return { resumo: resumo.filter(({ qtde }) => qtde > 0), quantDias: SUMMARY_DAYS };
  }),

  asMember(
    `GET ${A}/{cartao}/autorizacao/{autorizacao}/eventos`,
    (call) => withAuthorization(call, call.params.autorizacao).eventos,
  ),

  asMember(`GET ${A}/{cartao}/autorizacao/{autorizacao}/negativas/pdf`, (call) => {
    const { autorizacao, eventos } = withAuthorization(call, call.params.autorizacao);
    const denied = eventos.filter(({ situacao }) => situacao === '3');
    if (denied.length === 0) throw refusal('AUT-6', 'Nenhum procedimento foi negado.', 404);
    return pdf('Carta de negativa', [
      `Autorização ${autorizacao.autorizacao}, pedida em ${autorizacao.dataSolicitacao}`,
      ...denied.flatMap(({ codigo, descricao, motivoNegativa }) => [
        '',
        `${codigo} - ${descricao}`,
        motivoNegativa ?? autorizacao.motivoNegativa ?? '',
      ]),
    ]);
  }),

  asMember(`GET ${A}/historico`, (call) => {
    const { autorizacao, solicitacao } = call.query;
    return (autorizacao ? withAuthorization(call, autorizacao) : withRequest(call, solicitacao))
      .historico;
  }),

  asMember(`GET ${PENDING}`, (call) => withAuthorization(call, call.params.autorizacao).pendencias),
  asMember(`POST ${PENDING}`, (call) => answerPending(call)),
  asMember(`POST ${PENDING}/{id}`, (call) => answerPending(call, call.params.id)),

  asMember('GET /autorizacao/app/v3/solicitacoes/pesquisar', (call) => {
    const { cartaoUsuario, qtdDias, ordenacao, ...asked } = call.query;
    const found = lastDays(call, cartaoUsuario, qtdDias).filter(
      ({ solicitacao, autorizacao }) =>
        fits(asked.autorizacao, autorizacao?.autorizacao) &&
        fits(asked.protocolo, autorizacao?.protocolo, solicitacao?.protocolo),
    );
    if (ordenacao === '1') found.sort((a, b) => statusOf(a).localeCompare(statusOf(b)));
    return found.map(({ solicitacao, autorizacao }) => ({ solicitacao, autorizacao }));
  }),

  asMember(`GET ${S}/quantidade/pendentes`, (call) => ({
    quantidadeSolicitacoesComPendencia: allGuides(call).filter(
      (guide) => guide.solicitacao && waitsForMember(guide),
    ).length,
  })),

  asMember(`GET ${S}/home`, (call) =>
    allGuides(call)
      .flatMap(({ solicitacao, isNews }) => (isNews && solicitacao) || [])
      .map(({ protocolo, situacao, nomeSolicitante }) => ({
        protocolo,
        situacao,
        situacaoDescricao: NAMES[situacao],
        solicitante: nomeSolicitante,
      })),
  ),

  asMember(`PATCH ${S}/desmarcar/home`, (call) => {
    for (const guide of allGuides(call)) guide.isNews = false;
  }),

  asMember('GET /autorizacao/app/v1/arquivo', ({ world, query: { file = '' } }) => {
    const sent = keptPhoto(world, file);
    if (sent) return sent;
    return file.endsWith('.pdf')
      ? pdf('Documento da Corvia', [file, 'Apresente este documento no dia do atendimento.'])
      : picture(file);
  }),
];
