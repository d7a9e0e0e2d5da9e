/*
 * Shows the typeface in four weights and then each exported text style, written in its own look.
 * The list of styles is read from the module's exports, so it follows them without being edited
 * here.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import * as styleGuide from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { Example, Examples } from '../Example';

const PANGRAM = 'Grã-Bretanha põe à mesa você, avó e pinguim: ação já! 0123456789';

/**
 * Keeps exports whose name ends in StyleGuide and skips the rest, so the suffix decides what
 * appears.
 */
const textStyles = Object.entries(styleGuide).filter(([name]) => name.endsWith('StyleGuide'));

export const Texts = () => (
  <Examples>
    {(['normal', 'semibold', 'bold', 'slabbold'] as const).map((weight) => (
      <Example key={weight} of={`Text · ${weight}`}>
        <Text size={18} weight={weight}>
          {PANGRAM}
        </Text>
      </Example>
    ))}
    <Example of="styleGuide" style={styles.list}>
      {textStyles.map(([name, style]) => (
        <View key={name} style={[styles.sample, isLight(style) && styles.dark]}>
          <Text style={style as TextStyle}>{name}</Text>
        </View>
      ))}
    </Example>
  </Examples>
);

/**
 * Text in these colours gets the dark background. The match is by exact value, and a style without
 * a colour keeps the light one.
 */
const LIGHT: unknown[] = [colors.white, colors.limeGreen];
const isLight = (style: unknown) => LIGHT.includes((style as TextStyle).color);

const styles = StyleSheet.create({
  list: { gap: 4 },
  sample: { backgroundColor: colors.lightGray4, borderRadius: 4, padding: 6 },
  dark: { backgroundColor: colors.darkPurple },
});
