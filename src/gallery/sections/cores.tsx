/*
 * Exports a gallery section that lays the top-level theme colours out as a wrapping grid of named
 * swatches.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import type { Section } from '../Section';

export const Cores: Section = {
  title: 'Cores',
  // Nested groups such as `colors.toast` give null here, so their colours don't appear in this
  // grid.
  Content: () => (
    <ScrollView contentContainerStyle={styles.list}>
      {Object.entries(colors).map(([name, value]) =>
        typeof value === 'string' ? (
          <View key={name} style={styles.color}>
            <View style={[styles.sample, { backgroundColor: value }]} />
            <Text size={11}>{name}</Text>
          </View>
        ) : null,
      )}
    </ScrollView>
  ),
};

/**
 * Padding counts within the width, so a sample is 98 - 2 * 4 = 90 wide.
 */
const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  color: { width: 98, padding: 4 },
  sample: { height: 40, borderRadius: 6, borderWidth: 1, borderColor: colors.lightGray },
});
