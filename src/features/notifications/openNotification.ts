import { convertAndNavigateToPage, hasPage, type Navigator } from '@/core/navigation/pages';
import { hasPermission } from '@/core/permissions';
import { postLeituraCampanha, tiposLeitura } from '@/features/publications';
import { type Attached, textsOf } from '@/platform/pushService';
import { setNotificacaoLida } from './services';
import { returnToSubject } from './useOwnNotifications';

const CAMPAIGN = 'CampanhaPage';

/** Opens the screen of a tapped notification; marking it read goes on meanwhile. */
export function openNotification(
  attached: Attached,
  navigation: Navigator,
  hasRoute: (route: string) => boolean,
) {
  const data = textsOf(attached);
  const { page, idNotificacao, id } = data;
  // What this app can't show stays unread.
  if (page && !hasPage(page, hasRoute)) return;

  const isCampaign = page === CAMPAIGN;
  // A campaign's `id` is its own: it would mark some other notification as read.
  const read = idNotificacao || (isCampaign ? undefined : id);
  if (read) void setNotificacaoLida(read);

  if (returnToSubject(data)) return;

  const open = (name: string | undefined, payload: object) =>
    convertAndNavigateToPage(navigation, name, { ...payload, notification: payload });
  if (!isCampaign) return open(page, data);

  const tipoLeitura = tiposLeitura.notificacaoPush;
  if (!leadsToScreen(attached) || !hasPage(data.tela, hasRoute))
    return open(page, { ...data, tipoLeitura });
  // It is nothing but the way to a screen: opening that counts as reading it.
  void postLeituraCampanha({ id: id ?? '', tipo: tipoLeitura });
  // There, the campaign's `id` would name some letter or service.
  return open(data.tela, { ...data, tipoLeitura, id: undefined });
}

/** The kinds are texts: a number means something else. */
const leadsToScreen = ({ tipo, funcionalidade }: Attached) =>
  tipo === '1' && typeof funcionalidade === 'string' && hasPermission(funcionalidade);
