import type { Maybe } from '@/core/maybe';
import { convertNomeTelas } from '@/core/navigation/pages';

/** Whether a page that the back end names is one of this app's: an old app will always meet new names. */
export function hasPage(name: Maybe<string>, hasRoute: (route: string) => boolean) {
  const target = convertNomeTelas(name);
  return target !== null && hasRoute(target.stack ?? target.page);
}
