/*
 * Shows controls that pick a value, such as sliders, wheels, periods and a counter, each fed from
 * state and reporting back to it. Several examples print the current value in their own title. The
 * last three examples are components with state of their own, so using them doesn't redraw the
 * sliders and wheels.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { AnimatedText } from '@/ui/kit/AnimatedText';
import { Button } from '@/ui/kit/Button';
import { Counter } from '@/ui/kit/Counter';
import { Periodo } from '@/ui/kit/Periodo';
import { RatingSlider } from '@/ui/kit/RatingSlider';
import { Slider } from '@/ui/kit/Slider';
import { WheelPicker } from '@/ui/kit/WheelPicker';
import { MONTHS, numbers } from '@/ui/kit/WheelSheet';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Example, Examples, inARow } from '../Example';

/**
 * Built once at module level; its upper bound matches the year first selected.
 */
const YEARS = numbers(1900, 2026);

export function Values() {
  // Undefined until the slider reports a change, so the title shows a dash at first while
  // initialValue hands over 160.
  const [height, setHeight] = useState<number>();
  const [weight, setWeight] = useState<number | undefined>(72.5);
  const [score, setScore] = useState<number>();
  const [month, setMonth] = useState(2);
  const [year, setYear] = useState(2026);
  return (
    <Examples>
      <Example of={`Slider · ${height ?? '–'} cm`} style={styles.wide}>
        <Slider
          min={15}
          max={300}
          initialValue={160}
          value={height}
          onChangeValue={setHeight}
          measure="cm"
        />
      </Example>
      <Example of={`Slider · decimal · ${weight} kg`} style={styles.wide}>
        <Slider decimal min={1} max={320} value={weight} onChangeValue={setWeight} measure="kg" />
      </Example>
      <Example of="Slider · disabled" style={styles.wide}>
        <Slider disabled min={20} max={600} value={98} onChangeValue={() => {}} measure="mg/dL" />
      </Example>
      <Example of={`RatingSlider · ${score ?? 'sem nota'}`}>
        <RatingSlider value={score} onChange={setScore} />
      </Example>
      <Example of="Picker" style={styles.wheels}>
        <WheelPicker accessibilityLabel="Mês" data={MONTHS} value={month} onChange={setMonth} />
        <WheelPicker accessibilityLabel="Ano" data={YEARS} value={year} onChange={setYear} />
      </Example>
      <Periods />
      <Quantity />
      <Presses />
    </Examples>
  );
}

/**
 * Compares a period that starts empty, and so shows its placeholder, with one that starts filled
 * and has the month turned off. Months in Date count from 0, so new Date(2024, 0, 1) is the first
 * of January in local time.
 */
function Periods() {
  const [period, setPeriod] = useState<Date>();
  // React keeps the date from the first render and ignores those built later.
  const [year, setYear] = useState<Date | undefined>(new Date(2024, 0, 1));
  return (
    <Example of="Periodo" style={styles.periods}>
      <Periodo
        value={period}
        onChange={setPeriod}
        placeholder="Filtrar período"
        minDate={new Date(2011, 0, 1)}
      />
      <Periodo month={false} value={year} onChange={setYear} minDate={new Date(2021, 0, 1)} />
    </Example>
  );
}

/**
 * Holds the quantity and its lower bound, as the counter only reports presses. At 1, subtracting
 * gives Math.max(1, 0) = 1, so it stays; there is no upper bound.
 */
function Quantity() {
  const [quantity, setQuantity] = useState(1);
  return (
    <Example of="Counter">
      <Counter
        onAdd={() => setQuantity(quantity + 1)}
        onSubtract={() => setQuantity(Math.max(1, quantity - 1))}
        value={quantity}
      />
    </Example>
  );
}

/**
 * Counts in a shared value instead of React state, so a press updates the animated text without
 * rendering this component. The value is text because it is passed on as such: '0' becomes
 * Number('0') + 1, stored as '1'.
 */
function Presses() {
  const presses = useSharedValue('0');
  return (
    <Example of="AnimatedText" style={inARow}>
      <Button
        label="Somar"
        onPress={() => presses.set(String(Number(presses.get()) + 1))}
        type="lightGreenSmall"
      />
      <Text>Muda sem desenhar a tela de novo:</Text>
      <AnimatedText style={styles.count} text={presses} />
    </Example>
  );
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: -space.m },
  wheels: { flexDirection: 'row' },
  periods: { flexDirection: 'row', justifyContent: 'space-between' },
  count: { width: 40, color: colors.green },
});
