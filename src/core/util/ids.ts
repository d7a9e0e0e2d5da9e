import type { Maybe } from '@/core/maybe';

/** One service writes an id as a number, another as a text. Here it is a number, so that both match. */
export const asId = <Id extends Maybe<number>>(id: Id) => (Number(id) || id) as Id;

export const withId = <Row extends { id: number }>(row: Row): Row => ({ ...row, id: asId(row.id) });
