import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { hitSlop } from '../styleGuide';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { Badge, type BadgeProps, nameWithBadge } from './Badge';
import { Touchable } from './Touchable';

export interface MenuTileProps {
  label: string;
  image?: ComponentType<SvgProps>;
  badge?: BadgeProps['label'];
  onPress: () => void;
  /** Fitted to the tile's column: it doesn't grow with the phone's texts. */
  labelSize?: number;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** Stands for the image. */
  children?: ReactNode;
}

/** One tile of the home: an icon with its count over its name. */
export const MenuTile = ({
  label,
  image: Image,
  badge,
  onPress,
  labelSize,
  style,
  iconStyle,
  labelStyle,
  children,
}: MenuTileProps) => (
  <Touchable
    accessibilityLabel={nameWithBadge(label, badge)}
    activeOpacity={0.6}
    hitSlop={hitSlop}
    onPress={onPress}
    style={[styles.tile, style]}
  >
    <View style={[styles.icon, iconStyle]}>
      {Image && <Image fill={colors.white} height={24} width={24} />}
      {children}
      <Badge label={badge} />
    </View>
    <Text
      allowFontScaling={!labelSize}
      look="note"
      size={labelSize}
      style={[styles.label, labelStyle]}
    >
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  icon: {
    alignItems: 'center',
    backgroundColor: colors.green,
    borderRadius: 12,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
  label: { lineHeight: 16, marginTop: space.s, textAlign: 'center' },
});
