import { Image, StyleSheet, View } from 'react-native';
import { formataNomeSingular } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { images } from '@/ui/images';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

interface LogoNomeSingularProps {
  nomeSingular?: Maybe<string>;
  textColor?: string;
}

/** The brand's logo and, beside it, the cooperative that the card belongs to. */
export function LogoNomeSingular({
  nomeSingular,
  textColor = colors.white,
}: LogoNomeSingularProps) {
  const size = nomeSingular && nomeSingular.length > 12 ? 7.5 : 10;
  return (
    <View style={styles.row}>
      <Image
        accessibilityLabel="Corvia"
        resizeMode="contain"
        source={images.CorviaLogoPNG}
        style={styles.logo}
      />
      <Text
        color={textColor}
        maxFontSizeMultiplier={1}
        size={size}
        style={{ lineHeight: size * 1.15 }}
        weight="semibold"
      >
        {formataNomeSingular(nomeSingular)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row,
  logo: { height: 25, marginRight: space.s, width: 75 },
});
