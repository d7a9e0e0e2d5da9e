import Svg, { ClipPath, Defs, G, Path, Rect, type SvgProps } from 'react-native-svg';

const outer =
  'M6.1 0.3C9 1.9 10.2 4.5 9.8 7.4C10.6 6.8 11.1 5.8 11.1 4.6C12.8 6.4 13.5 8.6 13.5 10.9C13.5 14.7 10.7 17.6 7 17.6C3.3 17.6 0.5 14.7 0.5 11.2C0.5 8.5 1.9 6.7 3.5 4.9C4.9 3.4 6 2.2 6.1 0.3Z';
const inner =
  'M7.2 9.2C7.3 10.9 9.7 11.6 9.7 13.7C9.7 15.2 8.5 16.2 7 16.2C5.5 16.2 4.3 15.2 4.3 13.7C4.3 11.8 6.6 11.1 7.2 9.2Z';

/** The flame that stands for points. */
export function CustomIcon({ size = 24 }: { size?: number }) {
  return <Flame color="#F47920" width={size} height={(size * 18) / 14} />;
}

/** The flame of a season that is over. */
export function CustomIconDisabled(props: SvgProps) {
  return <Flame color="#B0B5B8" width={24} height={(24 * 18) / 14} {...props} />;
}

function Flame({ color, ...rest }: SvgProps) {
  return (
    <Svg aria-hidden viewBox="0 0 14 18" {...rest}>
      <Defs>
        <ClipPath id="flame">
          <Rect x={0.5} width={13} height={17.3333} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#flame)">
        <Path d={outer + inner} fill={color} fillRule="evenodd" />
      </G>
    </Svg>
  );
}
