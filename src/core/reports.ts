import { APP } from '@/core/config';
import type { Maybe } from '@/core/maybe';
import type { Usuario } from '@/core/member';
import { analytics, type EventParams } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';

export const logEvName = {
  GUIA_MEDICO_BOTAO: 'guia_medico_botao',
  SISTEMA_EXTERNO: 'sistema_externo',
  AVALIACAO_PROMPT: 'avaliacao_prompt',
  AVALIACAO_STORE: 'avaliacao_store',
  ZL_QUEST_DETALHES_REFERENCE_CLICK: 'zl_quest_detalhes_reference_click',
  ZL_ORIENT_DETALHES_REFERENCE_CLICK: 'zl_orient_detalhes_reference_click',
  ZL_QUEST_PROXIMA_PERGUNTA: 'zl_quest_proxima_pergunta',
};

export const logEvent = (name: string, params?: EventParams) => analytics.event(name, params);

const identity = ({ cartao, email, id }: Usuario) => ({
  cartao: cartao ?? undefined,
  email,
  id: String(id),
});

export function analyticsInit(usuario: Maybe<Usuario>) {
  if (!usuario) return;
  const singular = usuario.cartao?.slice(0, 4);
  analytics.user(usuario.email, { ...identity(usuario), singular, app: APP });
}

export function crashlyticsInit(usuario: Maybe<Usuario>) {
  if (usuario) crashReports.user(usuario.email, identity(usuario));
}
