/*
 * Shows a number of something with a button to raise it and one to lower it. The number belongs to
 * the parent: a press reports the new value, and the text changes once that comes back as value.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { btn, counterContainer, valueText, valueTextContainer } from '@/ui/kit/Counter';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

interface NewCounterProps {
  /** From 1 on. */
  value: number;
  /**
   * Gets the new total, not the step. Lowering stops at 1, where Math.max(1, 0) reports 1 again;
   * raising has no limit here.
   */
  onChange: (value: number) => void;
  label: string;
  /** Stands after the value: "1 dias". */
  inputValueSufix: string;
  /** What is counted, for screen readers: "a duração". */
  of: string;
}

export function NewCounter({ value, onChange, label, inputValueSufix, of }: NewCounterProps) {
  // Both shown and handed to the live region, so that what is read out matches what is seen.
  const text = `${value} ${inputValueSufix}`;
  return (
    <View>
      <Text color={colors.darkestGray} look="heading" style={styles.label} weight="bold">
        {label}
      </Text>
      <View style={[counterContainer, styles.counter]}>
        <View {...useLiveRegion(text)} style={[valueTextContainer, styles.value]}>
          <Text style={valueText}>{text}</Text>
        </View>
        <Step icon="plus-circle" label={`Aumentar ${of}`} onPress={() => onChange(value + 1)} />
        <Step
          icon="minus"
          label={`Diminuir ${of}`}
          onPress={() => onChange(Math.max(1, value - 1))}
        />
      </View>
    </View>
  );
}

interface StepProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

/**
 * 40 wide and high, with 2 more on each side, it can be pressed over 44.
 */
const Step = ({ icon, label, onPress }: StepProps) => (
  <Touchable accessibilityLabel={label} hitSlop={2} onPress={onPress} style={[btn, styles.step]}>
    <Icon color={colors.green} name={icon} size={20} />
  </Touchable>
);

/**
 * These come after the shared Counter styles in the arrays above, and so win where both set the
 * same property.
 */
const styles = StyleSheet.create({
  label: { marginBottom: space.s },
  counter: { backgroundColor: colors.transparent, gap: space.s },
  value: {
    borderColor: colors.mediumGray3,
    borderRadius: 8,
    marginHorizontal: 0,
    minWidth: 86,
    paddingHorizontal: space.s,
    width: 'auto',
  },
  step: { backgroundColor: colors.lightGreen, borderRadius: 12, height: 40, width: 40 },
});
