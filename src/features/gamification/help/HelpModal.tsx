import { StyleSheet, View } from 'react-native';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { LIGAS } from '../ligas';

interface HelpModalProps {
  isModalVisible: boolean;
  onClose: () => void;
}

const chips = [
  { ...LIGAS.ESMERALDA, size: 10 },
  { ...LIGAS.AMETISTA, size: 9 },
  { ...LIGAS.DIAMANTE, size: 12 },
];

/** Its long text scrolls over a game that stays in view. */
const LOW = { modalProps: { style: { maxHeight: '60%' } } } as const;

/** The rules of the game. */
export const HelpModal = ({ isModalVisible, onClose }: HelpModalProps) => (
  <Message
    dismissible={false}
    isVisible={isModalVisible}
    label="Fechar"
    modal={LOW}
    onClose={onClose}
    title="Como funciona"
  >
    <View style={styles.rules}>
      <Text>
        Para alcançar o topo da classificação, é necessário conquistar novos pontos de Vitalidade
        diariamente.
      </Text>
      <View>
        <Point text="1 ponto: Registro diário" />
        <Point text="2 pontos: Registro em dias consecutivos" />
      </View>
      <Heading text="Cuidado" />
      <Text>
        Se perder um dia de aferição, serão retirados 2 pontos dos conquistados, e mais 1 ponto a
        cada dia perdido consecutivamente até que cheguem à contagem de 0.
      </Text>
      <Heading text="Sobre as Ligas" />
      <Text>A competição é dividida entre três ligas:</Text>
      <View style={styles.ligas}>
        {chips.map(({ nome, color, Gem, size }) => (
          <View key={nome} style={styles.liga}>
            <Gem size={size} />
            <Text color={color} look="footnote" weight="bold">
              {nome}
            </Text>
          </View>
        ))}
      </View>
      <Text>
        Você pode subir, cair ou permanecer entre as ligas. A cada subida a competição fica mais
        acirrada, atente-se para se manter nas melhores posições, e quem sabe, até levar o título de
        Imparável.
      </Text>
      <Heading text="Prêmios" />
      <Text>
        Os prêmios selecionados na temporada do ranqueamento serão entregues somente para os três
        primeiros colocados da liga diamante. Por isso, é importante manter-se ativo e focado para
        acumular o máximo de pontos de Vitalidade!
      </Text>
    </View>
  </Message>
);

const Heading = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" look="heading" style={styles.heading}>
    {text}
  </Text>
);

const Point = ({ text }: { text: string }) => (
  <View style={styles.point}>
    <Text accessible={false}>•</Text>
    <Text style={flex}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  rules: { gap: space.s, paddingTop: space.s },
  heading: { marginTop: space.s },
  point: { flexDirection: 'row', gap: space.s, paddingLeft: space.m },
  ligas: { ...row, flexWrap: 'wrap', gap: space.s, justifyContent: 'center', marginVertical: 12 },
  liga: {
    ...row,
    backgroundColor: colors.lightGray,
    borderRadius: 8,
    gap: space.xs,
    padding: space.s,
  },
});
