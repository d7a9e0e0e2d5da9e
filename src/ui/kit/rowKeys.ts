/**
 * A key for each row. A back end may name two rows alike, and React leaves one behind on the screen
 * whenever such rows move.
 */
export function rowKeys<Row>(
  rows: readonly Row[],
  rowKey: (row: Row, index: number) => string | number,
) {
  const counts = new Map<string, number>();
  return rows.map((row, index) => {
    const key = String(rowKey(row, index));
    const former = counts.get(key) ?? 0;
    counts.set(key, former + 1);
    return former ? `${key}\n${former}` : key;
  });
}
