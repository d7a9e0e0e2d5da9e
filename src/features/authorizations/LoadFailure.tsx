import { StyleSheet, View } from 'react-native';
import { Link } from '@/ui/kit/Link';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

/** Stands for one block of a page that did not load; the rest of the page stays. */
export const LoadFailure = ({ of, onRetry }: { of: string; onRetry: () => unknown }) => (
  <View style={styles.box}>
    <Text accessibilityRole="alert" look="instruction" style={styles.text}>
      {`Não foi possível carregar ${of}, tente novamente em alguns instantes`}
    </Text>
    <Link config={{ color: colors.green }} label="Tentar novamente" onPress={() => onRetry()} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: space.m, paddingVertical: space.m },
  text: { textAlign: 'center' },
});
