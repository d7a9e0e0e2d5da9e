import { StyleSheet, View } from 'react-native';
import { formataTextoParaComparacao, formatDate } from '@/core/format';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Fact } from '@/ui/kit/Fact';
import { ListItem } from '@/ui/kit/ListItem';
import { TextTransform } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { type Pedido, situacaoCores } from './services';

const PENDENTE = 0;
const A_RETIRAR = 1;

const tagOf = ({ situacao, situacaoDesc }: Pedido) =>
  formataTextoParaComparacao(situacaoDesc) === 'pendente'
    ? 'Em análise'
    : situacaoDesc || (situacao ?? '');

export function ItemPedido({ pedido }: { pedido: Pedido }) {
  const { situacao, dataRetirada, unidadeAtendimento, respostaBeneficiario } = pedido;
  const isOpen = situacao === PENDENTE || situacao === A_RETIRAR;

  return (
    <ListItem>
      <View style={styles.lines}>
        <CapsuleTag label={tagOf(pedido)} type={situacaoCores[situacao ?? PENDENTE]} />
        <Fact
          label="Solicitado em"
          style={TextTransform}
          value={formatDate(pedido.dataInclusao, 'DD/MM/YYYY HH:mm')}
        />
        {isOpen && (
          <Fact
            label="Retirar a partir de"
            style={TextTransform}
            value={formatDate(dataRetirada, 'DD/MM/YYYY')}
          />
        )}
        <Fact label="Protocolo" style={TextTransform} value={pedido.protocolo} />
        <Fact label="Forma de entrega" style={TextTransform} value={pedido.formaEntrega} />
        {situacao === A_RETIRAR && (
          <Fact
            label="Unidade de atendimento"
            style={TextTransform}
            value={unidadeAtendimento?.nome}
          />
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

const styles = StyleSheet.create({
  lines: { flex: 1, gap: space.xs },
  answer: {
    marginTop: space.xs,
    paddingTop: space.s,
    borderTopWidth: 1,
    borderTopColor: colors.menuBorderGray,
  },
});
