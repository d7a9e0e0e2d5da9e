import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { useUnreadCount } from '../useUnreadCount';

/** How many notifications are unread, counted anew when it is first shown. */
export function UnreadCount() {
  const count = useUnreadCount();
  return count > 0 ? (
    <View accessibilityLabel={`Não lidas: ${count}`} accessible style={styles.block}>
      <Text look="strong">Não lidas </Text>
      <View style={styles.counter}>
        <Text color={colors.white} look="footnote" maxFontSizeMultiplier={1.3} weight="semibold">
          {count}
        </Text>
      </View>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  block: { ...row, gap: space.xs, padding: space.m },
  counter: {
    alignItems: 'center',
    backgroundColor: colors.purple,
    borderRadius: 12,
    height: 24,
    justifyContent: 'center',
    minWidth: 24,
    paddingHorizontal: 6,
  },
});
