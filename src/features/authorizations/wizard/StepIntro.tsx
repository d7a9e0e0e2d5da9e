import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

/** What a step asks for, under its title. */
export const StepIntro = ({ text }: { text: string }) => (
  <Text look="instruction" style={styles.intro}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ intro: { marginBottom: space.m } });
