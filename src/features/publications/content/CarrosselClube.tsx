import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { CARROSSEL_IMG_HEIGHT, CARROSSEL_IMG_OFFSET } from '@/core/config';
import type { Maybe, Received } from '@/core/maybe';
import { PressArea } from '@/ui/kit/PressArea';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { Cover } from './Cover';

type Pictured = Received<{ id: number; nome?: string; imagem?: string }>;

export interface CarrosselClubeProps<Item> {
  /** Those without a picture's path are left out. */
  data: Maybe<Item[]>;
  onPress?: (entry: { data: Item }) => void;
  hideIndicator?: boolean;
}

/** Pictures in a row, each above its name. A single one takes the whole width. */
export function CarrosselClube<Item extends Pictured>({
  data,
  onPress,
  hideIndicator,
}: CarrosselClubeProps<Item>) {
  const width = useWindowDimensions().width - CARROSSEL_IMG_OFFSET;
  const [page, setPage] = useState(0);
  const items = (data ?? []).filter(({ imagem }) => imagem != null);
  if (items.length === 0) return null;
  const isSingle = items.length === 1;

  const entries = items.map((item) => (
    <PressArea
      key={item.id}
      onPress={onPress && (() => onPress({ data: item }))}
      style={!isSingle && { width }}
    >
      <Cover imagem={item.imagem} style={styles.picture} />
      <Text look="strong" numberOfLines={1}>
        {item.nome}
      </Text>
    </PressArea>
  ));

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPage(Math.round(nativeEvent.contentOffset.x / (width + space.m)));

  return (
    <View style={styles.carousel}>
      {isSingle ? (
        entries
      ) : (
        <ScrollView
          contentContainerStyle={styles.row}
          horizontal
          onScroll={follow}
          scrollEventThrottle={50}
          showsHorizontalScrollIndicator={false}
          style={styles.edgeToEdge}
        >
          {entries}
        </ScrollView>
      )}
      {!hideIndicator && <Indicator currentIndex={page} itemCount={items.length} />}
    </View>
  );
}

function Indicator({ itemCount, currentIndex }: { itemCount: number; currentIndex: number }) {
  return (
    <View style={styles.dots}>
      {Array.from({ length: itemCount }, (_, index) => (
        <View key={String(index)} style={[styles.dot, index === currentIndex && styles.current]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { alignSelf: 'stretch' },
  picture: { height: CARROSSEL_IMG_HEIGHT, marginBottom: space.s },
  /* Inside a page with the usual side space. */
  edgeToEdge: { marginHorizontal: -space.m },
  row: { gap: space.m, paddingHorizontal: space.m },
  dots: { ...row, flexWrap: 'wrap', justifyContent: 'center', gap: space.s, marginTop: space.s },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.pureGray },
  current: { backgroundColor: colors.gray },
});
