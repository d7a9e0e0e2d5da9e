/*
 * Draws a labelled group of options, each a circle with its text, either plain or framed. Choosing
 * is left to `RadioGroup`, which gets the remaining props and tells each option whether it is
 * chosen. This component only picks a set of styles and layers the caller's over it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { slopAround } from '@/ui/kit/touchSize';
import { SmallTextStyleGuide, TextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { Label } from '../Label';
import type { OptionsProps } from './options';
import { RadioCircle, RadioGroup } from './RadioGroup';

export interface RadioButtonProps<Value> extends OptionsProps<Value> {
  /** Below the options. */
  after?: ReactNode;
  /** The label is bold. */
  highlight?: boolean;
  /**
   * Without it the options stand below each other.
   */
  position?: 'horizontal' | 'vertical';
  /** "borderButton" frames each option. */
  itemType?: 'default' | 'borderButton';
  /**
   * Comes last for the list, so it wins over the gap and direction set here.
   */
  contentStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the chosen frame: a `borderColor` given here hides the green that marks the
   * choice.
   */
  itemStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** One of a few options. */
export function RadioButton<Value>({
  after,
  highlight,
  position,
  itemType = 'default',
  contentStyle,
  itemStyle,
  textStyle,
  ...group
}: RadioButtonProps<Value>) {
  // Also decides the ring's colour and whether the chosen option gets a green frame; a plain one
  // is told by its circle alone.
  const isFramed = itemType === 'borderButton';
  const look = isFramed ? framed : plain;

  // A plain string in `after` is wrapped, since React Native draws strings only inside a `Text`.
  return (
    <View>
      <Label highlight={highlight} label={group.label} />
      <RadioGroup
        {...group}
        itemStyle={(isChosen) => [look.item, isFramed && isChosen && styles.chosen, itemStyle]}
        slop={SLOP}
        style={[look.list, position === 'horizontal' && styles.horizontal, contentStyle]}
      >
        {({ label }, isChosen) => (
          <>
            <RadioCircle isChosen={isChosen} ring={isFramed ? colors.darkGreen : colors.green} />
            <Text style={[look.text, textStyle]}>{label}</Text>
          </>
        )}
      </RadioGroup>
      {typeof after === 'string' ? <Text>{after}</Text> : after}
    </View>
  );
}

/**
 * The least height of a plain option, from which its touch slop is worked out.
 */
const ROW = 25;
const SLOP = slopAround(ROW);

/**
 * The gap is twice the slop, so the touch areas of neighbours meet without overlapping. Change
 * both together.
 */
const plain = StyleSheet.create({
  list: { gap: 2 * SLOP },
  item: { ...row, minHeight: ROW },
  text: { ...TextStyleGuide, flexShrink: 1 },
});

const framed = StyleSheet.create({
  list: { gap: 20 },
  item: {
    ...row,
    minHeight: 40,
    borderWidth: 1,
    borderColor: colors.mediumGray,
    borderRadius: 8,
    paddingHorizontal: 10,
    paddingVertical: space.s,
  },
  text: { ...SmallTextStyleGuide, flexShrink: 1 },
});

/**
 * `columnGap` replaces the list's gap between options side by side; wrapped lines keep the list's
 * own gap between them.
 */
const styles = StyleSheet.create({
  horizontal: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  chosen: { borderColor: colors.green },
});
