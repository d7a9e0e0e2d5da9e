/** Where something stands in a plot. Without a `y` it is a gap in its line. */
export interface Point {
  x: number;
  y?: number;
}

export interface Tick {
  at: number;
  label: string;
}

type Position = (value: number) => number;

/**
 * A line through thousands of values shows no more than the highest and the lowest of each column
 * of the screen: the others cost time and change nothing that can be seen.
 */
export function outline<P extends Point>(points: P[], xAt: Position, width: number): P[] {
  if (points.length <= 2 * width) return points;
  const kept = new Set<P>();
  let column: number | undefined;
  let lowest: P | undefined;
  let highest: P | undefined;
  const keep = () => {
    for (const each of [lowest, highest]) if (each) kept.add(each);
  };
  for (const point of points) {
    const place = Math.round(xAt(point.x));
    if (place !== column || point.y === undefined) {
      keep();
      column = place;
      lowest = highest = undefined;
    }
    if (point.y === undefined) kept.add(point);
    else {
      if (point.y < (lowest?.y ?? Number.POSITIVE_INFINITY)) lowest = point;
      if (point.y > (highest?.y ?? Number.NEGATIVE_INFINITY)) highest = point;
    }
  }
  keep();
  return points.filter((point) => kept.has(point));
}

/** The point that a finger means: the nearest one that it can still be on. */
export function pointAt<P extends Point>(
  points: P[],
  place: { x: number; y: number },
  xAt: Position,
  yAt: Position,
  reach = 24,
): P | undefined {
  let found: P | undefined;
  let least = reach;
  for (const point of points) {
    if (point.y === undefined) continue;
    const distance = Math.hypot(xAt(point.x) - place.x, yAt(point.y) - place.y);
    if (distance <= least) [found, least] = [point, distance];
  }
  return found;
}

/** A tick's label, and where it stands. */
interface Label extends Tick {
  x: number;
}

/**
 * The labels that fit side by side. The last one names the end: it moves towards the edge where it
 * has room there, or else wins over its neighbour.
 */
export function apart(
  ticks: Tick[],
  xAt: Position,
  widthOf: (label: string) => number,
  edge = Number.NEGATIVE_INFINITY,
): Label[] {
  const fitting: Label[] = [];
  for (const tick of ticks) {
    if (!tick.label) continue;
    const x = xAt(tick.at);
    const width = widthOf(tick.label);
    const before = fitting.at(-1);
    const free = before ? before.x + (widthOf(before.label) + width) / 2 : x;
    if (free <= x) fitting.push({ ...tick, x });
    else if (tick === ticks.at(-1)) {
      const hasRoom = free + width / 2 <= edge;
      if (!hasRoom) fitting.pop();
      fitting.push({ ...tick, x: hasRoom ? free : x });
    }
  }
  return fitting;
}
