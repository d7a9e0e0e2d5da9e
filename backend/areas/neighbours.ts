import { brDay, daysFrom } from '../dates';
import type { Member } from '../member';
import { asMember, type Resource } from '../router';

/** Uses of the plan that the member may confirm and rate. */
const planUse = ({ record: { usuario } }: Member, now: Date) => [
  {
    idEvento: 1,
    autorizacao: 11,
    numero: usuario.cartao,
    nome: usuario.nome.toUpperCase(),
    prestador: { nome: 'PAULO LIMA' },
    endereco: 'RUA A 10',
    data: brDay(daysFrom(now, -4)),
    qtd: 1,
    tipoEvento: 'Consulta',
    tabela: '22',
    evento: '10101012',
    desc: 'Consulta em consultório',
    situacao: 0,
    confirmar: true,
    avaliar: true,
    avaliado: false,
  },
];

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

  asMember('GET /beneficiario/app/v1/notificacao/avaliacao/count', () => ({ quantidade: 0 })),
  // Even an empty list would keep the home from its further pop-ups.
  asMember('GET /beneficiario/app/v1/notificacao/home', ({ own }) => {
    const open = own(planUse).filter(({ avaliar, confirmar }) => avaliar || confirmar);
    return open.length > 0 ? open : undefined;
  }),

  asMember('GET /zelora/app/v3/notificacoes/badges', () => ({})),
  asMember('POST /zelora/app/v3/questionarios/gerar-aplicacoes', () => undefined),
  asMember('GET /zelora/app/v3/home/alertas', () => ({})),
  asMember('GET /zelora/app/v3/questionarios/perfil-saude', () => undefined),
  asMember('POST /zelora/app/v1/gamificacao/emblema/embaixador-zelora', () => ({ ok: true })),
];
