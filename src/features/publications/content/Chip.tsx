import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { Classificacao } from './publication';

/** The label of a row's publication. Without both of its colours it might not be readable. */
export function Chip({ of }: { of: Classificacao }) {
  const { descricaoClassificacao, corFundoClassificacao, corTextoClassificacao } = of;
  if (!descricaoClassificacao || !corFundoClassificacao || !corTextoClassificacao) return null;

  return (
    <Text
      color={corTextoClassificacao}
      look="footnote"
      style={[styles.chip, { backgroundColor: corFundoClassificacao }]}
      weight="bold"
    >
      {descricaoClassificacao}
    </Text>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    marginTop: 5,
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderRadius: 4,
    overflow: 'hidden',
  },
});
