import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import type { FormaEntrega } from './services';
import { type Destination, inOneLine, isCollected } from './solicitacao';

interface EnderecoEntregaProps extends Destination {
  formaEntrega?: FormaEntrega;
  /** Offered beside the member's own address. */
  onEdit?: () => void;
}

const PENCIL = 18;

export function EnderecoEntrega({ formaEntrega, endereco, unidade, onEdit }: EnderecoEntregaProps) {
  const line = endereco ? inOneLine(endereco) : unidade?.endereco;

  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <Text look="label">Endereço para entrega</Text>
        {line ? <Text look="detail">{line}</Text> : null}
        {isCollected(formaEntrega) && unidade?.telefone ? (
          <Text look="detail">Telefone: {unidade.telefone}</Text>
        ) : null}
      </View>
      {endereco && onEdit && (
        <Touchable
          accessibilityLabel="Alterar endereço"
          hitSlop={slopAround(PENCIL)}
          onPress={onEdit}
        >
          <Icon color={colors.green} name="pencil-edit" size={PENCIL} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...row,
    gap: space.m,
    padding: space.m,
    borderRadius: 8,
    backgroundColor: colors.darkWhite,
  },
  texts: { flex: 1, gap: space.xs },
});
