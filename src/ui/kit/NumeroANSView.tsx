import { StyleSheet, View } from 'react-native';
import { formataCodigoANS } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Text } from '../Text';
import { colors } from '../theme';

export interface NumeroANSViewProps {
  codigoANS?: Maybe<string | number>;
  size?: 'normal' | 'small';
}

/** The plan operator's number at the regulator, in the form the regulator prescribes. */
export function NumeroANSView({ codigoANS, size = 'normal' }: NumeroANSViewProps) {
  const scale = size === 'small' ? 0.6 : 1;
  return (
    <View style={[styles.block, { padding: 3 * scale }]}>
      <Text
        maxFontSizeMultiplier={1}
        size={14 * scale}
        weight="bold"
        color={colors.white}
        style={[
          styles.text,
          { lineHeight: 18 * scale, paddingHorizontal: 8 * scale, paddingVertical: 4 * scale },
        ]}
      >
        {`ANS - nº ${formataCodigoANS(codigoANS)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'flex-start', backgroundColor: colors.black },
  text: { borderColor: colors.white, borderWidth: 1 },
});
