import { useEffect, useState } from 'react';
import type { Paged } from '@/core/hooks';

/** What `useLoad` or `usePagedList` gives. Other rows than came: `{ ...list, data: shown }`. */
export type Rows<Row> = Pick<Paged<Row>, 'data' | 'error' | 'isLoading' | 'reload'> &
  Partial<Pick<Paged<Row>, 'isOutdated' | 'hasMore' | 'moreError' | 'loadMore'>>;

/** Drawn at once. A list of no more than these may never tell that its end is in view. */
export const FIRST_ROWS = 10;

/**
 * Asks for pages while the end of the rows is near, and gives what to call when it comes near.
 * A list tells that only once, which may be during a reload or before a page that adds no row.
 */
export function useListEnd(list: Rows<unknown>) {
  const count = list.data?.length ?? 0;
  const [reachedAt, setReachedAt] = useState(0);
  if (reachedAt && reachedAt !== count) setReachedAt(0);
  const isNearEnd = count <= FIRST_ROWS || reachedAt === count;

  useEffect(() => {
    // A page that failed waits for the member.
    if (isNearEnd && list.hasMore && !list.isLoading && !list.moreError) list.loadMore?.();
  }, [isNearEnd, list]);

  return () => setReachedAt(count);
}
