import Svg, { Path, type SvgProps } from 'react-native-svg';

const window =
  'M36 26H364A12 12 0 0 1 376 38V262A12 12 0 0 1 364 274H36A12 12 0 0 1 24 262V38A12 12 0 0 1 36 26Z';
const corners =
  'M24 74V38A12 12 0 0 1 36 26H72M328 26H364A12 12 0 0 1 376 38V74M376 226V262A12 12 0 0 1 364 274H328M72 274H36A12 12 0 0 1 24 262V226';

/** Where to hold a document under the camera: the picture is 4 by 3. */
export function FrameDocumento(props: SvgProps) {
  return (
    <Svg aria-hidden width={400} height={300} viewBox="0 0 400 300" {...props}>
      <Path d={`M0 0H400V300H0Z${window}`} fillRule="evenodd" fill="#000000" fillOpacity={0.45} />
      <Path d={corners} fill="none" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" />
    </Svg>
  );
}
