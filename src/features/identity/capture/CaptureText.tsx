import { useWindowDimensions } from 'react-native';
import { Text, type TextProps } from '@/ui/Text';
import { FONT_SIZE_MULTIPLIER } from '@/ui/theme';

/** Where the camera leaves less than this to the texts, they grow but a little. */
const ROOM = 400;

/** What is read at arm's length, above and below the camera's picture. */
export function CaptureText(props: TextProps) {
  const { width, height } = useWindowDimensions();
  const largest = height - width < ROOM ? 1.2 : FONT_SIZE_MULTIPLIER;
  return (
    <Text maxFontSizeMultiplier={largest} size={20} style={{ textAlign: 'center' }} {...props} />
  );
}
