import { convertNomeTelas, type Navigator, navigateToPage } from '@/core/navigation/pages';
import { hasPermission } from '@/core/permissions';
import { postLeituraCampanha, tiposLeitura } from '@/features/publications';
import type { PushData } from '@/platform/push';
import { setNotificacaoLida } from './services';

const CAMPAIGN = 'CampanhaPage';

/** Opens the screen of a tapped notification; marking it read goes on meanwhile. */
export function openNotification(data: PushData, navigation: Navigator) {
  const isCampaign = data.page === CAMPAIGN;
  // A campaign's `id` is its own: it would mark some other notification as read.
  const id = data.idNotificacao || (isCampaign ? undefined : data.id);
  if (id) void setNotificacaoLida(id);
  if (!data.page) return;

  const payload = isCampaign ? { ...data, tipoLeitura: tiposLeitura.notificacaoPush } : data;
  const page = isCampaign && leadsToScreen(data) ? readCampaign(data) : data.page;
  navigateToPage(navigation, convertNomeTelas(page), { ...payload, notification: payload });
}

const leadsToScreen = ({ tipo, funcionalidade }: PushData) =>
  tipo === '1' && Boolean(funcionalidade) && hasPermission(funcionalidade ?? '');

/** A campaign may be nothing but the way to a screen: opening that counts as reading it. */
function readCampaign({ id = '', tela }: PushData) {
  void postLeituraCampanha({ id, tipo: tiposLeitura.notificacaoPush });
  return tela;
}
