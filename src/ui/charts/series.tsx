import { curveCatmullRom, line } from 'd3-shape';
import { Path } from 'react-native-svg';
import { usePlaces } from './Plot';
import { outline, type Point } from './points';

/** A smooth line through all points, with a gap where one has no value. */
export function Curve({ points, color }: { points: Point[]; color: string }) {
  const { x, y, width } = usePlaces();
  const path = line<Point>()
    .defined((point) => point.y !== undefined)
    .x((point) => x(point.x))
    .y((point) => y(point.y ?? 0))
    .curve(curveCatmullRom)
    .digits(1)(outline(points, x, width));
  return path && <Path d={path} fill="none" stroke={color} strokeWidth={2} />;
}

interface DotsProps<P extends Point> {
  points: P[];
  colorOf: (point: P) => string;
  radius?: number;
}

/**
 * One drawing for all dots of a colour, however many: each place is dotted once. A dot is a line
 * too short to be seen but for its round ends, which takes a fifth of the words of a circle.
 */
export function Dots<P extends Point>({ points, colorOf, radius = 6.5 }: DotsProps<P>) {
  const { x, y } = usePlaces();
  const places = new Map<string, Set<string>>();
  for (const point of points) {
    if (point.y === undefined) continue;
    const color = colorOf(point);
    const dots = places.get(color) ?? new Set();
    places.set(color, dots.add(`M${Math.round(x(point.x))} ${Math.round(y(point.y))}h.01`));
  }
  return [...places].map(([color, dots]) => (
    <Path
      d={[...dots].join('')}
      key={color}
      stroke={color}
      strokeLinecap="round"
      strokeWidth={2 * radius}
    />
  ));
}

interface BarsProps {
  points: Point[];
  color: string;
  width: number;
  /** Of the upper corners. */
  radius?: number;
}

export function Bars({ points, color, width, radius = 0 }: BarsProps) {
  const { x, y } = usePlaces();
  const bars = points.map((point) => {
    const [left, top, foot] = [x(point.x) - width / 2, y(point.y ?? 0), y(0)];
    const bend = Math.min(radius, foot - top);
    return `M${left} ${foot}V${top + bend}q0 ${-bend} ${bend} ${-bend}h${width - 2 * bend}q${bend} 0 ${bend} ${bend}V${foot}Z`;
  });
  return <Path d={bars.join('')} fill={color} />;
}

interface BandsProps {
  /** From where to where each one lasts. */
  spans: { from: number; to: number }[];
  /** Its lower and its upper edge. */
  bottom: number;
  top: number;
  color: string;
}

/** Times at one height, such as those of deep sleep in a night. */
export function Bands({ spans, bottom, top, color }: BandsProps) {
  const { x, y } = usePlaces();
  const bands = spans.map(({ from, to }) => {
    const width = Math.max(1, x(to) - x(from));
    return `M${x(from)} ${y(bottom)}V${y(top)}h${width}V${y(bottom)}Z`;
  });
  return <Path d={bands.join('')} fill={color} />;
}
