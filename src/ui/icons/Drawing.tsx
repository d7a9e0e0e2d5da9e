import type { SvgProps } from 'react-native-svg';
import { Path, Svg } from './shapes';

export interface Picture {
  /** Its natural size in points; every picture is a square. */
  size: number;
  /** From back to front. A shape without a colour takes the icon's `fill`. */
  shapes: { d: string; fill?: string }[];
}

export function Drawing({ picture, ...rest }: SvgProps & { picture: Picture }) {
  return (
    <Svg aria-hidden width={picture.size} height={picture.size} viewBox="0 0 256 256" {...rest}>
      {picture.shapes.map((shape) => (
        <Path key={shape.d} {...shape} />
      ))}
    </Svg>
  );
}
