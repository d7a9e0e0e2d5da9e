import type { ReactNode } from 'react';
import { View } from 'react-native';
import { outOfReach } from '../outOfReach';
import {
  type CarouselShape,
  DOT_COLORS,
  dotWidth,
  MOST_DOTS,
  placed,
  carouselStyles as styles,
} from './carouselFrame';
import { clipped } from './clipped';

interface CarouselAtRestProps<Item> {
  data: readonly Item[];
  renderItem: (page: { item: Item; isAside: boolean }) => ReactNode;
  width: number;
  height: number;
  shape: CarouselShape;
}

/** What a `NewCarousel` shows at first, to the pixel, without the code that moves it. */
export function CarouselAtRest<Item>({
  data,
  renderItem,
  width,
  height,
  shape,
}: CarouselAtRestProps<Item>) {
  const hasMore = data.length > 1;
  return (
    <View style={styles.carousel}>
      <View style={[styles.window, hasMore && clipped, hasMore && styles.aboveDots]}>
        <View style={[styles.pages, { width, height }]}>
          {data.slice(0, 2).map((item, index) => {
            const isAside = index > 0;
            return (
              <View
                key={String(index)}
                pointerEvents="box-none"
                style={[{ width, zIndex: isAside ? 0 : 1 }, placed(index, index, width, shape)]}
              >
                <View
                  {...(isAside && outOfReach)}
                  style={[styles.content, isAside ? styles.aside : styles.inFront]}
                >
                  {renderItem({ item, isAside })}
                </View>
              </View>
            );
          })}
        </View>
      </View>
      {hasMore && (
        <View {...outOfReach} style={styles.dots}>
          {data.slice(0, MOST_DOTS).map((_, index) => (
            <Dot key={String(index)} isInFront={index === 0} />
          ))}
        </View>
      )}
    </View>
  );
}

const Dot = ({ isInFront }: { isInFront: boolean }) => (
  <View
    style={[
      styles.dot,
      { backgroundColor: DOT_COLORS[Number(isInFront)], width: dotWidth(Number(isInFront)) },
    ]}
  />
);
