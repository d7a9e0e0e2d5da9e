import { useIsFocused } from '@react-navigation/native';
import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  Easing,
  interpolateColor,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { clock } from '@/platform/clock';
import { screenReader } from '@/platform/screenReader';
import { outOfReach } from '../outOfReach';
import { space } from '../theme';
import { adjustable } from './adjustable';
import {
  type CarouselShape,
  DOT,
  DOT_COLORS,
  dotWidth,
  FLAT,
  MOST_DOTS,
  placed,
  carouselStyles as styles,
} from './carouselFrame';
import { clipped } from './clipped';
import { dropClick } from './dropClick';
import { onSideWheel } from './onSideWheel';
import { fingersOnly, Pressable } from './Pressable';
import { TOUCH_SIZE } from './touchSize';

export interface CarouselHandle {
  next(): void;
  getCurrentIndex(): number;
}

export interface CarouselPage<Item> {
  item: Item;
  index: number;
  /** Where the page stands: 0 in the middle, -1 and 1 one place aside. */
  animationValue: SharedValue<number>;
}

export interface NewCarouselProps<Item> {
  data?: readonly Item[];
  renderItem: (page: CarouselPage<Item>) => ReactNode;
  /** Width of a page. */
  width: number;
  /** As high as the highest page when absent. */
  height?: number;
  /** Goes on with the first page after the last. */
  loop?: boolean;
  showPagination?: boolean;
  /** What screen readers call a page: "Cartão" gives "Cartão 1 de 3". */
  pageName?: string;
  /** False: only the handle and `index` turn pages. */
  enabled?: boolean;
  /** The page to begin with, and to turn to whenever this changes. */
  index?: number;
  autoPlay?: boolean;
  autoPlayInterval?: number;
  /** Shrinks the pages and moves the neighbours into view. */
  mode?: 'parallax';
  modeConfig?: CarouselShape;
  /** Receives how far the pages have moved: minus one width for each. */
  defaultScrollOffsetValue?: SharedValue<number>;
  ref?: Ref<CarouselHandle>;
}

export const TURN = { duration: 350, easing: Easing.out(Easing.cubic) };

/** How far, in seconds, a flick carries a page on. */
const CARRY = 0.2;

