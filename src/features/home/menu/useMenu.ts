import { useState } from 'react';
import { useRouteTest } from '@/core/navigation';
import { filterMenu } from './filterMenu';

/** The services that the member can open from this screen, as they were when it was opened. */
export function useMenu() {
  const hasRoute = useRouteTest();
  const [groups] = useState(() => filterMenu(hasRoute));
  return groups;
}
