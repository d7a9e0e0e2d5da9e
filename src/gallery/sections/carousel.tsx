import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { type CarouselHandle, NewCarousel } from '@/ui/kit/NewCarousel';
import { Periodo } from '@/ui/kit/Periodo';
import { SuccessState } from '@/ui/kit/SuccessState';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import type { Section } from '../Section';
import { Stage } from '../Stage';

const pages = [colors.green, colors.blue, colors.purple, colors.orange];

function Pages() {
  const { width } = useWindowDimensions();
  const carousel = useRef<CarouselHandle>(null);
  const [period, setPeriod] = useState<Date>();
  const [year, setYear] = useState<Date | undefined>(new Date(2024, 0, 1));
  const [pressed, setPressed] = useState('nada');

  const page = ({ item, index }: { item: string; index: number }) => (
    <View style={[styles.slide, { backgroundColor: item }]}>
      <Button
        type="white"
        label={`Página ${index + 1}`}
        onPress={() => setPressed(`página ${index + 1}`)}
      />
    </View>
  );

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <NewCarousel autoPlay data={pages} renderItem={page} width={width} />
      <NewCarousel
        data={pages}
        loop={false}
        mode="parallax"
        modeConfig={{ parallaxScrollingScale: 0.8, parallaxScrollingOffset: width * 0.22 }}
        ref={carousel}
        renderItem={page}
        width={width}
      />
      <NewCarousel data={pages.slice(0, 1)} renderItem={page} width={width} />
      <Text>{`Pressionado: ${pressed}`}</Text>
      <Button type="lightGreen" label="Próxima" onPress={() => carousel.current?.next()} />
      <Periodo
        value={period}
        onChange={setPeriod}
        placeholder="Filtrar período"
        minDate={new Date(2011, 0, 1)}
      />
      <Periodo month={false} value={year} onChange={setYear} minDate={new Date(2021, 0, 1)} />
      <SuccessState />
    </ScrollView>
  );
}

export const Carrossel: Section = {
  title: 'Carrossel, período e sucesso',
  Content: () => (
    <Stage>
      <Pages />
    </Stage>
  ),
};

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  slide: { marginHorizontal: 16, borderRadius: 8, padding: 32 },
});
