import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigation } from '@/core/navigation';
import { visibleHomeTour, visibleTour } from '@/core/slices';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { colors } from '@/ui/colorsV2';
import { Button } from '@/ui/kit/Button';
import { type CarouselHandle, NewCarousel } from '@/ui/kit/NewCarousel';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { flex } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { pagesFor, type TourPage } from './pages';
import { Slide } from './Slide';

const CONTROLS_HEIGHT = 96;

/** Presents the app. The cooperative's own choice of pages is shown once after a sign-in. */
export function Tour() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const dicas = useAppSelector(({ tour, beneficiario }) =>
    tour ? beneficiario.singular?.dicas : undefined,
  );
  // Ending the tour changes the choice, while its last page is still sliding out of view.
  const [pages] = useState(() => pagesFor(dicas));

  function end() {
    dispatch(visibleHomeTour(false));
    dispatch(visibleTour(false));
    navigation.navigate('Home');
  }

  return pages.length > 0 ? <Slides onEnd={end} pages={pages} /> : <NothingToShow onEnd={end} />;
}

/** Ends only in view: the way home would close whatever was opened over the tour. */
function NothingToShow({ onEnd }: { onEnd: () => void }) {
  const isInView = useIsFocused();
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (isInView) end();
  }, [isInView]);
  return null;
}

function Slides({ pages, onEnd }: { pages: TourPage[]; onEnd: () => void }) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const carousel = useRef<CarouselHandle>(null);
  const offset = useSharedValue(0);
  const [turnedTo, setTurnedTo] = useState<TourPage>();
  const live = useLiveRegion(turnedTo?.title.replaceAll('*', ''));

  const grounds = pages.map(({ bgColor }) => bgColor);
  const ground = useAnimatedStyle(() => {
    const place = Math.max(0, -offset.get() / width);
    const from = grounds[Math.floor(place)] ?? colors.greenDark;
    const to = grounds[Math.ceil(place)] ?? from;
    return { backgroundColor: interpolateColor(place % 1, [0, 1], [from, to]) };
  });

  function next() {
    const following = pages[(carousel.current?.getCurrentIndex() ?? 0) + 1];
    if (!following) return onEnd();
    carousel.current?.next();
    setTurnedTo(following);
  }

  return (
    <Animated.View style={[flex, { paddingTop: top, paddingBottom: bottom }, ground]} testID="tour">
      <View {...live} style={styles.slides}>
        <NewCarousel
          data={pages}
          defaultScrollOffsetValue={offset}
          enabled={false}
          height={height - top - bottom - CONTROLS_HEIGHT}
          loop={false}
          ref={carousel}
          renderItem={({ item }) => <Slide page={item} />}
          showPagination={false}
          width={width}
        />
      </View>
      <View style={styles.controls}>
        <Button label="Próximo" onPress={next} type="green" />
        <Touchable accessibilityRole="link" onPress={onEnd} style={styles.skip}>
          <Text color={colors.white} look="heading" maxFontSizeMultiplier={1}>
            Pular
          </Text>
        </Touchable>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slides: { overflow: 'hidden' },
  controls: { height: CONTROLS_HEIGHT, marginHorizontal: 48 },
  skip: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
