import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { Text } from '@/ui/Text';
import { colors, row } from '@/ui/theme';
import { type IngestaoAgua, momentoDaIngestao } from './services';

/** The glasses of a day, each with its time. */
export const BeberAguaList = ({ list }: { list: IngestaoAgua[] }) => (
  <View>
    <Text accessibilityRole="header" look="label">
      Horário das ingestões
    </Text>
    {list.map((each, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two glasses may be alike, and none ever goes
      <View key={place} style={styles.glass}>
        <Text look="strong">{formatDate(momentoDaIngestao(each), 'HH:mm')}</Text>
        <Text>{each.quantidade ?? 0}ml</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  glass: {
    ...row,
    borderBottomColor: colors.lightGray2,
    borderBottomWidth: 1,
    justifyContent: 'space-between',
    minHeight: 49,
  },
});
