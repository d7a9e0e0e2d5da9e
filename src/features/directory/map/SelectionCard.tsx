import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Coordinates } from '@/platform/position';
import { CircleButton } from '@/ui/kit/CircleButton';
import { colors, shadow, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { nomePrestador, type Prestador } from '../records';
import { ResultadoItem } from './ResultadoItem';

interface SelectionCardProps {
  items: Prestador[];
  userLocation?: Coordinates;
  onOpen: (prestador: Prestador) => void;
  onClose: () => void;
}

/** Who is at the marker that was pressed. */
export function SelectionCard({ items, userLocation, onOpen, onClose }: SelectionCardProps) {
  const { bottom } = useSafeAreaInsets();
  const live = useLiveRegion(items.map(nomePrestador).join(', '));

  return (
    <View pointerEvents="box-none" style={[styles.frame, { bottom: bottom + space.m }]}>
      <CircleButton
        backgroundColor={colors.white}
        borderColor={colors.menuBorderGray}
        color={colors.darkGray}
        icon="close"
        onPress={onClose}
        size={32}
        style={styles.close}
      />
      <View style={styles.card} {...live}>
        <ScrollView contentContainerStyle={styles.items}>
          {items.map((item, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: one provider may have two rooms there
            <ResultadoItem item={item} key={place} onPress={onOpen} userLocation={userLocation} />
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', left: space.m, right: space.m, maxHeight: '46%', gap: space.s },
  close: { alignSelf: 'flex-start' },
  card: { ...shadow, flexShrink: 1, borderRadius: 12, backgroundColor: colors.white },
  items: { paddingHorizontal: space.m },
});
