import isEqual from 'fast-deep-equal';
import { type RefObject, useEffect, useState } from 'react';
import { type LayoutRectangle, StyleSheet, useWindowDimensions, type View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { clock } from '@/platform/clock';
import { colors, space } from '@/ui/theme';
import { TooltipComponent } from './TooltipComponent';
import type { Marked } from './TourGuideStep';

interface SpotlightProps extends Marked {
  /** Lies under the mask, and is as large. */
  ground: RefObject<View | null>;
  close: () => void;
}

/** Darkens everything but what a step is about, and says what that is. */
export function Spotlight({ step, view, ground, close }: SpotlightProps) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const spot = usePlace(view, ground);
  const [tooltipHeight, setTooltipHeight] = useState(0);

  return (
    <Animated.View entering={FadeIn} style={StyleSheet.absoluteFill}>
      <Svg aria-hidden height="100%" style={StyleSheet.absoluteFill} width="100%">
        <Path
          d={RoundedRectangleSvgPath({ width, height }, spot)}
          fill={colors.black}
          fillOpacity={0.6}
          fillRule="evenodd"
        />
      </Svg>
      <Animated.View
        key={step.name}
        onLayout={({ nativeEvent }) => setTooltipHeight(nativeEvent.layout.height)}
        style={[
          styles.tooltip,
          { top: topBeside(spot, tooltipHeight, { top, bottom: height - bottom }) },
        ]}
      >
        <TooltipComponent close={close} step={step} />
      </Animated.View>
    </Animated.View>
  );
}

const OFTEN = 100;
const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };

/** Where it stands on the ground. What is still loading around it moves it. */
function usePlace(view: View, ground: RefObject<View | null>) {
  const [place, setPlace] = useState<LayoutRectangle>(NOWHERE);
  useEffect(() => {
    const follow = () =>
      ground.current?.measureInWindow((left, top) =>
        view.measureInWindow((x, y, width, height) => {
          const next = { x: x - left, y: y - top, width, height };
          setPlace((before) => (isEqual(before, next) ? before : next));
        }),
      );
    follow();
    return clock.every(OFTEN, follow);
  }, [view, ground]);
  return place;
}

/** Under the spot where there is room, else over it; on a small screen rather on it than cut. */
function topBeside(spot: LayoutRectangle, height: number, room: { top: number; bottom: number }) {
  const under = spot.y + spot.height + space.s;
  return under + height <= room.bottom ? under : Math.max(room.top, spot.y - space.s - height);
}

const RADIUS = 5;

/** The canvas with a window in it. */
function RoundedRectangleSvgPath(
  canvas: { width: number; height: number },
  { x, y, width, height }: LayoutRectangle,
) {
  const arc = (right: number, down: number) => `a${RADIUS} ${RADIUS} 0 0 1 ${right} ${down}`;
  const across = width - 2 * RADIUS;
  const along = height - 2 * RADIUS;
  return [
    `M0 0H${canvas.width}V${canvas.height}H0Z`,
    `M${x + RADIUS} ${y}h${across}${arc(RADIUS, RADIUS)}v${along}${arc(-RADIUS, RADIUS)}`,
    `h${-across}${arc(-RADIUS, -RADIUS)}v${-along}${arc(RADIUS, -RADIUS)}Z`,
  ].join('');
}

const styles = StyleSheet.create({
  tooltip: {
    backgroundColor: colors.white,
    borderRadius: 10,
    left: space.s,
    padding: space.m,
    position: 'absolute',
    right: space.s,
  },
});
