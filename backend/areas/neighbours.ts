import { asMember, type Resource } from '../router';

/** What the home asks of features that have no area of their own yet. */
export const neighbours: Resource[] = [
  // One request a file; the last one closes the change.
  asMember(
    'POST /beneficiario/app/v3/beneficiarios/alteracao-cadastral/{idSolicitacao}/envio-anexo',
    ({ body, params }) =>
      body instanceof FormData && body.get('envioConcluido') === 'true'
        ? {
            situacaoDesc: 'Documentos enviados',
            mensagemProtocolo: `Acompanhe pelo protocolo ${params.idSolicitacao}.`,
          }
        : { ok: true },
  ),

  asMember('GET /zelora/app/v3/notificacoes/badges', () => ({})),
  asMember('POST /zelora/app/v3/questionarios/gerar-aplicacoes', () => undefined),
  asMember('GET /zelora/app/v3/home/alertas', () => ({})),
  asMember('GET /zelora/app/v3/questionarios/perfil-saude', () => undefined),
  asMember('POST /zelora/app/v1/gamificacao/emblema/embaixador-zelora', () => ({ ok: true })),
];
