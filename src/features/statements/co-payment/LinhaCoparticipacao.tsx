import { StyleSheet, View } from 'react-native';
import { capitalizeString, formatarReais } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { Avatar } from '@/ui/kit/Avatar';
import { CardNumber } from '@/ui/kit/CardNumber';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { LancamentoItem } from '../components/LancamentoItem';
import type { GrupoBeneficiario, LancamentoCoparticipacao } from './services';

type Linha =
  | { kind: 'member'; numero: Maybe<string>; nome: Maybe<string> }
  | { kind: 'entry'; lancamento: LancamentoCoparticipacao };

/** The groups as one run of rows, with everybody under the name that they go by. */
export const linhasOf = (groups: GrupoBeneficiario[], cartoes: Maybe<Cartao[]>) =>
  groups.flatMap(({ numero, nome, prestador }): Linha[] => {
    const cartao = cartoes?.find((each) => each.numero === numero);
    return [
      { kind: 'member', numero, nome: cartao?.nomeSocial || cartao?.nome || nome },
      ...prestador.map(
        (entry): Linha => ({
          kind: 'entry',
          lancamento: { ...entry, nome: cartao?.nomeSocial || entry.nome },
        }),
      ),
    ];
  });

interface LinhaCoparticipacaoProps {
  linha: Linha;
  valueLabel: string;
  onPress: (lancamento: LancamentoCoparticipacao) => void;
}

export function LinhaCoparticipacao({ linha, valueLabel, onPress }: LinhaCoparticipacaoProps) {
  if (linha.kind === 'member') {
    return (
      <View style={styles.member}>
        <Avatar color="solid" />
        <View style={flex}>
          <Text accessibilityRole="header" look="heading" weight="bold">
            {capitalizeString(linha.nome)}
          </Text>
          <CardNumber number={linha.numero} />
        </View>
      </View>
    );
  }

  const { descricao, valorCoparticipacao, atendimento } = linha.lancamento;
  return (
    <LancamentoItem
      descricao={descricao}
      lines={[
        `${valueLabel}${formatarReais(valorCoparticipacao)}`,
        `Data da utilização: ${atendimento ?? ''}`,
      ]}
      onPress={() => onPress(linha.lancamento)}
    />
  );
}

const styles = StyleSheet.create({
  member: { ...row, gap: space.m, marginVertical: space.m },
});
