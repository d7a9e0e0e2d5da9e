import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords } from '@/core/format';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { SolicitacaoAlterada } from '../releases/services';
import { legible, situacaoCores } from '../situations/cores';
import { SolicitacaoSituacao } from '../situations/SolicitacaoSituacao';

export const ListGuias = ({ itens }: { itens: SolicitacaoAlterada[] }) => (
  <View>
    {itens.map((item, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a request may have no number, and none moves
      <View key={place} style={[styles.row, place > 0 && styles.further]}>
        <SolicitacaoSituacao
          label={item.situacaoDescricao || item.situacao}
          {...legible(situacaoCores(item.situacao))}
        />
        <Text look="strong" numberOfLines={1}>
          Solicitante: {capitalizeFirstLetterOfWords(item.solicitante)}
        </Text>
        {item.protocolo ? <Text look="footnote">PROTOCOLO: {item.protocolo}</Text> : null}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { paddingVertical: space.s },
  further: { borderColor: colors.grayLight2, borderStyle: 'dashed', borderTopWidth: 1 },
});
