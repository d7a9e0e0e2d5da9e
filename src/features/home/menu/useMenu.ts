import { useState } from 'react';
import { useRouteTest } from '@/core/navigation';
import { filterMenu } from './filterMenu';

/** The profile opens from the header; the settings to which the menu leads are still to come. */
const UNFINISHED = 'Perfil';

/** The services that the member can open from this screen, as they were when it was opened. */
export function useMenu() {
  const hasRoute = useRouteTest();
  const [groups] = useState(() => filterMenu((page) => page !== UNFINISHED && hasRoute(page)));
  return groups;
}
