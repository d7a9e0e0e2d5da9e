import { useRouteTest } from '@/core/navigation';
import { useCheckPermissions } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { filterMenu } from './filterMenu';

/** The services that the member can open from this screen. A renewed token may bring others. */
export function useMenu() {
  const hasRoute = useRouteTest();
  const isAllowed = useCheckPermissions();
  const services = useAppSelector(({ beneficiario }) => beneficiario.servicosExternos);
  return filterMenu(hasRoute, isAllowed, services ?? []);
}
