import type { Maybe } from '@/core/maybe';
import { type BadgeValue, badgeText } from '@/core/slices';
import type { SubMenuItem } from './menu';

type Counted = Pick<SubMenuItem, 'permissions'>;
type Badges = Record<string, Maybe<BadgeValue>>;

/** Counters are kept under the code of the feature they count. */
const countersOf = ({ permissions }: Counted, badge: Badges) =>
  permissions.flatMap((code) => badgeText(badge[code]) ?? []);

const isMarker = (counter: string) => Number.isNaN(Number(counter));

/** A group's count: a marker such as "!" counts as one. */
export const getBadgeNumberMenu = ({ submenu }: { submenu: Counted[] }, badge: Badges) =>
  submenu
    .flatMap((item) => countersOf(item, badge))
    .reduce((sum, counter) => sum + (isMarker(counter) ? 1 : Number(counter)), 0);

/** An item's count or marker as it is shown; empty without one. */
export function getBadgeNumberSubMenu(item: Counted, badge: Badges) {
  const counters = countersOf(item, badge);
  const sum = counters.reduce((total, counter) => total + Number(counter), 0);
  return counters.find(isMarker) ?? (sum ? String(sum) : '');
}
