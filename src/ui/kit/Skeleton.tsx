import { type DimensionValue, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { colors, space } from '../theme';

interface SkeletonProps {
  /** The blocks from top to bottom, in the measures of what will stand there. */
  blocks: { height: number; width?: DimensionValue }[];
}

/** Holds the place of what is being loaded. */
export const Skeleton = ({ blocks }: SkeletonProps) => (
  <View accessibilityLabel="Carregando" accessible aria-busy>
    <Animated.View style={[styles.blocks, breathing]}>
      {blocks.map(({ height, width = '100%' }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: blocks never move
        <View key={position} style={[styles.block, { height, width }]} />
      ))}
    </Animated.View>
  </View>
);

const breathing = {
  animationDirection: 'alternate',
  animationDuration: '800ms',
  animationIterationCount: 'infinite',
  animationName: { from: { opacity: 1 }, to: { opacity: 0.4 } },
  animationTimingFunction: 'ease-in-out',
} as const;

const styles = StyleSheet.create({
  blocks: { gap: space.m },
  block: { backgroundColor: colors.lightGray9, borderRadius: 8 },
});
