import { StyleSheet, View } from 'react-native';
import { Loading } from '@/ui/kit/Loading';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

/** Over the whole screen, while something is made ready. */
export const LoadingOverlay = ({
  color = colors.green,
  percentage,
}: {
  color?: string;
  percentage?: number;
}) => (
  <View accessibilityViewIsModal style={styles.over}>
    <Loading color={color} size="large" />
    {percentage !== undefined && (
      <Text color={colors.white} look="lead">
        {percentage}%
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    gap: space.m,
    justifyContent: 'center',
    zIndex: 2,
  },
});