/** Pages to swipe through, with a dot for each. Only the page in front can be used. */
export function NewCarousel<Item>({
  data = [],
  renderItem,
  width,
  height,
  loop = true,
  showPagination = true,
  pageName = 'Página',
  enabled = true,
  index: wanted = 0,
  autoPlay = false,
  autoPlayInterval = 3000,
  mode,
  modeConfig = FLAT,
  defaultScrollOffsetValue,
  ref,
}: NewCarouselProps<Item>) {
  const count = data.length;
  const loops = loop && count > 1;
  const isMovable = enabled && count > 1;
  const hasDots = showPagination && count > 1;
  const track: Track = {
    // Counts pages; in a loop it goes on beyond the last one and below the first.
    position: useSharedValue(wanted),
    count,
    loops,
    width,
    shape: mode === 'parallax' ? modeConfig : FLAT,
  };
  const { position } = track;
  const grabbedAt = useSharedValue(0);
  const [page, setPage] = useState(wanted);
  const [held, setHeld] = useState(false);
  const [hasKeyboard, setHasKeyboard] = useState(false);
  const [isRead, setRead] = useState(false);
  useEffect(() => (autoPlay ? screenReader.onState(setRead) : undefined), [autoPlay]);
  const focused = useIsFocused();
  const current = indexOf(page, count);

  function turnTo(target: number) {
    const next = loops ? target : clamp(target, 0, Math.max(0, count - 1));
    setPage(next);
    position.set(withTiming(next, TURN));
  }

  const turnToIndex = (index: number) => turnTo(page + placeOf(index - page, count, loops));

  function release(restingPlace: number) {
    dropClick();
    setHeld(false);
    turnTo(clamp(Math.round(restingPlace), page - 1, page + 1));
  }

  useImperativeHandle(ref, () => ({
    next: () => turnTo(page + 1),
    getCurrentIndex: () => current,
  }));

  const turn = useEffectEvent((pages: number) => turnTo(page + pages));
  const plays = autoPlay && loops && focused && !held && !hasKeyboard && !isRead;
  useEffect(
    () => (plays ? clock.every(autoPlayInterval, () => turn(1)) : undefined),
    [plays, autoPlayInterval],
  );
  const frame = useRef<View>(null);
  useEffect(
    () => (isMovable ? onSideWheel(frame.current, (way) => turn(way)) : undefined),
    [isMovable],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page may be gone with the last item
  useEffect(() => turn(0), [count]);
  const show = useEffectEvent(turnToIndex);
  useEffect(() => show(wanted), [wanted]);

  useAnimatedReaction(
    () => position.get(),
    (moved) => defaultScrollOffsetValue?.set(-moved * width),
  );

  const drag = Gesture.Pan()
    .enabled(isMovable)
    .activeOffsetX([-10, 10])
    .onStart(() => {
      grabbedAt.set(position.get());
      scheduleOnRN(setHeld, true);
    })
    .onUpdate(({ translationX }) => {
      const moved = grabbedAt.get() - translationX / width;
      position.set(loops ? moved : clamp(moved, 0, count - 1));
    })
    .onEnd(({ velocityX }) => {
      scheduleOnRN(release, position.get() - (velocityX * CARRY) / width);
    });

  return (
    <View
      onBlur={() => setHasKeyboard(false)}
      onFocus={() => setHasKeyboard(true)}
      style={styles.carousel}
    >
      <View ref={frame} style={[styles.window, count > 1 && clipped, hasDots && styles.aboveDots]}>
        <GestureDetector gesture={drag} touchAction="pan-y">
          <View style={[styles.pages, { width, height }]}>
            {data.map((item, index) => (
              <Page
                key={String(index)}
                item={item}
                index={index}
                renderItem={renderItem}
                shown={index === current}
                onPressAside={enabled ? () => turnToIndex(index) : undefined}
                track={track}
              />
            ))}
          </View>
        </GestureDetector>
      </View>
      {hasDots && (
        <Dots
          current={current}
          enabled={enabled}
          onPress={() => turnToIndex((current + 1) % count)}
          onStep={(step) => turnTo(page + step)}
          pageName={pageName}
          track={track}
        />
      )}
    </View>
  );
}

interface Track {
  position: SharedValue<number>;
  count: number;
  loops: boolean;
  width: number;
  shape: CarouselShape;
}

/** The nearer way round, when there is one. */
function placeOf(away: number, count: number, loops: boolean) {
  'worklet';
  return loops ? away - count * Math.round(away / count) : away;
}

function usePlace(index: number, { position, count, loops }: Track) {
  return useDerivedValue(() => placeOf(index - position.get(), count, loops));
}

interface PageProps<Item> {
  item: Item;
  index: number;
  renderItem: NewCarouselProps<Item>['renderItem'];
  shown: boolean;
  onPressAside?: () => void;
  track: Track;
}

function Page<Item>({ item, index, renderItem, shown, onPressAside, track }: PageProps<Item>) {
  const animationValue = usePlace(index, track);
  const { width, shape } = track;
  const move = useAnimatedStyle(() => placed(animationValue.get(), index, width, shape));
  return (
    <Animated.View pointerEvents="box-none" style={[{ width, zIndex: shown ? 1 : 0 }, move]}>
      <View
        {...(!shown && outOfReach)}
        style={[styles.content, shown ? styles.inFront : styles.aside]}
      >
        {renderItem({ item, index, animationValue })}
      </View>
      {!shown && onPressAside && (
        <Pressable
          {...fingersOnly}
          onPress={onPressAside}
          style={StyleSheet.absoluteFill}
          testID="page-aside"
        />
      )}
    </Animated.View>
  );
}

interface DotsProps {
  track: Track;
  current: number;
  pageName: string;
  enabled: boolean;
  onPress: () => void;
  onStep: (step: number) => void;
}

/** One control, for a single dot is too small to hit. */
function Dots({ track, current, pageName, enabled, onPress, onStep }: DotsProps) {
  const text = `${pageName} ${current + 1} de ${track.count}`;
  const length = Math.min(track.count, MOST_DOTS);
  const first = clamp(current - Math.floor(length / 2), 0, track.count - length);
  const dots = Array.from({ length }, (_, place) => (
    <Dot key={String(first + place)} index={first + place} track={track} />
  ));
  return enabled ? (
    <Pressable
      {...adjustable({ label: `Trocar de ${pageName.toLowerCase()}`, text, onStep })}
      hitSlop={DOTS_SLOP}
      onPress={onPress}
      style={styles.dots}
    >
      {dots}
    </Pressable>
  ) : (
    <View accessibilityLabel={text} accessibilityRole="image" accessible style={styles.dots}>
      {dots}
    </View>
  );
}

/** Grows and turns green while its page comes into view. */
function Dot({ index, track }: { index: number; track: Track }) {
  const place = usePlace(index, track);
  const look = useAnimatedStyle(() => {
    const nearness = Math.max(0, 1 - Math.abs(place.get()));
    return {
      width: dotWidth(nearness),
      backgroundColor: interpolateColor(nearness, [0, 1], DOT_COLORS),
    };
  });
  return <Animated.View style={[styles.dot, look]} />;
}

function indexOf(page: number, count: number): number {
  return count && ((page % count) + count) % count;
}

/** Downwards no further than a home widget's margin: the next one would take the press. */
const DOTS_SLOP = {
  top: TOUCH_SIZE - DOT - space.m,
  bottom: space.m,
  left: space.xl,
  right: space.xl,
};
