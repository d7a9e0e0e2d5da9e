import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { svgIcons } from '@/ui/icons/svgIcons';
import { colors } from '@/ui/theme';

interface FaceMockupProps {
  size: number;
  /** The face is where it should be. */
  valid: boolean;
  mockSize: 'small' | 'large';
}

/** The outline that the member brings their face into. It grows when the face comes closer. */
export const FaceMockup = ({ size, valid, mockSize }: FaceMockupProps) => (
  <Animated.View
    style={[styles.outline, { transform: [{ scale: mockSize === 'large' ? 1.33 : 1 }] }]}
  >
    <svgIcons.FrameFace
      height={size}
      style={{ color: valid ? colors.green : colors.black }}
      width={size}
    />
  </Animated.View>
);

const styles = StyleSheet.create({
  outline: {
    ...StyleSheet.absoluteFill,
    transitionDuration: 150,
    transitionProperty: 'transform',
  },
});
