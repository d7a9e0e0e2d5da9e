/*
 * Draws options as a group of radio buttons and leaves their look to the caller through itemStyle
 * and children. It keeps no choice of its own: value decides which option is checked, and a press
 * only reports that option's value through onChange, so the caller has to pass the new value back.
 * The error goes both to the group and, as a hint, to the first option.
 */
import isEqual from 'fast-deep-equal';
import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, space } from '@/ui/theme';
import { Choice } from '../Choice';
import { ControlRef, complaintOf, useErrorProps } from '../useErrorProps';
import type { Option, OptionsProps } from './options';

interface RadioGroupProps<Value> extends OptionsProps<Value> {
  /**
   * Lays out the options, such as in a wrapping row; it is not applied to the single options.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Called for each option at every render, so the style follows the choice.
   */
  itemStyle: (isChosen: boolean) => StyleProp<ViewStyle>;
  /** How far above and below an option a press still counts. */
  slop?: number;
  /** Draws one option. */
  children: (option: Option<Value>, isChosen: boolean) => ReactNode;
}

export function RadioGroup<Value>({
  options = [],
  value,
  onChange,
  label,
  accessibilityLabel = label,
  error,
  style,
  itemStyle,
  slop = 5,
  children,
}: RadioGroupProps<Value>) {
  const errorProps = useErrorProps(error);
  // Given to the first option, so that the holder of the ref reaches something that can be pressed
  // and not the group's plain View. With no options it is attached to nothing.
  const controlRef = use(ControlRef);
  return (
    <View
      {...errorProps}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="radiogroup"
      style={style}
    >
      {options.map((option, index) => {
        // Compares content, not identity: a fresh { id: 1 } matches an option holding another {
        // id: 1 }, but '1' does not match 1. An option whose value is undefined counts as chosen
        // while the group has no value.
        const isChosen = isEqual(option.value, value);
        return (
          <Choice
            // Phones don't read the group itself.
            accessibilityHint={index === 0 ? complaintOf(accessibilityLabel, error) : undefined}
            accessibilityRole="radio"
            activeOpacity={0.5}
            aria-checked={isChosen}
            hitSlop={{ top: slop, bottom: slop }}
            key={option.key ?? option.label}
            onPress={() => onChange?.(option.value)}
            ref={index === 0 ? controlRef : undefined}
            style={itemStyle(isChosen)}
          >
            {children(option, isChosen)}
          </Choice>
        );
      })}
    </View>
  );
}

/**
 * Before the choice the border is gray; ring colors it only once chosen, when the dot appears too.
 */
export function RadioCircle({ isChosen, ring }: { isChosen: boolean; ring: string }) {
  return (
    <View style={[styles.circle, isChosen && { borderColor: ring }]}>
      {isChosen && <View style={styles.dot} />}
    </View>
  );
}

/**
 * Each radius is half the width, 8 of 16 and 4 of 8, which makes both shapes round. Change them
 * together.
 */
const styles = StyleSheet.create({
  circle: {
    width: 16,
    height: 16,
    marginRight: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.mediumGray,
    borderRadius: 8,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.green },
});
