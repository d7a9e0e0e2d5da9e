import { StyleSheet, View } from 'react-native';
import { dateBrToDate, formatDate } from '@/core/format';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { dueLine, reais } from '../boleto';
import type { Boleto } from '../services';
import { BoletoFrame } from './BoletoFrame';
import { Situacao } from './Situacao';

/** Says at the top of a screen which bill it is about. */
export function ResumoBoleto({ boleto }: { boleto: Boleto }) {
  const month = formatDate(dateBrToDate(`01/${boleto.competencia}`), 'MMMM');
  const due = dueLine(boleto);

  return (
    <BoletoFrame>
      <View accessible style={styles.summary}>
        {month ? <Text look="detail">Fatura de {month}</Text> : null}
        {due ? <Text look="detail">{due}</Text> : null}
        <Situacao situacao={boleto.situacao} situacaoDesc={boleto.situacaoDesc} />
        <Text size={20} weight="slabbold">
          {reais(boleto.valor)}
        </Text>
      </View>
    </BoletoFrame>
  );
}

const styles = StyleSheet.create({
  summary: { gap: space.xxs, paddingVertical: space.m },
});
