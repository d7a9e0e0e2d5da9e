// What is special about some requests, on whichever road they are sent.

/** Sent in the background: on no road is their failure the member's business. */
export const UNNOTICED = [
  /onesignal$/,
  /verificar-versao/,
  /campanhas-institucionais\/.*leitura/,
  /beneficiario\/lida/,
  /gerar-aplicacoes$/,
];

/** They ask for something, though by a method that changes things elsewhere. */
const QUESTIONS =
  /oauth|token\/|consultar|historico|\/valida|download|atualizar-dados|data-atualizacao/;

export const changesSomething = ({ resource }: { resource: string }) =>
  !resource.startsWith('GET') && !fitsAny([...UNNOTICED, QUESTIONS], resource);

/** Sent with a token that was just issued: there is nothing to renew. */
export const FRESH_TOKEN = [/configuracao\/BENEFICIARIO/];

/** Their status says it all: an empty answer is a good one, whatever the local back end sends. */
export const STATUS_ALONE = [
  /selo-consumidor/,
  /validar-chave-acesso/,
  /validar-registro$/,
  /beneficiario\/cadastro$/,
  /v1\/(nps|configuracoes)$/,
  /boletoeletronico\/cadastrar/,
  /(adicionar|remover)-rede-social/,
  /guia-medico\/app\/v1\/erros$/,
  /^POST .*debito-automatico/,
  /^POST .*segundavia$/,
  /^(POST|DELETE) .*cartoes\/foto/,
  /debito-automatico\/resposta/,
  // A code that nobody knows brings the sample guide back.
  /\/evento\/\{codigo\}$/,
  // A period in which nothing was used.
  /\/(utilizacoes|coparticipacao)\/\{periodo\}$/,
  // A year in which nothing was paid.
  /\/(impostorenda|quitacao)\/\{ano\}$/,
  // A plan without co-payment has no fixed prices.
  /\/pre-estabelecido$/,
  /^POST .*v1\/pendencias\//,
  /listMedicos/,
  // Providers, beside the period in which the member went to them.
  /guia-medico\/(recentes|beneficiario)\//,
  /programas-saude\/.*(convites|aceitar|termo)/,
  /questionarios\/(responder|perfil-saude)$/,
  /^GET .*agenda-online\//,
];

/** Sent by every start and every home alike: a sweep fails them on the first road that has them. */
export const EVERYWHERE = [
  /verificar-versao/,
  /onesignal$/,
  /(beneficiario|avaliacao)\/count$/i,
  /cartoes\/bloqueados/,
  /boletoeletronico\/beneficiario/,
  /selo-consumidor/,
  /banner\/foto/,
  /quantidade\/pendentes/,
  /autorizacoes\/.*\/resumo/,
  /beneficiario\/abertura/,
  /boletos\/beneficiario\/[^/]+$/,
];

/** Lists of the back end in which another entry does no harm. */
export const MAY_GROW = [
  /outbox$/,
  /pendingCodes\/codes$/,
  // As long as no office was asked, it is not a request yet.
  /appointmentRequests$/,
  // Nothing tells whether these have arrived. The member reads so, and may well send them again.
  /contactsByCard/,
  /noInterest\/interests$/,
];

export const fitsAny = (patterns: RegExp[], text: string) =>
  patterns.some((each) => each.test(text));
