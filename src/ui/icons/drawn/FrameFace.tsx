import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path, type SvgProps } from 'react-native-svg';

export interface FrameFaceProps extends Omit<SvgProps, 'style'> {
  /** Its `color` is the outline's. */
  style?: StyleProp<ViewStyle & { color?: ColorValue }>;
}

/** A head, wider at the temples than at the chin. */
const head =
  'M160 46C212 46 238 84 238 136C238 180 228 216 205 242C193 256 177 264 160 264C143 264 127 256 115 242C92 216 82 180 82 136C82 84 108 46 160 46Z';

/** The outline that a member brings their face into, over a veil that quiets what lies around. */
export function FrameFace({ style, ...rest }: FrameFaceProps) {
  const { color, ...layout } = StyleSheet.flatten(style) ?? {};

  return (
    <Svg aria-hidden width={320} height={320} viewBox="0 0 320 320" style={layout} {...rest}>
      <Path d={`M0 0H320V320H0Z${head}`} fillRule="evenodd" fill="#FFFFFF" fillOpacity={0.6} />
      <Path d={head} fill="none" stroke="#FFFFFF" strokeWidth={10} />
      <Path d={head} fill="none" stroke={color} strokeWidth={5} />
    </Svg>
  );
}
