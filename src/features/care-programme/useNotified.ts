import { useOnce } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';

export interface Notified {
  id?: Maybe<number | string>;
}

/** Of the first page: nobody is led away while scrolling down. */
const TOP = 8;

/** Opens what a notification names, once, as soon as the list has it: it may be on its way yet. */
export function useNotified<Row extends { idAplicacaoConteudo?: Maybe<number> }>(
  notification: Maybe<Notified>,
  rows: Maybe<Row[]>,
  open: (row: Row) => void,
) {
  const id = notification?.id;
  const meant = id
    ? rows?.slice(0, TOP).find((row) => String(row.idAplicacaoConteudo) === String(id))
    : undefined;
  useOnce(notification ?? undefined, () => meant && open(meant), meant !== undefined);
}
