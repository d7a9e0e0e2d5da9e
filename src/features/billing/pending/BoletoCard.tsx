import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { automaticPayments, canBePaid, dueLine, reais } from '../boleto';
import { BoletoActions, type BoletoActionsProps } from '../components/BoletoActions';
import { BoletoFrame } from '../components/BoletoFrame';
import { Situacao } from '../components/Situacao';
import type { Boleto } from '../services';

interface BoletoCardProps extends BoletoActionsProps {
  item: Boleto;
  onPressPagar: () => void;
}

export function BoletoCard({ item, onPressPagar, ...actions }: BoletoCardProps) {
  const valor = reais(item.valor);
  const facts = [dueLine(item), ...automaticPayments(item), item.doc && `Documento: ${item.doc}`];

  return (
    <BoletoFrame>
      <Text accessibilityRole="header" size={20} style={styles.amount} weight="slabbold">
        {valor}
      </Text>
      <View style={styles.line}>
        <View accessible style={flex}>
          {facts.filter(Boolean).map((fact) => (
            <Text color={colors.darkGray3} key={fact} look="note">
              {fact}
            </Text>
          ))}
          <Situacao situacao={item.situacao} situacaoDesc={item.situacaoDesc} />
        </View>
        {canBePaid(item) && (
          <Button
            accessibilityLabel={`Pagar ${valor}`}
            label="Pagar"
            onPress={onPressPagar}
            style={styles.pay}
            type="greenSmall"
          />
        )}
      </View>
      <BoletoActions {...actions} />
    </BoletoFrame>
  );
}

const styles = StyleSheet.create({
  amount: { marginBottom: space.xs, marginTop: space.m },
  line: { ...row, gap: space.s, marginBottom: space.s },
  pay: { paddingHorizontal: space.m },
});
