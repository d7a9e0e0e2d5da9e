/*
 * Lays out sliders, a rating and two wheels on one scrolling page and exports it as a section.
 * Apart from the disabled slider, each control reads its value from state here and reports changes
 * to the matching setter, and a line of text prints the results.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RatingSlider } from '@/ui/kit/RatingSlider';
import { Slider } from '@/ui/kit/Slider';
import { WheelPicker } from '@/ui/kit/WheelPicker';
import { Text } from '@/ui/Text';
import type { Section } from '../Section';

/**
 * The value is the zero-based position, so janeiro is 0 and março is 2.
 */
const months = ['janeiro', 'fevereiro', 'março', 'abril', 'maio', 'junho', 'julho'].map(
  (label, value) => ({ label, value }),
);
/**
 * Runs from 0 + 1900 to 126 + 1900 = 2026, which is also the year first selected.
 */
const years = Array.from({ length: 127 }, (_, index) => index + 1900).map((value) => ({
  label: String(value),
  value,
}));

function Sliders() {
  // Undefined until the first change; the 160 comes in through initialValue and isn't stored here.
  const [height, setHeight] = useState<number>();
  const [weight, setWeight] = useState<number | undefined>(72.5);
  const [score, setScore] = useState<number>();
  // Zero-based like the wheel's values, so the text adds 1 and first prints 3/2026.
  const [month, setMonth] = useState(2);
  const [year, setYear] = useState(2026);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Slider
        min={15}
        max={300}
        initialValue={160}
        value={height}
        onChangeValue={setHeight}
        measure="cm"
      />
      <Slider decimal min={1} max={320} value={weight} onChangeValue={setWeight} measure="kg" />
      <Slider disabled min={20} max={600} value={98} onChangeValue={() => {}} measure="mg/dL" />
      <View style={styles.rating}>
        <RatingSlider value={score} onChange={setScore} />
      </View>
      <Text>{`${height} cm, ${weight} kg, nota ${score ?? '–'}, ${month + 1}/${year}`}</Text>
      <View style={styles.wheels}>
        <WheelPicker accessibilityLabel="Mês" data={months} value={month} onChange={setMonth} />
        <WheelPicker accessibilityLabel="Ano" data={years} value={year} onChange={setYear} />
      </View>
    </ScrollView>
  );
}

export const Reguas: Section = { title: 'Réguas e rodas', Content: Sliders };

const styles = StyleSheet.create({
  page: { paddingVertical: 16, gap: 16 },
  rating: { paddingHorizontal: 16 },
  wheels: { flexDirection: 'row' },
});
