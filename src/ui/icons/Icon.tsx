import { Text, type TextProps } from 'react-native';
import glyphs from './glyphs.json';

export type IconName = keyof typeof glyphs;

export interface IconProps extends TextProps {
  /** Empty: no glyph, as where a mark is optional. */
  name: IconName | '';
  size?: number;
  color?: string;
  /** The filled form of a glyph that has one, such as "star". */
  solid?: boolean;
}

const codes: Partial<Record<string, number>> = glyphs;

/** One pictogram of the icon font. Its `style` wins over `size` and `color`. */
export function Icon({ name, size = 14, color, solid, style, ...rest }: IconProps) {
  const code = (solid && codes[`${name}-solid`]) || codes[name];
  if (!code) return null;

  return (
    <Text
      allowFontScaling={false}
      // Beside a text or in a labelled button a glyph says nothing of its own.
      aria-hidden={!rest.accessibilityLabel}
      selectable={false}
      {...rest}
      style={[{ fontFamily: 'kestravon-icon', fontSize: size, color }, style]}
    >
      {String.fromCodePoint(code)}
    </Text>
  );
}
