/** One page of rows, as the care programme's lists come. */
export function paged<Row>(
  rows: Row[],
  { page, pageSize }: { page?: string | number; pageSize?: string | number },
) {
  const size = Number(pageSize) || 30;
  const number = Number(page) || 0;
  const list = rows.slice(number * size, (number + 1) * size);
  return {
    list,
    page: number,
    pageSize: size,
    totalPages: Math.ceil(rows.length / size),
    totalCount: rows.length,
    count: list.length,
  };
}
