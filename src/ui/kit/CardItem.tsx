import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import { colors, row, space } from '../theme';
import { PressArea } from './PressArea';
import { Shadow } from './Shadow';
import { TOUCH_SIZE } from './touchSize';

export interface CardItemProps {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  right?: ReactNode;
  footer?: ReactNode;
  noChevron?: boolean;
  hideShadow?: boolean;
  /** The look of the care programmes. */
  useZeloraStyle?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  backgroundContainerStyle?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<TextStyle>;
}

/**
 * A row that opens something: it brings the arrow that says so. Also any row in the look of the care
 * programmes. `ListItem` is for all others.
 */
export function CardItem({
  children,
  onPress,
  disabled,
  right,
  footer,
  noChevron,
  hideShadow,
  useZeloraStyle: zelora,
  style,
  contentStyle,
  backgroundContainerStyle,
  arrowStyle,
}: CardItemProps) {
  const showChevron = Boolean(onPress) && !disabled && !noChevron;
  return (
    <Shadow
      distance={hideShadow ? 0 : undefined}
      style={[styles.frame, zelora && styles.zeloraFrame, style]}
    >
      <PressArea
        onPress={onPress}
        disabled={disabled}
        style={[styles.area, zelora && styles.zeloraArea, backgroundContainerStyle]}
      >
        <View
          style={[
            styles.content,
            zelora && styles.zeloraContent,
            onPress && styles.pressable,
            contentStyle,
          ]}
        >
          <View style={styles.children}>{children}</View>
          {right || showChevron ? (
            <View style={styles.right}>
              {right}
              {showChevron && (
                <Icon
                  name="thin-arrow-right"
                  size={14}
                  style={[styles.arrow, zelora && styles.zeloraArrow, arrowStyle]}
                />
              )}
            </View>
          ) : null}
        </View>
        {footer}
      </PressArea>
    </Shadow>
  );
}

const styles = StyleSheet.create({
  frame: {
    borderRadius: 6,
    padding: space.xs,
    marginBottom: space.m,
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  zeloraFrame: {
    borderWidth: 0.5,
    borderColor: colors.borderLightGray,
    padding: 0,
    marginTop: 0,
    marginBottom: 0,
  },
  area: { backgroundColor: colors.darkWhite },
  zeloraArea: { borderRadius: 6 },
  content: {
    ...row,
    borderRadius: 4,
    paddingVertical: space.s,
    paddingHorizontal: space.m / 1.5,
  },
  zeloraContent: { borderRadius: 6 },
  pressable: { minHeight: TOUCH_SIZE },
  children: { flex: 1 },
  right: { ...row, marginLeft: space.s },
  arrow: { marginLeft: space.s, color: colors.green },
  zeloraArrow: { color: colors.darkGray },
});
