import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

const SLOP = { top: 14, bottom: 14, left: 12, right: 12 };

/** An underlined link. */
export const UnderlinedLink = ({ label, ...link }: { label: string } & TouchableProps) => (
  <Touchable accessibilityRole="link" hitSlop={SLOP} {...link}>
    <Text color={colors.green} look="detail" style={styles.text}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({ text: { textDecorationLine: 'underline' } });
