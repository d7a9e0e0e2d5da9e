import { ScrollView, StyleSheet, View } from 'react-native';
import * as styleGuide from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, padding } from '@/ui/theme';
import type { Section } from '../Section';

const PANGRAM = 'Grã-Bretanha põe à mesa você, avó e pinguim: ação já!';

const textStyles = Object.entries(styleGuide).filter(([name]) => /Text|Title|Label/.test(name));

export const Textos: Section = {
  title: 'Textos',
  Content: () => (
    <ScrollView contentContainerStyle={styles.page}>
      {(['normal', 'semibold', 'bold', 'slabbold'] as const).map((weight) => (
        <View key={weight}>
          <Text color={colors.gray} size={11}>
            {weight}
          </Text>
          <Text size={18} weight={weight}>
            {PANGRAM} 0123456789
          </Text>
        </View>
      ))}
      {textStyles.map(([name, style]) => (
        <View key={name} style={styles.sample}>
          <Text style={style as object}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  page: { gap: padding.padding / 2, padding: padding.padding },
  sample: { backgroundColor: colors.lightGray10, borderRadius: 4, padding: 4 },
});
