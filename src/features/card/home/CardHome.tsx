import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { flex } from '@/ui/theme';
import { CardWithButtons, type HomeCardProps } from './CardWithButtons';
import { ASIDE } from './measures';

interface CardHomeProps extends HomeCardProps {
  /** Where the carousel has it: 0 in the middle, -1 and 1 one place aside. */
  animationValue: SharedValue<number>;
}

/** One card of the home's carousel, which fades as it leaves the middle. */
export function CardHome({ animationValue, ...card }: CardHomeProps) {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(Math.abs(animationValue.get()), [0, 1], [1, ASIDE]),
  }));
  return (
    <Animated.View style={[flex, fade]}>
      <CardWithButtons {...card} />
    </Animated.View>
  );
}
