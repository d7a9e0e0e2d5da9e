import { StyleSheet, View } from 'react-native';
import { formatReais } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { type Cartao, nameOf } from '@/core/member';
import { Avatar } from '@/ui/kit/Avatar';
import { CardNumber } from '@/ui/kit/CardNumber';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { LancamentoItem } from '../components/LancamentoItem';
import type { GrupoBeneficiario, LancamentoCoparticipacao } from './services';

type Row =
  | { kind: 'member'; numero: Maybe<string>; nome: string }
  | { kind: 'entry'; lancamento: LancamentoCoparticipacao };

/** The groups as one run of rows, with everybody under the name that they go by. */
export const asRows = (groups: GrupoBeneficiario[], cartoes: Maybe<Cartao[]>) =>
  groups.flatMap(({ numero, nome, prestador }): Row[] => {
    const cartao = cartoes?.find((each) => each.numero === numero);
    return [
      { kind: 'member', numero, nome: nameOf(cartao) || nameOf({ nome }) },
      ...prestador.map(
        (entry): Row => ({
          kind: 'entry',
          lancamento: { ...entry, nome: nameOf({ ...entry, nomeSocial: cartao?.nomeSocial }) },
        }),
      ),
    ];
  });

interface CoparticipacaoRowProps {
  item: Row;
  valueLabel: string;
  onPress: (lancamento: LancamentoCoparticipacao) => void;
}

export function CoparticipacaoRow({ item, valueLabel, onPress }: CoparticipacaoRowProps) {
  if (item.kind === 'member') {
    return (
      <View style={styles.member}>
        <Avatar color="solid" />
        <View style={flex}>
          <Text accessibilityRole="header" look="heading" weight="bold">
            {item.nome}
          </Text>
          <CardNumber number={item.numero} />
        </View>
      </View>
    );
  }

  const { descricao, valorCoparticipacao, atendimento } = item.lancamento;
  return (
    <LancamentoItem
      descricao={descricao}
      lines={[
        `${valueLabel}${formatReais(valorCoparticipacao)}`,
        `Data da utilização: ${atendimento ?? ''}`,
      ]}
      onPress={() => onPress(item.lancamento)}
    />
  );
}

const styles = StyleSheet.create({
  member: { ...row, gap: space.m, marginVertical: space.m },
});
