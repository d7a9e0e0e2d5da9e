import { type ReactNode, useState } from 'react';
import { type LayoutRectangle, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '../icons/Icon';
import { Text } from '../Text';
import { colors, fonts, row, space } from '../theme';
import { BackButton, HEADER_HEIGHT_MAX, headerRow } from './headerBand';
import { iconLabel } from './iconLabels';
import { Touchable } from './Touchable';
import { slopAround } from './touchSize';

export { HEADER_HEIGHT_MAX };

/** The header collapses over the first units of scroll. */
const COLLAPSE = 20;

export interface HeaderIconAction {
  icon: IconName;
  onPress: () => void;
  size?: number;
  accessibilityLabel?: string;
}

export interface HeaderTextAction {
  label: string;
  onPress: () => void;
  iconRight?: ReactNode;
}

export interface NewHeaderProps {
  title?: string;
  /** Scroll offset of the body. Without it the header stays expanded. */
  y?: SharedValue<number>;
  right?: HeaderIconAction[] | HeaderTextAction;
  onBackPress?: () => void;
  showBackButton?: boolean;
}

/** A big title on its own line, which moves up between back button and actions on scrolling. */
export function NewHeader({ title, y, right, onBackPress, showBackButton = true }: NewHeaderProps) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const [slot, setSlot] = useState<LayoutRectangle>();

  const { topOffset, rowHeight } = headerRow(top);
  const { x: titleX, width: titleWidth } = slot ?? { x: 0, width };
  // Beneath a high status bar two lines take more than their half of the header. They are lifted
  // by the rest, as far as the arrow leaves them room.
  const [titleHeight, setTitleHeight] = useState(0);
  const lift = Math.max(5, Math.min(titleHeight - rowHeight, rowHeight / 2 - 3));

  // 0 expanded, 1 collapsed.
  const collapse = useDerivedValue(() =>
    interpolate(y?.get() ?? 0, [0, COLLAPSE], [0, 1], Extrapolation.CLAMP),
  );
  const containerStyle = useAnimatedStyle(() => ({
    height: between(HEADER_HEIGHT_MAX, rowHeight + topOffset + 1, collapse.get()),
  }));
  const titleBoxStyle = useAnimatedStyle(() => ({
    marginLeft: between(0, titleX, collapse.get()),
    maxWidth: between(width, titleWidth, collapse.get()),
    paddingHorizontal: between(8, 0, collapse.get()),
    transform: [{ translateY: -between(lift, rowHeight - 2, collapse.get()) }],
  }));
  const titleStyle = useAnimatedStyle(() => {
    const size = between(24, 18, collapse.get());
    // Room for cedillas and tails, which a tighter line would cut.
    return { fontSize: size, lineHeight: size * 1.2 };
  });

  return (
    <Animated.View style={[styles.container, { paddingTop: topOffset }, containerStyle]}>
      <View style={[styles.row, { height: rowHeight }]}>
        {showBackButton ? <BackButton onPress={onBackPress} /> : <View style={styles.blank} />}
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            // It narrows when an action comes later. A page behind another one has no size.
            if (layout.x && layout.width) setSlot(layout);
          }}
          style={styles.titleSlot}
        />
        {right && <Actions right={right} />}
      </View>
      <Animated.View
        onLayout={({ nativeEvent: { layout } }) => {
          if (!collapse.get()) setTitleHeight(layout.height);
        }}
        pointerEvents="none"
        style={[styles.titleBox, { minHeight: rowHeight }, titleBoxStyle]}
      >
        <Animated.Text
          accessibilityRole="header"
          allowFontScaling={false}
          numberOfLines={2}
          style={[styles.title, titleStyle]}
        >
          {title}
        </Animated.Text>
      </Animated.View>
    </Animated.View>
  );
}

function between(expanded: number, collapsed: number, progress: number) {
  'worklet';
  return expanded + (collapsed - expanded) * progress;
}

function Actions({ right }: { right: HeaderIconAction[] | HeaderTextAction }) {
  if (!Array.isArray(right)) {
    return (
      <Touchable onPress={right.onPress} style={[styles.button, styles.textAction]}>
        <Text color={colors.green} look="label">
          {right.label}
        </Text>
        {right.iconRight}
      </Touchable>
    );
  }
  return (
    <View style={styles.actions}>
      {right.map(({ icon, onPress, size = 24, accessibilityLabel = iconLabel(icon) }) => (
        <Touchable
          accessibilityLabel={accessibilityLabel}
          hitSlop={Math.max(4, slopAround(size + 2 * space.s))}
          key={icon}
          onPress={onPress}
          style={styles.button}
        >
          <Icon color={colors.green} name={icon} size={size} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: colors.darkWhite, paddingHorizontal: space.s },
  row,
  button: { height: '100%', justifyContent: 'center', paddingHorizontal: space.s },
  textAction: row,
  blank: { height: 16, width: 16 },
  /** Only measured: the buttons beside it are touched through it. */
  titleSlot: { flex: 1, height: 1, pointerEvents: 'none' },
  actions: { ...row, height: '100%' },
  titleBox: { justifyContent: 'center' },
  title: { color: colors.darkestGray, fontFamily: fonts.corviaSansSemiBold },
});
