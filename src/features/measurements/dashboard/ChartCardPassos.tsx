/*
 * Compares the steps of a day with the member's target, which it loads itself: it shows the total,
 * what is left to go, the target with a button to change it, and a bar. Total and target arrive
 * independently, so each has its own waiting state, and whatever needs both waits until both are
 * known.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useLoad } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { timeline } from '@/features/timeline';
import { svgIcons } from '@/ui/icons/svgIcons';
import { CircleButton } from '@/ui/kit/CircleButton';
import { Loading } from '@/ui/kit/Loading';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { getConfiguracoesClienteZelora } from '../goals/services';
import type { MedicaoRoutes } from '../routes';
import { ChartCard, Divider } from './ChartCard';

/** The steps of a day beside those that the member wants to go. Without a total it waits for it. */
export function ChartCardPassos({ total }: { total: number | undefined }) {
  const navigation = useNavigation<MedicaoRoutes>();
  const { data, isLoading } = useLoad(getConfiguracoesClienteZelora, [], {
    of: timeline,
    isShared: true,
  });
  // Stays undefined until the settings are there, while settings without a target count as 0. The
  // two cases look different: a dash for the first, 0 for the second.
  const meta = data && (data.metaPassos ?? 0);
  // A total of 0 is known as well, hence the comparison with undefined.
  const isKnown = total !== undefined && meta !== undefined;

  // With 7500 of 10000 steps 2500 are missing and the bar gets 0.75. With 12000 nothing is missing
  // and it stops at 1. A target of 0 gives the bar no part, which also avoids dividing by zero.
  return (
    <ChartCard
      icon={svgIcons.FeetsSvg}
      loading={total === undefined}
      title="PASSOS"
      value={total ?? 0}
    >
      <Divider />
      <View style={styles.line}>
        <Text look="footnote" style={flex}>
          <Text look="footnote" weight="bold">
            {isKnown ? Math.max(0, meta - total) : '-'}
          </Text>
          {' PASSOS FALTANTES'}
        </Text>
        <View>
          <Text look="footnote">META</Text>
          {!data && isLoading ? (
            <Loading />
          ) : (
            <Text size={20} weight="bold">
              {meta ?? '-'}
            </Text>
          )}
        </View>
        <CircleButton
          accessibilityLabel="Alterar meta de passos"
          backgroundColor={colors.lightGreen}
          icon="pencil"
          onPress={() => navigation.navigate('MetaPassosForm', { meta: meta ?? 0 })}
          size={28}
        />
      </View>
      <Barra part={isKnown && meta > 0 ? Math.min(1, total / meta) : undefined} />
    </ChartCard>
  );
}

/** Fills up to a part of it, from 0 to 1. While that isn't known it stays as it is. */
function Barra({ part }: { part: number | undefined }) {
  // Starts empty, so the first known part is seen filling up.
  const filled = useSharedValue(0);
  useEffect(() => {
    // Moves from the present width to the new one in half a second.
    if (part !== undefined) filled.set(withTiming(part, { duration: 500 }));
  }, [part, filled]);
  // Follows the shared value on the UI thread, so the animation needs no render of the component.
  const fill = useAnimatedStyle(() => ({ width: `${filled.get() * 100}%` }));

  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

const HEIGHT = 10;

/**
 * The track clips the fill to its own rounded corners.
 */
const styles = StyleSheet.create({
  line: { ...row, gap: space.m },
  track: {
    backgroundColor: colors.lightGray3,
    borderRadius: 7,
    height: HEIGHT,
    overflow: 'hidden',
  },
  fill: { backgroundColor: colors.zelora.orange, borderRadius: 7, height: HEIGHT },
});
