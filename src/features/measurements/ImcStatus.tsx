import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { imcTexts, type RegistroTimeline } from '@/features/timeline';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

interface ImcStatusProps {
  /** A weight, with what the back end has reckoned from it. */
  registro: Maybe<RegistroTimeline>;
  disabled?: boolean;
  dotColor?: string;
}

/** The body-mass index of a weight, if it has one: without a height there is none. */
export function ImcStatus({
  registro,
  disabled = false,
  dotColor = colors.zelora.orange,
}: ImcStatusProps) {
  const { imc_valor, imc_situacao } = registro?.camposAtributo ?? {};
  if (!imc_valor) return null;
  const situation = imcTexts[imc_situacao ?? ''];
  const imc = `IMC ${imc_valor}`;
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: dotColor }]} />
      <Text color={disabled ? colors.blackOpacity40 : colors.black} look="footnote">
        {situation ? `${situation} - ${imc}` : imc}
      </Text>
    </View>
  );
}

const SIZE = 6;

const styles = StyleSheet.create({
  row: { ...row, gap: space.xs },
  dot: {
    borderRadius: SIZE / 2,
    height: SIZE,
    width: SIZE,
  },
});
