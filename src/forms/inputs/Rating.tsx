/*
 * Shows a row of stars that works as a group of radio buttons, one for each possible score. A
 * press goes to choose, which keeps the number through useOwnValue and reports it to onChange; the
 * kept number then decides which stars are filled. The look is cumulative but the choice is
 * single: with 3 chosen of 5, stars 1 to 3 are filled and only star 3 is checked.
 */
import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { slopAround, TOUCH_SIZE } from '@/ui/kit/touchSize';
import { TitleCardListStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Choice } from '../Choice';
import { ControlRef, complaintOf, useErrorProps } from '../useErrorProps';
import { useOwnValue } from './useOwnValue';

export interface RatingProps {
  /**
   * A fraction fills only the whole stars up to it and checks none: 3.5 fills three.
   */
  value?: number;
  /** Stars filled at first. */
  startingValue?: number;
  /** Hears the number of stars. */
  onChange?(stars: number): void;
  /**
   * Also the highest number that onChange can report.
   */
  ratingCount?: number;
  /**
   * Only picks the default size, 20 instead of 26; a given size wins over it.
   */
  small?: boolean;
  /** Of a star, where a design has its own. */
  size?: number;
  /** The stars stay as they are. */
  disabled?: boolean;
  /** Of the chosen stars. */
  color?: string;
  /**
   * A string or true turns the stars that are not filled red; the filled ones keep their color.
   */
  error?: string | boolean;
  label?: string;
  /** Below the stars. */
  after?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function Rating({
  value,
  startingValue = 0,
  onChange,
  ratingCount = 5,
  small = false,
  size = small ? 20 : 26,
  disabled,
  color = colors.limeGreen,
  error,
  label,
  after,
  style,
}: RatingProps) {
  // The start of 0 matches no star, so none is checked at first. If value later becomes undefined,
  // the choice does too, and Number makes it NaN, which fills no star.
  const [chosen, choose] = useOwnValue(value, startingValue, onChange);
  const errorProps = useErrorProps(error);
  const controlRef = use(ControlRef);
  // Scores begin at 1, not 0: a ratingCount of 5 gives 1, 2, 3, 4, 5. No star therefore sets the
  // rating back to 0.
  const stars = Array.from({ length: ratingCount }, (_, index) => index + 1);
  const empty = error ? colors.red : colors.grayLight5;

  return (
    <View style={[styles.block, style]}>
      {label ? <Text style={TitleCardListStyleGuide}>{label}</Text> : null}
      <View
        {...errorProps}
        accessibilityLabel={label ?? 'Avaliação'}
        accessibilityRole="radiogroup"
        style={[styles.stars, { margin: -slopAround(size) }]}
      >
        {stars.map((star) => (
          <Choice
            accessibilityHint={star === 1 ? complaintOf(label, error) : undefined}
            accessibilityLabel={star === 1 ? '1 estrela' : `${star} estrelas`}
            accessibilityRole="radio"
            aria-checked={star === chosen}
            disabled={disabled}
            key={star}
            onPress={() => choose(star)}
            ref={star === 1 ? controlRef : undefined}
            style={styles.star}
          >
            <Icon color={star <= Number(chosen) ? color : empty} name="star" size={size} solid />
          </Choice>
        ))}
      </View>
      {typeof after === 'string' ? <Text>{after}</Text> : after}
    </View>
  );
}

/**
 * A star's box measures TOUCH_SIZE whatever the size of its icon. The negative margin on the row
 * takes back slopAround(size) at its edges, so a change of one affects the other.
 */
const styles = StyleSheet.create({
  block: { gap: space.s, marginVertical: 10 },
  stars: { flexDirection: 'row' },
  /** Ten of them move closer together: a scale is read in one line. */
  star: {
    alignItems: 'center',
    flexShrink: 1,
    height: TOUCH_SIZE,
    justifyContent: 'center',
    width: TOUCH_SIZE,
  },
});
