import { useLayoutEffect, useRef, useState } from 'react';
import {
  type ApiError,
  asPage,
  attempt,
  isLastPage,
  keepAsker,
  type Outcome,
  type Page,
  type PaginatedList,
  quietly,
  success,
} from '@/core/http';
import {
  type Kept,
  type Loaded,
  type LoadOptions,
  type NotYet,
  type OrSeen,
  type Unseen,
  useLoad,
} from './useLoad';

export interface Paged<Row> extends Loaded<Row[]> {
  hasMore: boolean;
  /** Why the next page did not come. */
  moreError: ApiError | undefined;
  /** Asks for the next page, also for one that failed; unless it is on its way or there is none. */
  loadMore: () => void;
}

type LoadPage<Row> = (page: number) => Promise<Outcome<Page<Row>>>;

interface PagedOptions<Row> extends LoadOptions, Kept<PaginatedList<Row>> {
  /** Which rows are shown. A page of which none is leads on to the next. */
  keep?: (row: Row) => boolean;
  /** For a list that grows at its top, where a page may repeat the end of the one before. */
  idOf?: (row: Row) => unknown;
}

/** Where a list goes on. Each load from the start has its own, so a late page finds no list. */
interface Next {
  page: number;
}

interface Pages<Row> {
  /** The first page, as it came. */
  first: PaginatedList<Row>;
  rows: Row[];
  /** The last page that came. */
  page: number;
  next: Next | undefined;
}

/** The most pages that are on their way together. */
const AT_ONCE = 5;

/**
 * The rows from one page up to another, and beyond it for as long as there is none to show. Pages
 * that were there before come together: one by one, a long list would show for seconds what is over.
 */
async function rowsOf<Row>(
  first: number,
  last: () => number,
  load: LoadPage<Row>,
  keep: (row: Row) => boolean,
): Promise<Outcome<Pages<Row>>> {
  const pages: PaginatedList<Row>[] = [];
  const ask = keepAsker();
  for (let page = first; ; ) {
    const count = Math.min(AT_ONCE, Math.max(1, last() + 1 - page));
    const numbers = Array.from({ length: count }, (_, ahead) => page + ahead);
    const outcomes = await Promise.all(numbers.map((number) => ask(() => load(number))));
    for (const outcome of outcomes) {
      if (!outcome.ok) return outcome;
      const latest = asPage(outcome.data, page);
      pages.push(latest);
      const rows = pages.flatMap(({ list }) => list ?? []).filter(keep);
      const isEnd = isLastPage(latest, page);
      if (isEnd || (page >= last() && rows.length > 0)) {
        const next = isEnd ? undefined : { page: page + 1 };
        return success({ first: pages[0] ?? latest, rows, page, next });
      }
      page++;
    }
  }
}

/**
 * `useLoad` for a list that comes in pages, counted from 0: the last argument of its load. A page
 * counts only when it came. `reload` begins again with one page; what asks anew after a change
 * keeps the member's place.
 *
 * `const bills = usePagedList(getBoletos, [cartao], { of: boletos });`
 */
export function usePagedList<Args extends unknown[], Row>(
  loadPage: (...args: [...args: Args, page: number]) => Promise<Outcome<Page<Row>>>,
  args: NoInfer<Args> | NotYet,
  options?: PagedOptions<Row> & Unseen,
): Paged<Row>;
export function usePagedList<Args extends unknown[], Row>(
  loadPage: (...args: [...args: Args, page: number]) => Promise<Outcome<Page<Row>>>,
  args: NoInfer<Args> | NotYet,
  options: PagedOptions<Row>,
): OrSeen<Paged<Row>>;
export function usePagedList<Args extends unknown[], Row>(
  loadPage: (...args: [...args: Args, page: number]) => Promise<Outcome<Page<Row>>>,
  args: NoInfer<Args> | NotYet,
  { keep = everyRow, idOf, seen: seenPage, save, ...options }: PagedOptions<Row> = {},
): OrSeen<Paged<Row>> {
  const reached = useRef(0);
  const added = useRef(0);
  function loadShown(...asked: Args) {
    const before = reached.current;
    added.current = 0;
    // A page that comes meanwhile is asked for as well, or it would be gone from beneath the thumb.
    const last = () => Math.max(before, added.current);
    return rowsOf(0, last, (page) => loadPage(...asked, page), keep);
  }
  // What the phone doesn't have of a longer list is missing there, and not absent.
  const seen = seenPage && {
    first: seenPage,
    rows: (seenPage.list ?? []).filter(keep),
    page: 0,
    next: isLastPage(seenPage, 0) ? undefined : { page: 1 },
  };
  const { data, update, reload, ...loaded } = useLoad(loadShown, args, {
    ...options,
    seen,
    save: save && (({ first }) => save(first)),
  });
  const isSeen = data !== undefined && data === seen;
  useLayoutEffect(() => {
    reached.current = data?.page ?? 0;
  });
  const next = data?.next;
  const asked = useRef<Next>(undefined);
  const [missing, setMissing] = useState<{ next: Next; error: ApiError }>();

  async function append(wanted: Next) {
    if (!args) return;
    asked.current = wanted;
    setMissing(undefined);
    // The list says itself what is missing. A page for it would cover the rows that are there.
    const load = (page: number) => quietly(() => loadPage(...args, page));
    const outcome = await attempt(() => rowsOf(wanted.page, () => wanted.page, load, keep));
    if (asked.current !== wanted) return;
    if (outcome.ok) {
      const more = outcome.data;
      added.current = more.page;
      update?.(
        (pages) =>
          pages.next === wanted
            ? { ...more, first: pages.first, rows: [...pages.rows, ...more.rows] }
            : pages,
        true,
      );
    } else {
      asked.current = undefined;
      setMissing({ next: wanted, error: outcome.error });
    }
  }

  function reloadFirst() {
    reached.current = 0;
    return reload();
  }

  return {
    ...loaded,
    data: data && idOf ? eachOnce(data.rows, idOf) : data?.rows,
    reload: reloadFirst,
    update: update && ((change) => update((pages) => ({ ...pages, rows: change(pages.rows) }))),
    hasMore: next !== undefined,
    moreError: next && (isSeen ? loaded.error : missing?.next === next ? missing.error : undefined),
    loadMore() {
      if (isSeen) void reloadFirst();
      else if (next && asked.current !== next) void append(next);
    },
  };
}

const everyRow = () => true;

function eachOnce<Row>(rows: Row[], idOf: (row: Row) => unknown) {
  const seen = new Set();
  return rows.filter((row) => {
    const id = idOf(row) ?? row;
    return !seen.has(id) && seen.add(id);
  });
}
