import {
  Text as NativeText,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconProps } from '../icons/Icon';
import { ButtonsTextStyleGuide, hitSlop as smallTarget, TextUppercase } from '../styleGuide';
import { Text, unpadded } from '../Text';
import { colors, row, space } from '../theme';
import { ButtonStyle, type ButtonType, DefaultStyles } from './ButtonStyle';
import { FixedBottom } from './FixedBottom';
import { useHold } from './hold';
import { iconLabel } from './iconLabels';
import { Loading } from './Loading';
import { Touchable, type TouchableProps } from './Touchable';

export interface ButtonProps {
  type: ButtonType;
  label?: string;
  onPress?: () => void;
  /** Ignores presses. The look stays: a button to look disabled takes the type "gray" as well. */
  disabled?: boolean;
  /**
   * Ignores presses and shows a spinner, after `loadingText` if given. The size stays. The dialog
   * around can't be closed meanwhile.
   */
  loading?: boolean;
  loadingText?: string;
  loadingColor?: string;
  /** Shows a spinner at its end and still takes presses: they need not wait for what is loaded. */
  loadingAside?: boolean;
  stretch?: boolean;
  borderRadius?: boolean;
  /** Stands at the bottom of its screen, clear of the phone's edge. */
  safeArea?: boolean;
  uppercase?: boolean;
  bold?: boolean;
  labelSize?: number;
  labelStyle?: StyleProp<TextStyle>;
  icons?: { leftIcon?: IconProps; rightIcon?: IconProps };
  hitSlop?: TouchableProps['hitSlop'];
  style?: StyleProp<ViewStyle>;
  /** What screen readers say, where the label doesn't tell enough. */
  accessibilityLabel?: string;
}

/** White on the strong types, and never white on white. */
const labelColor = (type: ButtonType) => {
  const text: TextStyle = ButtonStyle[type].text;
  return text.color?.toString() ?? colors.darkGray;
};

export function Button({
  type,
  label,
  onPress,
  disabled = false,
  loading = false,
  loadingText,
  loadingColor,
  loadingAside = false,
  stretch = false,
  borderRadius = true,
  safeArea = false,
  uppercase = true,
  bold = true,
  labelSize,
  labelStyle,
  icons: { leftIcon, rightIcon } = {},
  hitSlop = smallTarget,
  style,
  accessibilityLabel,
}: ButtonProps) {
  const { bottom } = useSafeAreaInsets();
  useHold(loading);
  const isBlocked = disabled || loading;
  const shownText = (loading && loadingText) || label;
  const busyColor = loadingColor ?? labelColor(type);
  const icon = (props: IconProps) => (
    <Icon {...props} style={[Boolean(label) && styles.besideLabel, props.style]} />
  );

  const button = (
    <Touchable
      accessibilityLabel={
        accessibilityLabel ?? (shownText || iconLabel(leftIcon?.name ?? rightIcon?.name))
      }
      activeOpacity={0.5}
      aria-busy={loading}
      aria-disabled={isBlocked}
      disabled={isBlocked}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[
        DefaultStyles.button,
        ButtonStyle[type].button,
        style,
        stretch && styles.stretch,
        !borderRadius && styles.square,
        safeArea && bottom > 0 && { paddingBottom: 12 + bottom },
      ]}
    >
      {/* Android would leave it out at rest, and ends the app if a View goes as its screen closes. */}
      <View collapsable={false} style={[DefaultStyles.content, loading && styles.invisible]}>
        {leftIcon && icon(leftIcon)}
        {label ? (
          <NativeText
            maxFontSizeMultiplier={1.1}
            style={[
              DefaultStyles.text,
              ButtonStyle[type].text,
              labelStyle,
              uppercase && TextUppercase,
              !bold && ButtonsTextStyleGuide,
              rightIcon && styles.beforeIcon,
              leftIcon && styles.afterIcon,
              labelSize ? { fontSize: labelSize } : undefined,
            ]}
          >
            {unpadded(label)}
          </NativeText>
        ) : null}
        {rightIcon && icon(rightIcon)}
      </View>
      {loadingAside && <Loading color={busyColor} style={styles.aside} />}
      {loading && (
        <View style={styles.LoadingStyle}>
          {loadingText ? <Text color={busyColor}>{loadingText}</Text> : null}
          <Loading color={busyColor} />
        </View>
      )}
    </Touchable>
  );
  return safeArea ? <FixedBottom>{button}</FixedBottom> : button;
}

const styles = StyleSheet.create({
  stretch: { width: '100%' },
  square: { borderRadius: 0 },
  invisible: { opacity: 0 },
  /** The label alone gives the height. */
  besideLabel: { marginVertical: -space.s },
  beforeIcon: { paddingRight: 10 },
  afterIcon: { paddingLeft: 10 },
  aside: { position: 'absolute', top: 0, bottom: 0, right: space.m },
  LoadingStyle: { ...StyleSheet.absoluteFill, ...row, gap: space.s, justifyContent: 'center' },
});
