import type { ReactNode, Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { looks, type TextLook, type TextWeight } from './looks';
import { FONT_SIZE_MULTIPLIER, fonts } from './theme';

export interface TextProps extends NativeTextProps {
  look?: TextLook;
  size?: number | null;
  color?: string;
  weight?: TextWeight;
  ref?: Ref<NativeText>;
}

/** Text in the brand's fonts. `size`, `color` and `weight` win over its `look`, `style` over all. */
export function Text({ look = 'body', size, color, weight, style, children, ...rest }: TextProps) {
  const usual = looks[look];
  const fontSize = size ?? usual.size;
  const base = {
    fontSize,
    lineHeight: fontSize * 1.4,
    color: color ?? usual.color,
    fontFamily: setFont(weight ?? usual.weight),
  };

  return (
    <NativeText maxFontSizeMultiplier={FONT_SIZE_MULTIPLIER} {...rest} style={[base, style]}>
      {Array.isArray(children) ? children.map(unpadded) : unpadded(children)}
    </NativeText>
  );
}

/**
 * Old registers pad a text to the width of its column, which would tear a sentence apart and stretch
 * a tag. Two blanks may be a text's own.
 */
export const unpadded = (part: ReactNode) =>
  typeof part === 'string' && part.includes('   ')
    ? part.replace(/(\S) {3,}(?=[,.;:?!)"]|$)/g, '$1').replace(/(\S) {3,}/g, '$1 ')
    : part;

function setFont(weight: TextWeight): string {
  switch (weight) {
    case 'semibold':
      return fonts.corviaSansSemiBold;
    case 'bold':
      return fonts.corviaSansBold;
    case 'slabbold':
      return fonts.corviaSlabBold;
    default:
      return fonts.corviaSans;
  }
}
