import { StyleSheet, View } from 'react-native';
import { instantOf } from '@/core/format';
import { sort } from '@/core/util/lists';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import { LibraryImage } from '../LibraryImage';
import { ProgressCard } from '../progress/ProgressCard';
import type { Emblema, ProgressoGamificacao } from '../records';

const wonAt = ({ dataObtencao }: Emblema) => instantOf(dataObtencao).getTime() || 0;

/** The emblems that the member has won, the latest first. */
export function Historico({ progress }: { progress?: ProgressoGamificacao }) {
  const won = (progress?.emblemas ?? []).filter(({ obtido }) => obtido);
  const latestFirst = sort(won, (a, b) => wonAt(b) - wonAt(a));
  return (
    <View style={styles.page}>
      <ProgressCard progress={progress} />
      <Text accessibilityRole="header" look="title" size={20}>
        Últimas conquistas
      </Text>
      {latestFirst.map(({ id, nome, pathImagem }) => (
        <View key={id} style={styles.emblem}>
          <LibraryImage path={pathImagem} style={styles.picture} />
          <Text style={flex}>{`Conquistou o emblema "${nome ?? ''}"`}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20 },
  emblem: { ...careCard, ...row, gap: space.m, padding: space.m },
  picture: { backgroundColor: colors.lightGray, borderRadius: 24, height: 48, width: 48 },
});
