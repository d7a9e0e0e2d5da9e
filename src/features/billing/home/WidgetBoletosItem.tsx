import { StyleSheet, View } from 'react-native';
import { capitalizeString, dateBrToDate, formatDate, formatReais } from '@/core/format';
import { colors } from '@/ui/colorsV2';
import { Button } from '@/ui/kit/Button';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { canBePaid } from '../boleto';
import type { Boleto } from '../services';

interface WidgetBoletosItemProps {
  dados: Boleto;
  onPress: () => void;
}

/** An overdue bill, with the way to pay it where the app has one. */
export function WidgetBoletosItem({ dados, onPress }: WidgetBoletosItemProps) {
  const valor = formatReais(dados.valor);
  const day = dayAndMonth(dados.vencimento);

  return (
    <View style={styles.bill}>
      <CapsuleTag label="Fatura vencida" smallBorder type="pink" />
      <View style={styles.line}>
        <View style={styles.facts}>
          <Text look="title">{valor}</Text>
          {day ? <Text look="note">Venceu em {day}</Text> : null}
        </View>
        {canBePaid(dados) && (
          <Button
            accessibilityLabel={`Pagar ${valor}`}
            label="Pagar"
            onPress={onPress}
            type="lightGreenSmall"
          />
        )}
      </View>
    </View>
  );
}

/** "05/03/2026" as "05/Mar". */
function dayAndMonth(vencimento: Boleto['vencimento']) {
  const date = dateBrToDate(vencimento);
  return formatDate(date, 'DD/') + capitalizeString(formatDate(date, 'MMM'));
}

const styles = StyleSheet.create({
  bill: { borderBottomWidth: 1, borderColor: colors.gray, paddingVertical: space.s },
  line: { ...row, gap: space.s },
  facts: { ...flex, ...row, columnGap: space.m, flexWrap: 'wrap' },
});
