import Svg, { Path, type SvgProps } from 'react-native-svg';
import drawings from './drawings.json';

export type DrawingName = keyof typeof drawings;

/** Shapes without a colour of their own take the icon's `fill`. */
interface Shape {
  d: string;
  fill?: string;
}

/** One drawing of the table, at its natural size unless it is given another. */
export function Drawing({ name, ...rest }: SvgProps & { name: DrawingName }) {
  const { size, shapes }: { size: number; shapes: Shape[] } = drawings[name];

  return (
    <Svg width={size} height={size} viewBox="0 0 256 256" {...rest}>
      {shapes.map((shape) => (
        <Path key={shape.d} {...shape} />
      ))}
    </Svg>
  );
}
