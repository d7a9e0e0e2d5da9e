import Svg, { Path, type SvgProps } from 'react-native-svg';

/** A head, wider at the temples than at the chin. */
const head =
  'M160 48C212 48 240 88 240 138C240 202 204 268 160 268C116 268 80 202 80 138C80 88 108 48 160 48Z';

/** The outline that a member brings their face into, over a veil that quiets what lies around. */
export function FrameFace(props: SvgProps) {
  return (
    <Svg width={320} height={320} viewBox="0 0 320 320" {...props}>
      <Path d={`M0 0H320V320H0Z${head}`} fillRule="evenodd" fill="#FFFFFF" fillOpacity={0.6} />
      <Path d={head} fill="none" stroke="#FFFFFF" strokeWidth={10} />
      <Path d={head} fill="none" stroke="currentColor" strokeWidth={5} />
    </Svg>
  );
}
