import { useOnce } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';

export interface Notified {
  id?: Maybe<number | string>;
}

/**
 * Opens what a notification names, once, as soon as the list has it: it may be on its way yet.
 * It looks through the first page alone, so nobody is led away while scrolling down.
 */
export function useNotified<Row extends { idAplicacaoConteudo?: Maybe<number> }>(
  notification: Maybe<Notified>,
  rows: Maybe<Row[]>,
  pageSize: number,
  open: (row: Row) => void,
) {
  const id = notification?.id;
  const meant = id
    ? rows?.slice(0, pageSize).find((row) => String(row.idAplicacaoConteudo) === String(id))
    : undefined;
  useOnce(notification ?? undefined, () => meant && open(meant), meant !== undefined);
}
