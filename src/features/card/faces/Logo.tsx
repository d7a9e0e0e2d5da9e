import { Image, StyleSheet, View } from 'react-native';
import { formataNomeSingular } from '@/core/format';
import { images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { Text } from './Text';

interface LogoProps {
  nomeSingular?: string;
  cooperado?: boolean;
}

/** The plain logo with the cooperative's name under its right end. */
export function Logo({ nomeSingular = '', cooperado = false }: LogoProps) {
  const size = nomeSingular.length > 12 ? 12.5 : 16;
  return (
    <View style={styles.block}>
      <Image
        accessibilityLabel="Corvia"
        resizeMode="contain"
        source={cooperado ? images.logoLimpaVerde : images.logoLimpa}
        style={styles.logo}
      />
      <Text
        color={cooperado ? colors.card.beneficiario.primary : colors.white}
        size={size}
        style={[styles.name, { lineHeight: size * 1.15 }]}
        weight="semibold"
      >
        {formataNomeSingular(nomeSingular)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'center', width: 150 },
  logo: { height: 37, width: 150 },
  name: { alignSelf: 'flex-end', paddingRight: 4, textAlign: 'right' },
});
