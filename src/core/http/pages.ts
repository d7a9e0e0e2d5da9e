import { PAGE_SIZE } from '@/core/config';
import { keepAsker } from './asker';
import { lengthSent } from './fillers';
import { type Outcome, success } from './outcome';

/** A page that knows how many there are. */
export interface PaginatedList<Row> {
  list?: Row[] | null;
  totalPages?: number | null;
}

/** A page as the back end sends it. A bare list is the last one when it is not full. */
export type Page<Row> = Row[] | PaginatedList<Row>;

/** Pages are counted from 0. */
export const asPage = <Row>(data: Page<Row>, number: number): PaginatedList<Row> =>
  Array.isArray(data)
    ? { list: data, totalPages: number + (lengthSent(data) < PAGE_SIZE ? 1 : 2) }
    : data;

export const isLastPage = ({ list, totalPages }: PaginatedList<unknown>, number: number) =>
  !list?.length || number + 1 >= (totalPages ?? 0);

/**
 * All rows of a list that comes in pages, for what may stand on any of them. Ask the narrowest
 * question that the resource knows, such as one day.
 *
 * `ifLost: newIn(allPages((page) => getPedidos(cartao, dia, page)), …)`
 */
export const allPages =
  <Row>(load: (page: number) => Promise<Outcome<Page<Row>>>) =>
  async (): Promise<Outcome<Row[]>> => {
    const ask = keepAsker();
    const rows: Row[] = [];
    for (let number = 0; ; number++) {
      const outcome = await ask(() => load(number));
      if (!outcome.ok) return outcome;
      const page = asPage(outcome.data, number);
      rows.push(...(page.list ?? []));
      if (isLastPage(page, number)) return success(rows);
    }
  };
