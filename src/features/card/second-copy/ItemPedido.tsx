import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { ListItem } from '@/ui/kit/ListItem';
import { TextTransform } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { type Pedido, situacaoCores } from './services';

const PENDENTE = 0;
const A_RETIRAR = 1;

const tagOf = ({ situacao, situacaoDesc }: Pedido) =>
  situacaoDesc?.toLowerCase() === 'pendente' ? 'Em análise' : situacaoDesc || (situacao ?? '');

export function ItemPedido({ pedido }: { pedido: Pedido }) {
  const { situacao, dataRetirada, unidadeAtendimento, respostaBeneficiario } = pedido;
  const isOpen = situacao === PENDENTE || situacao === A_RETIRAR;

  return (
    <ListItem>
      <View style={styles.lines}>
        <CapsuleTag label={tagOf(pedido)} type={situacaoCores[situacao ?? PENDENTE]} />
        <Line label="Solicitado em">{formatDate(pedido.dataInclusao, 'DD/MM/YYYY HH:mm')}</Line>
        {isOpen && dataRetirada ? (
          <Line label="Retirar a partir de">{formatDate(dataRetirada, 'DD/MM/YYYY')}</Line>
        ) : null}
        <Line label="Protocolo">{pedido.protocolo}</Line>
        <Line label="Forma de entrega">{pedido.formaEntrega}</Line>
        {situacao === A_RETIRAR && unidadeAtendimento && (
          <Line label="Unidade de atendimento">{unidadeAtendimento.nome}</Line>
        )}
        {respostaBeneficiario ? (
          <View style={styles.answer}>
            <Text look="detail">{respostaBeneficiario}</Text>
          </View>
        ) : null}
      </View>
    </ListItem>
  );
}

const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <Text color={colors.grayLight} look="detail" style={TextTransform}>
    {label}: <Text look="label">{children}</Text>
  </Text>
);

const styles = StyleSheet.create({
  lines: { flex: 1, gap: space.xs },
  answer: {
    marginTop: space.xs,
    paddingTop: space.s,
    borderTopWidth: 1,
    borderTopColor: colors.menuBorderGray,
  },
});
