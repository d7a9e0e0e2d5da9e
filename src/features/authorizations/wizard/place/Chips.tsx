import { createContext, type ReactNode, use, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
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

interface ItemProps {
  label: string;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

const HEIGHT = 34;
const SLOP = slopAround(HEIGHT);

export function Item({ label, selected, disabled, onPress }: ItemProps) {
  const centre = use(Centre);
  const chip = useRef<View>(null);

  return (
    <Touchable
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={{ top: SLOP, bottom: SLOP }}
      onPress={() => {
        centre(chip.current);
        onPress();
      }}
      ref={chip}
      style={[styles.chip, selected && styles.selected]}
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
  );
}

const styles = StyleSheet.create({
  scroll: { marginHorizontal: -space.m },
  chips: { ...row, gap: space.s, paddingHorizontal: space.m, paddingVertical: space.s },
  chip: {
    borderColor: colors.menuBorderGray,
    borderRadius: HEIGHT,
    borderWidth: 1,
    justifyContent: 'center',
    maxWidth: 260,
    minHeight: HEIGHT,
    paddingHorizontal: space.m,
  },
  selected: { backgroundColor: `${colors.greenLight}25`, borderColor: colors.transparent },
});
