/*
 * Shows the text looks and the spacing steps of the theme with their measures. Both lists are read
 * from the theme tables, and Name prints the left column for each, so values on screen follow the
 * theme.
 */
import { StyleSheet, View } from 'react-native';
import { looks, type TextLook } from '@/ui/looks';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { Example, Examples } from '../Example';

/**
 * Typed as a Record over TextLook, so a look added to that type won't compile until it has a
 * sample here.
 */
const SAMPLES: Record<TextLook, string> = {
  headline: 'Tudo certo!',
  title: 'Consulta agendada',
  heading: 'Dados do atendimento',
  lead: 'Esperamos você na quinta-feira.',
  body: 'Leve um documento com foto.',
  strong: 'Dra. Helena Prado',
  instruction: 'Digite o código que enviamos.',
  label: 'Em análise',
  detail: 'Rua das Acácias, 120',
  note: 'Guia médico',
  caption: 'Data da solicitação',
  footnote: 'Sujeito às carências do plano.',
};

/**
 * A spacing bar is as wide as its step, so the number beside it can be checked by eye.
 */
export const Looks = () => (
  <Examples>
    <Example of="Text · look" style={styles.list}>
      {(Object.keys(looks) as TextLook[]).map((look) => (
        <View key={look} style={row}>
          <Name name={look} points={looks[look].size} />
          <Text look={look} style={styles.sample}>
            {SAMPLES[look]}
          </Text>
        </View>
      ))}
    </Example>
    <Example of="Text · look + color" style={styles.green}>
      <Text color={colors.white} look="title">
        {SAMPLES.title}
      </Text>
      <Text color={colors.white} look="lead">
        {SAMPLES.lead}
      </Text>
    </Example>
    <Example of="space" style={styles.list}>
      {Object.entries(space).map(([step, width]) => (
        <View key={step} style={row}>
          <Name name={step} points={width} />
          <View style={[styles.step, { width }]} />
        </View>
      ))}
    </Example>
  </Examples>
);

const Name = ({ name, points }: { name: string; points: number }) => (
  <Text look="caption" style={styles.name}>
    {name} · {points}
  </Text>
);

/**
 * Names take 32% of the row and a sample fills the rest, which keeps the samples aligned at one
 * left edge.
 */
const styles = StyleSheet.create({
  list: { gap: space.s },
  name: { width: '32%' },
  sample: { flex: 1 },
  green: { backgroundColor: colors.green, borderRadius: 8, padding: space.m },
  step: { backgroundColor: colors.green, height: 16 },
});
