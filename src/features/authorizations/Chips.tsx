import { createContext, type ReactNode, use, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround, TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

const Centre = createContext((_chip: View | null) => {});

/** A row of chips from edge to edge of a page. The one that is pressed comes to the middle. */
export function Chips({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  const scroll = useRef<ScrollView>(null);
  const chips = useRef<View>(null);

  function centre(chip: View | null) {
    if (!chips.current) return;
    chip?.measureLayout(chips.current, (x, _y, width) =>
      scroll.current?.scrollTo({ x: x + width / 2 - window.width / 2 }),
    );
  }

  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="always"
      ref={scroll}
      showsHorizontalScrollIndicator={false}
      style={styles.scroll}
    >
      <View ref={chips} style={styles.chips}>
        <Centre value={centre}>{children}</Centre>
      </View>
    </ScrollView>
  );
}

interface ItemFiltroProps {
  label: string;
  selected: boolean;
  disabled?: boolean;
  onPress: () => void;
  /** Gives the chip a cross. */
  onRemove?: () => void;
}

const HEIGHT = 34;
const SLOP = { top: slopAround(HEIGHT), bottom: slopAround(HEIGHT) };

export function ItemFiltro({ label, selected, disabled, onPress, onRemove }: ItemFiltroProps) {
  const centre = use(Centre);
  const chip = useRef<View>(null);

  function press(action: () => void) {
    centre(chip.current);
    action();
  }

  return (
    <View ref={chip} style={[styles.chip, selected && styles.selected]}>
      <Touchable
        aria-disabled={disabled}
        disabled={disabled}
        hitSlop={SLOP}
        onPress={() => press(onPress)}
        style={[styles.label, onRemove && styles.beforeCross]}
      >
        <Text
          color={selected ? colors.green : colors.gray}
          look="note"
          numberOfLines={1}
          weight={selected ? 'semibold' : undefined}
        >
          {label}
        </Text>
      </Touchable>
      {onRemove && (
        <Touchable
          accessibilityLabel={`Remover filtro ${label}`}
          hitSlop={SLOP}
          onPress={() => press(onRemove)}
          style={styles.cross}
        >
          <Icon color={colors.green} name="thin-close" size={12} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  scroll: { marginHorizontal: -space.m },
  chips: { ...row, gap: space.s, paddingHorizontal: space.m, paddingVertical: space.s },
  chip: {
    borderColor: colors.menuBorderGray,
    borderRadius: HEIGHT,
    borderWidth: 1,
    flexDirection: 'row',
    maxWidth: 260,
  },
  label: { flexShrink: 1, justifyContent: 'center', minHeight: HEIGHT, paddingHorizontal: space.m },
  beforeCross: { paddingRight: 0 },
  cross: { alignItems: 'center', justifyContent: 'center', width: TOUCH_SIZE },
  selected: { backgroundColor: `${colors.greenLight}25`, borderColor: colors.transparent },
});
