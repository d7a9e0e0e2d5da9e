import { useIsFocused } from '@react-navigation/native';
import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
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
import { colors as colorsV2 } from '../colorsV2';
import { space } from '../theme';
import { dropClick } from './dropClick';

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
  /** False: only the handle turns pages. */
  enabled?: boolean;
  autoPlay?: boolean;
  autoPlayInterval?: number;
  /** Shrinks the pages and moves the neighbours into view. */
  mode?: 'parallax';
  modeConfig?: { parallaxScrollingScale: number; parallaxScrollingOffset: number };
  /** Receives how far the pages have moved: minus one width for each. */
  defaultScrollOffsetValue?: SharedValue<number>;
  ref?: Ref<CarouselHandle>;
}

const TURN = { duration: 350, easing: Easing.out(Easing.cubic) };

/** How far, in seconds, a flick carries a page on. */
const CARRY = 0.2;

const FLAT = { parallaxScrollingScale: 1, parallaxScrollingOffset: 0 };

/** Pages to swipe through, with a dot for each. */
export function NewCarousel<Item>({
  data = [],
  renderItem,
  width,
  height,
  loop = true,
  showPagination = true,
  enabled = true,
  autoPlay = false,
  autoPlayInterval = 3000,
  mode,
  modeConfig = FLAT,
  defaultScrollOffsetValue,
  ref,
}: NewCarouselProps<Item>) {
  const count = data.length;
  const loops = loop && count > 1;
  const track: Track = {
    // Counts pages; in a loop it goes on beyond the last one and below the first.
    position: useSharedValue(0),
    count,
    loops,
    width,
    shape: mode === 'parallax' ? modeConfig : FLAT,
  };
  const { position } = track;
  const grabbedAt = useSharedValue(0);
  const [page, setPage] = useState(0);
  const [held, setHeld] = useState(false);
  const focused = useIsFocused();

  function turnTo(target: number) {
    const next = loops ? target : clamp(target, 0, Math.max(0, count - 1));
    setPage(next);
    position.set(withTiming(next, TURN));
  }

  function release(restingPlace: number) {
    dropClick();
    setHeld(false);
    turnTo(clamp(Math.round(restingPlace), page - 1, page + 1));
  }

  useImperativeHandle(ref, () => ({
    next: () => turnTo(page + 1),
    getCurrentIndex: () => indexOf(page, count),
  }));

  const turn = useEffectEvent((pages: number) => turnTo(page + pages));
  const plays = autoPlay && loops && focused && !held;
  useEffect(
    () => (plays ? clock.every(autoPlayInterval, () => turn(1)) : undefined),
    [plays, autoPlayInterval],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page may be gone with the last item
  useEffect(() => turn(0), [count]);

  useAnimatedReaction(
    () => position.get(),
    (moved) => defaultScrollOffsetValue?.set(-moved * width),
  );

  const drag = Gesture.Pan()
    .enabled(enabled && count > 1)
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
    <View style={[styles.carousel, count > 1 && styles.clipped]}>
      <GestureDetector gesture={drag} touchAction="pan-y">
        <View style={[styles.pages, { width, height }]}>
          {data.map((item, index) => (
            <Page
              key={String(index)}
              item={item}
              index={index}
              renderItem={renderItem}
              shown={index === indexOf(page, count)}
              track={track}
            />
          ))}
        </View>
      </GestureDetector>
      {showPagination && count > 1 && (
        <View style={styles.dots}>
          {data.map((_, index) => (
            <Dot key={String(index)} index={index} track={track} />
          ))}
        </View>
      )}
    </View>
  );
}

interface Track {
  position: SharedValue<number>;
  count: number;
  loops: boolean;
  width: number;
  shape: typeof FLAT;
}

/** The nearer way round, when there is one. */
function usePlace(index: number, { position, count, loops }: Track) {
  return useDerivedValue(() => {
    const away = index - position.get();
    return loops ? away - count * Math.round(away / count) : away;
  });
}

interface PageProps<Item> {
  item: Item;
  index: number;
  renderItem: NewCarouselProps<Item>['renderItem'];
  shown: boolean;
  track: Track;
}

function Page<Item>({ item, index, renderItem, shown, track }: PageProps<Item>) {
  const animationValue = usePlace(index, track);
  const { width, shape } = track;
  const move = useAnimatedStyle(() => {
    const place = animationValue.get();
    const aside = Math.min(1, Math.abs(place));
    return {
      transform: [
        { translateX: place * (width - shape.parallaxScrollingOffset) - index * width },
        { scale: shape.parallaxScrollingScale ** (1 + aside) },
      ],
    };
  });
  return (
    <Animated.View aria-hidden={!shown} style={[{ width }, move]}>
      {renderItem({ item, index, animationValue })}
    </Animated.View>
  );
}

/** Grows and turns green while its page comes into view. */
function Dot({ index, track }: { index: number; track: Track }) {
  const place = usePlace(index, track);
  const look = useAnimatedStyle(() => {
    const nearness = Math.max(0, 1 - Math.abs(place.get()));
    return {
      width: DOT * (1 + nearness),
      backgroundColor: interpolateColor(nearness, [0, 1], [colorsV2.black_20, colorsV2.green]),
    };
  });
  return <Animated.View style={[styles.dot, look]} />;
}

function indexOf(page: number, count: number): number {
  return count && ((page % count) + count) % count;
}

const DOT = 7;

const styles = StyleSheet.create({
  /* From one edge of the screen to the other, inside a page with the usual side space. */
  carousel: {
    flexGrow: 1,
    alignItems: 'center',
    marginHorizontal: -space.m,
  },
  /* Pages aside end at the edge of the screen. */
  clipped: { overflow: 'hidden' },
  pages: { flexDirection: 'row' },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: space.m / 1.5 },
  dot: { height: DOT, borderRadius: DOT, marginHorizontal: space.m / 6 },
});
