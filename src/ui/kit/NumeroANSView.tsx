import { StyleSheet, View } from 'react-native';
import { formataCodigoANS } from '@/core/format';
import { Text } from '../Text';
import { colors } from '../theme';

export interface NumeroANSViewProps {
  codigoANS?: string | number;
  size?: 'normal' | 'small';
}

/** The plan operator's number at the regulator, in the form the regulator prescribes. */
export function NumeroANSView({ codigoANS, size = 'normal' }: NumeroANSViewProps) {
  return (
    <View style={[styles.block, size === 'small' && styles.small]}>
      <Text
        maxFontSizeMultiplier={1}
        size={14}
        weight="bold"
        color={colors.white}
        style={styles.text}
      >
        {`ANS - nº ${formataCodigoANS(codigoANS)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'flex-start', backgroundColor: colors.black, padding: 3 },
  small: { transform: [{ scale: 0.6 }], transformOrigin: 'left' },
  text: {
    lineHeight: 18,
    borderWidth: 1,
    borderColor: colors.white,
    paddingVertical: 4,
    paddingHorizontal: 8,
  },
});
