import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/ui/colorsV2';
import { Text, type TextProps } from '@/ui/Text';
import { flex, space } from '@/ui/theme';
import type { TourPage } from './pages';

/** On a narrower phone the longest lines would wrap, and leave a word alone before their break. */
const FITS_BREAKS = 390;

export function Slide({ page }: { page: TourPage }) {
  const { title, accent, subtitle, large, image, width = '55%' } = page;
  const isNarrow = useWindowDimensions().width < FITS_BREAKS;
  const flowing = (text: string) => (isNarrow && !large ? text.replace(/ ?\n/g, ' ') : text);

  return (
    <View style={flex}>
      <View style={styles.texts}>
        <Marked
          accessibilityRole="header"
          mark={{ color: accent }}
          style={large ? styles.large : styles.big}
          text={flowing(title)}
          weight="bold"
        />
        {subtitle && (
          <Marked mark={{ weight: 'bold' }} style={styles.subtitle} text={flowing(subtitle)} />
        )}
      </View>
      <View style={[styles.picture, { width }]}>
        <Image aria-hidden resizeMode="contain" source={image} style={styles.image} />
      </View>
    </View>
  );
}

interface MarkedProps extends TextProps {
  text: string;
  /** How the part between the asterisks differs. */
  mark: TextProps;
}

function Marked({ text, mark, accessibilityRole, ...own }: MarkedProps) {
  const [before, marked, after] = text.split('*');
  const look = { color: colors.white, maxFontSizeMultiplier: 1, ...own };
  return (
    <Text accessibilityRole={accessibilityRole} {...look}>
      {before}
      {marked && (
        <Text {...look} {...mark}>
          {marked}
        </Text>
      )}
      {after}
    </Text>
  );
}

const styles = StyleSheet.create({
  texts: {
    gap: space.s,
    justifyContent: 'center',
    minHeight: '22%',
    paddingHorizontal: space.m,
    paddingVertical: space.m,
  },
  large: { fontSize: 36, lineHeight: 38, textAlign: 'center' },
  // Android draws nothing below a line, and would cut cedillas and tails.
  big: { fontSize: 32, lineHeight: 36, textAlign: 'center' },
  subtitle: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
  picture: { alignSelf: 'center', flex: 1, marginBottom: space.m },
  image: { height: '100%', position: 'absolute', width: '100%' },
});
