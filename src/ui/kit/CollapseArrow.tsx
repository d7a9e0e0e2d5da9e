import { useEffect, useRef } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Icon } from '../icons/Icon';
import { colors } from '../theme';

export interface CollapseArrowProps {
  /** Points up. */
  inverted?: boolean;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CollapseArrow({ inverted = false, style, containerStyle }: CollapseArrowProps) {
  const angle = useSharedValue(inverted ? 180 : 0);
  const before = useRef(inverted);

  useEffect(() => {
    // Rows of a long list come with arrows that have nothing to turn.
    if (before.current === inverted) return;
    before.current = inverted;
    angle.set(withSpring(inverted ? 180 : 0, { damping: 30, stiffness: 150 }));
  }, [inverted, angle]);

  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return (
    <Animated.View style={[containerStyle, turn]}>
      <Icon name="arrow-down" size={10} color={colors.green} style={style} />
    </Animated.View>
  );
}
