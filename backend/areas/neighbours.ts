import { asMember, type Resource } from '../router';

/** What the home asks of features that have no area of their own yet. */
export const neighbours: Resource[] = [
  asMember('GET /zelora/app/v3/notificacoes/badges', () => ({})),
  asMember('POST /zelora/app/v3/questionarios/gerar-aplicacoes', () => undefined),
  asMember('GET /zelora/app/v3/home/alertas', () => ({})),
  asMember('GET /zelora/app/v3/questionarios/perfil-saude', () => undefined),
  asMember('POST /zelora/app/v1/gamificacao/emblema/embaixador-zelora', () => ({ ok: true })),
];
