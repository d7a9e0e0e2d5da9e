/*
 * Draws a box to tick with its label, and leaves the state to its parent: it shows `value` and
 * reports the opposite through `onChange`. `Choice` takes the press or the space bar, while
 * `after` stands outside it, so that links there can be pressed without ticking the box. Error
 * props and the ref come from `useErrorProps` and the `ControlRef` context.
 */
import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { slopAround } from '@/ui/kit/touchSize';
import { SmallTextStyleGuide, TextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { Choice } from './Choice';
import { ControlRef, useErrorProps } from './useErrorProps';

export interface CheckboxProps {
  value?: boolean;
  /** Hears the opposite of `value` on each press. */
  onChange?(value: boolean): void;
  /**
   * A text is styled here and is also read out as the name; an element is drawn as it is, without
   * `labelStyle` or the red of an error.
   */
  label?: ReactNode;
  /** Stands beside the pressable part, for links. */
  after?: ReactNode;
  /**
   * Turns a text label red. A message is not written out here, and an empty one counts as no
   * error.
   */
  error?: string | boolean;
  disabled?: boolean;
  /** Frames the pressable part. */
  itemType?: 'borderButton';
  /** The look of the care programmes. */
  useZeloraStyle?: boolean;
  /**
   * Replaces the lime or green fill instead of being added to it.
   */
  checkedStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  touchableStyle?: StyleProp<ViewStyle>;
  /**
   * The red of an error is applied after it and wins over a colour given here.
   */
  labelStyle?: StyleProp<TextStyle>;
  /** Where `label` is an element without a text of its own. */
  accessibilityLabel?: string;
}

const BOX = 17;
/**
 * Widens the touch area above and below alone, so it does not reach sideways over `after`.
 */
const SLOP = slopAround(BOX);

export function Checkbox({
  value = false,
  onChange,
  label,
  after,
  error,
  disabled = false,
  itemType,
  useZeloraStyle = false,
  checkedStyle,
  style,
  touchableStyle,
  labelStyle,
  accessibilityLabel,
}: CheckboxProps) {
  const errorProps = useErrorProps(error);
  // The default covers only undefined; a null from a form becomes false here.
  const isChecked = Boolean(value);
  const isFramed = itemType === 'borderButton';
  const checked = checkedStyle ?? (useZeloraStyle ? styles.green : styles.lime);

  return (
    <View style={[styles.row, style]}>
      <Choice
        {...errorProps}
        accessibilityLabel={accessibilityLabel ?? (typeof label === 'string' ? label : undefined)}
        accessibilityRole="checkbox"
        aria-checked={isChecked}
        disabled={disabled}
        hitSlop={{ top: SLOP, bottom: SLOP }}
        onPress={() => onChange?.(!isChecked)}
        ref={use(ControlRef)}
        style={[
          styles.pressable,
          isFramed && styles.frame,
          isFramed && isChecked && styles.checkedFrame,
          touchableStyle,
        ]}
      >
        <View style={[styles.box, isChecked && checked]}>
          {isChecked && <Icon color={colors.white} name="check" size={9} />}
        </View>
        {typeof label === 'string' ? (
          <Text
            style={[
              styles.label,
              isFramed && styles.framedLabel,
              labelStyle,
              Boolean(error) && styles.error,
            ]}
          >
            {label}
          </Text>
        ) : (
          label
        )}
      </Choice>
      {typeof after === 'string' ? <Text>{after}</Text> : after}
    </View>
  );
}

/**
 * Colours the border as well, or the grey one of `box` would stay around the fill.
 */
const ticked = (color: string) => ({ backgroundColor: color, borderColor: color });

/**
 * `flexShrink` lets a long label wrap within the row, and `framedLabel` comes after `label` in the
 * list, so its smaller text prevails.
 */
const styles = StyleSheet.create({
  row,
  pressable: { ...row, flex: 1 },
  frame: {
    minHeight: 40,
    borderWidth: 1,
    borderColor: colors.mediumGray,
    borderRadius: 8,
    paddingHorizontal: 7,
  },
  checkedFrame: { borderColor: colors.darkGreen },
  box: {
    width: BOX,
    height: BOX,
    marginRight: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.gray,
    borderRadius: 2,
  },
  lime: ticked(colors.limeGreen),
  green: ticked(colors.green),
  label: { ...TextStyleGuide, flexShrink: 1 },
  framedLabel: { ...SmallTextStyleGuide, marginRight: 10 },
  error: { color: colors.red },
});
