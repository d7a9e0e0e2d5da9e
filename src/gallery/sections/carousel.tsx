/*
 * Shows one carousel component in three setups over the same coloured pages: playing by itself, in
 * parallax without a loop, and with a single page. The three share one render function, so a press
 * in any of them ends in the same line of text at the bottom.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { type CarouselHandle, NewCarousel } from '@/ui/kit/NewCarousel';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Example, Examples } from '../Example';

const pages = [colors.green, colors.blue, colors.purple, colors.orange];

export function Carousel() {
  const { width } = useWindowDimensions();
  // Attached to the parallax carousel alone, so the button moves only that one.
  const carousel = useRef<CarouselHandle>(null);
  const [pressed, setPressed] = useState('nada');

  // The index starts at 0, so the first page reads "Página 1".
  const page = ({ item, index }: { item: string; index: number }) => (
    <View style={[styles.slide, { backgroundColor: item }]}>
      <Button
        type="white"
        label={`Página ${index + 1}`}
        onPress={() => setPressed(`página ${index + 1}`)}
      />
    </View>
  );

  // Sizes follow the window: at a width of 400 the parallax offset is 88.
  return (
    <Examples>
      <Example of="NewCarousel · autoPlay">
        <NewCarousel autoPlay data={pages} renderItem={page} width={width} />
      </Example>
      <Example of="NewCarousel · parallax, sem loop" style={styles.list}>
        <NewCarousel
          data={pages}
          loop={false}
          mode="parallax"
          modeConfig={{ parallaxScrollingScale: 0.8, parallaxScrollingOffset: width * 0.22 }}
          ref={carousel}
          renderItem={page}
          width={width}
        />
        <Button type="lightGreen" label="Próxima" onPress={() => carousel.current?.next()} />
      </Example>
      <Example of="NewCarousel · uma página só">
        <NewCarousel data={pages.slice(0, 1)} renderItem={page} width={width} />
      </Example>
      <Text>{`Pressionado: ${pressed}`}</Text>
    </Examples>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.m },
  slide: { marginHorizontal: space.m, borderRadius: 8, padding: space.xl },
});
