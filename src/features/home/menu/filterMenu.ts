import type { Maybe } from '@/core/maybe';
import type { ServicoExterno } from '@/core/member';
import { checkPermissions } from '@/core/permissions';
import { getState } from '@/core/store';
import { MENU, type MenuGroup } from './menu';

/** Where external services go that name no group, or one that doesn't exist. */
const OTHERS = 'SERVICOS_EXTERNOS';

const isGroup = (name: Maybe<string>) => MENU.some((group) => group.name === name);

/**
 * What the signed-in member may use, and what their cooperative added to it. `canOpen` leaves out
 * the items whose route this part of the app doesn't have.
 */
export function filterMenu(
  canOpen: (route: string) => boolean = () => true,
  isAllowed: (codes: string[]) => boolean = checkPermissions,
  services: ServicoExterno[] = getState().beneficiario.servicosExternos ?? [],
): MenuGroup[] {
  const servicesOf = (group: string) => [
    ...services.filter(({ menu }) => menu === group),
    ...(group === OTHERS ? services.filter(({ menu }) => !isGroup(menu)) : []),
  ];

  return MENU.map((group) => ({
    ...group,
    submenu: group.submenu.filter(
      ({ page, permissions }) => isAllowed(permissions) && canOpen(page),
    ),
    ...(services.length > 0 && { externos: servicesOf(group.name) }),
  })).filter(({ submenu, externos }) => submenu.length > 0 || externos?.length);
}
