import { scaleLinear } from 'd3-scale';
import { createContext, type ReactNode, use } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Svg, { Line, Text as SvgText } from 'react-native-svg';
import { formatarNumber } from '@/core/format';
import { colors, fonts } from '../theme';
import { useTextScale } from '../useTextScale';
import { apart, type Point, pointAt, type Tick } from './points';

interface Axis {
  from: number;
  to: number;
  /** Unless given, round numbers. */
  ticks?: Tick[];
  /** Left free beyond both ends, so that no dot is cut. */
  room?: number;
  grid?: 'solid' | 'dashed' | 'none';
  /** Whether a line runs along it. */
  line?: boolean;
  /** Longer labels of the lower axis lean. */
  tilted?: boolean;
}

interface PlotProps<P extends Point> {
  width: number;
  height: number;
  x: Axis;
  y: Axis;
  /** What the picture says, in a short sentence for those who hear it. */
  description: string;
  /** What a finger can be on. */
  points?: P[];
  onPressPoint?: (point: P) => void;
  children: ReactNode;
}

interface Places {
  x: (value: number) => number;
  y: (value: number) => number;
  /** Of the area inside the axes. */
  width: number;
}

const PlotPlaces = createContext<Places | undefined>(undefined);

/** Where values stand in the plot around this series. */
export function usePlaces() {
  const places = use(PlotPlaces);
  if (!places) throw new Error('A series stands inside a Plot.');
  return places;
}

const LABEL = 11;
/** Widths for a size of 1. Long numbers need theirs, or they lose their first digit at the edge. */
const LETTER = 0.6;
const DIGIT = 0.67;
const GAP = 6;

/** Two axes and whatever series stand between them: `Curve`, `Dots`, `Bars`. */
export function Plot<P extends Point>({
  width,
  height,
  x,
  y,
  description,
  points = [],
  onPressPoint,
  children,
}: PlotProps<P>) {
  // Drawings don't follow the phone's text size by themselves.
  const size = LABEL * useTextScale();
  const widthOf = (label: string, each = LETTER) => label.length * size * each;

  const rows = scaleLinear([y.from, y.to], [0, 1]);
  const yTicks = y.ticks ?? rows.ticks(5).map(asTick);
  const left = Math.max(0, ...yTicks.map(({ label }) => widthOf(label, DIGIT))) + GAP;
  const bottom = height - (x.tilted ? 2.2 : 1) * size - 2 * GAP;
  const room = x.room ?? 12;

  const xAt = scaleLinear([x.from, x.to], [left + room, width - room]);
  const yAt = scaleLinear([y.from, y.to], [bottom - (y.room ?? 0), size / 2 + (y.room ?? 0)]);
  const columns = x.ticks ?? xAt.ticks(5).map(asTick);
  const labelled = x.tilted
    ? apart(columns, xAt, (label) => Math.max(1.6 * size, widthOf(label)))
    : apart(columns, xAt, (label) => widthOf(label) + GAP, width + GAP / 2);

  function press({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) {
    const point = pointAt(points, { x: locationX, y: locationY }, xAt, yAt);
    if (point) onPressPoint?.(point);
  }

  return (
    <View
      accessibilityLabel={description}
      accessibilityRole="image"
      accessible
      style={{ height, width }}
    >
      <Svg height={height} width={width}>
        {yTicks.map(({ at, label }) => (
          <SvgText
            fill={colors.darkGray}
            fontFamily={fonts.corviaSans}
            fontSize={size}
            key={at}
            textAnchor="end"
            x={left - GAP}
            y={yAt(at) + size / 3}
          >
            {label}
          </SvgText>
        ))}
        {y.grid !== 'none' &&
          yTicks.map(({ at }) => (
            <Line key={at} {...grid(y.grid)} x1={left} x2={width} y1={yAt(at)} y2={yAt(at)} />
          ))}
        {x.grid !== 'none' &&
          columns.map(({ at }) => (
            <Line key={at} {...grid(x.grid)} x1={xAt(at)} x2={xAt(at)} y1={0} y2={bottom} />
          ))}
        {labelled.map(({ at, label, x: place }) => (
          <SvgText
            fill={colors.darkGray}
            fontFamily={fonts.corviaSans}
            fontSize={size}
            key={at}
            textAnchor={x.tilted ? 'end' : 'middle'}
            transform={x.tilted ? `rotate(-30 ${place} ${bottom + GAP + size})` : undefined}
            // A large one would be cut at the edge.
            x={x.tilted ? place : Math.min(place, width - widthOf(label) / 2)}
            y={bottom + GAP + size}
          >
            {label}
          </SvgText>
        ))}
        {y.line !== false && <Line {...axis} x1={left} x2={left} y1={0} y2={bottom} />}
        {x.line !== false && <Line {...axis} x1={left} x2={width} y1={bottom} y2={bottom} />}
        <PlotPlaces value={{ x: xAt, y: yAt, width: width - left }}>{children}</PlotPlaces>
      </Svg>
      {onPressPoint && (
        <View
          // A thumb covers several dots: the whole plot takes the press and finds the nearest one.
          onResponderRelease={press}
          onStartShouldSetResponder={() => true}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

/** As plain as values are written everywhere: "1,500" would be one and a half here. */
const asTick = (at: number): Tick => ({ at, label: formatarNumber(at) });

const axis = { stroke: colors.blackOpacity20, strokeWidth: 1.5 };
const grid = (look: Axis['grid']) => ({
  stroke: colors.lightGray3,
  strokeDasharray: look === 'dashed' ? '5' : undefined,
  strokeWidth: 1,
});
