import type { Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { colors, FONT_SIZE_MULTIPLIER, fonts } from './theme';

export type TextWeight = 'normal' | 'semibold' | 'bold' | 'slabbold';

export interface TextProps extends NativeTextProps {
  size?: number | null;
  color?: string;
  weight?: TextWeight;
  ref?: Ref<NativeText>;
}

/** Text in the brand's fonts. Its `style` wins over `size`, `color` and `weight`. */
export function Text({ size, color = colors.darkGray, weight, style, ...rest }: TextProps) {
  const fontSize = size ?? 15;
  const base = { fontSize, lineHeight: fontSize * 1.4, color, fontFamily: setFont(weight) };

  return (
    <NativeText maxFontSizeMultiplier={FONT_SIZE_MULTIPLIER} {...rest} style={[base, style]} />
  );
}

function setFont(weight?: TextWeight): string {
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
