import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

/** Stands where a list has no rows. */
export const CentredText = ({ text }: { text: string }) => (
  <Text look="instruction" style={styles.text}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ text: { padding: space.xl, textAlign: 'center' } });
