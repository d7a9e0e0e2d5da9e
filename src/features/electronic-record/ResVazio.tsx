import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

/** Why a tab of the record has nothing to show. */
export const ResVazio = ({ text }: { text: string }) => (
  <Text look="instruction" style={styles.text}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ text: { paddingVertical: space.l, textAlign: 'center' } });
