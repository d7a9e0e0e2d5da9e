/*
 * Draws one service as a touchable cell: a picture in a square with its badge, and the name below.
 * The widths come from the `CellWidths` context, so the cells of a grid agree on them, while the
 * square has a size of its own.
 */
import { type ComponentType, use } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Badge, nameWithBadge } from '@/ui/kit/Badge';
import { Touchable } from '@/ui/kit/Touchable';
import { hitSlop } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { CellWidths } from './Cells';

export interface ItemProps {
  label: string;
  image?: ComponentType<SvgProps>;
  badge?: number | string;
  onPress: () => void;
}

/**
 * Worked out once, when the module loads, so it doesn't follow a rotation as the cell widths do. A
 * window 360 wide gives 90 * 0.55 = 49.5; from 480 up it stays at 66.
 */
const square = Math.min(Dimensions.get('window').width / 4, 120) * 0.55;

/** One service among `Cells`. Its square and its name begin where the title above them does. */
export function Item({ label, image, badge, onPress }: ItemProps) {
  const Image = image ?? svgIcons.IconSistemasExternos;
  // Outside `Cells` this is the context's default, a cell of 120.
  const widths = use(CellWidths);
  return (
    <Touchable
      accessibilityLabel={nameWithBadge(label, badge)}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[styles.cell, { width: widths.cell }]}
    >
      <View style={styles.square}>
        <Image fill={colors.green} height={square / 2} width={square / 2} />
        <Badge label={badge} />
      </View>
      <Text look="note" numberOfLines={3} style={[styles.label, { width: widths.label }]}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: { marginBottom: space.m },
  square: {
    alignItems: 'center',
    backgroundColor: colors.lightGray,
    borderColor: colors.menuBorderGray,
    borderRadius: 12,
    borderWidth: 1,
    height: square,
    justifyContent: 'center',
    width: square,
  },
  label: { lineHeight: 16, marginTop: space.s },
});
