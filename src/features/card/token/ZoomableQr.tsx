import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { isLowerScreen } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

const SIZE = isLowerScreen ? 150 : 170;
const MARGIN = 16;

const ZOOM = { duration: 150, easing: Easing.elastic(1) };

interface ZoomableQrProps {
  value: string;
  isEnlarged: boolean;
  onPress: () => void;
}

/** A QR code that a press makes as wide as the screen, for scanners that see badly. */
export function ZoomableQr({ value, isEnlarged, onPress }: ZoomableQrProps) {
  const { width } = useWindowDimensions();
  const scale = isEnlarged ? width / (SIZE + 2 * MARGIN) : 1;
  const style = useAnimatedStyle(() => ({ transform: [{ scale: withTiming(scale, ZOOM) }] }));

  return (
    <>
      <Animated.View style={[styles.above, style]}>
        <Pressable
          accessibilityLabel="QR Code do token"
          accessibilityHint="Toque para ampliar ou reduzir"
          accessibilityRole="button"
          aria-expanded={isEnlarged}
          onPress={onPress}
          style={styles.frame}
        >
          <QRCode size={SIZE} value={value} />
        </Pressable>
      </Animated.View>
      <Text size={10} style={styles.hint}>
        Toque no QRCode para ampliar
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  frame: { backgroundColor: colors.white, padding: MARGIN },
  hint: { opacity: 0.5 },
});
