import { View } from 'react-native';
import { formatDate } from '@/core/format';
import { InfoItem } from '@/ui/kit/InfoItem';
import { Text } from '@/ui/Text';
import type { IngestaoAgua } from './services';

/** The glasses of a day, each with its time. */
export const BeberAguaList = ({ list }: { list: IngestaoAgua[] }) => (
  <View>
    <Text accessibilityRole="header" look="label">
      Horário das ingestões
    </Text>
    {list.map(({ data, quantidade }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two glasses may be alike, and none ever goes
      <InfoItem key={place} label={formatDate(data, 'HH:mm')} value={`${quantidade ?? 0}ml`} />
    ))}
  </View>
);
