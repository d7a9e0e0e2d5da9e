// How a carousel looks, apart from what moves it: the home draws its cards before that code is there.
import { StyleSheet } from 'react-native';
import { colors } from '../colorsV2';
import { space } from '../theme';

export const FLAT = { parallaxScrollingScale: 1, parallaxScrollingOffset: 0 };

export type CarouselShape = typeof FLAT;

/** How a page is drawn that stands `place` pages beside the middle. */
export function placed(place: number, index: number, width: number, shape: CarouselShape) {
  'worklet';
  const aside = Math.min(1, Math.abs(place));
  return {
    transform: [
      { translateX: place * (width - shape.parallaxScrollingOffset) - index * width },
      { scale: shape.parallaxScrollingScale ** (1 + aside) },
    ],
  };
}

export const DOT = 7;
const ABOVE_DOTS = space.m / 1.5;

/** A dot grows while its page comes into view. */
export const dotWidth = (nearness: number) => {
  'worklet';
  return DOT * (1 + nearness);
};

/** What a narrow phone has room for. Of more pages, those around the one in front have a dot. */
export const MOST_DOTS = 21;

/** From a page aside to the one in front. */
export const DOT_COLORS = [colors.black_20, colors.green];

/** What the dots add to the height of the pages. */
export const DOTS_HEIGHT = ABOVE_DOTS + DOT;

export const carouselStyles = StyleSheet.create({
  /* From one edge of the screen to the other, inside a page with the usual side space. */
  carousel: {
    flexGrow: 1,
    alignItems: 'center',
    marginHorizontal: -space.m,
  },
  /* Pages aside end at the edge of the screen. */
  window: { alignItems: 'center', alignSelf: 'stretch' },
  aboveDots: { paddingBottom: ABOVE_DOTS },
  pages: { flexDirection: 'row' },
  content: { flexGrow: 1, flexShrink: 1 },
  /* On tablets the empty sides of the page in front lie over its neighbours. */
  inFront: { pointerEvents: 'box-none' },
  aside: { pointerEvents: 'none' },
  dots: { flexDirection: 'row' },
  dot: { height: DOT, borderRadius: DOT, marginHorizontal: space.m / 6 },
});
