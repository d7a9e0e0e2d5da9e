/*
 * Sets out the day and hour of an appointment in large type, with the weekday under the date and a
 * note on the office's time zone for video. The block is one accessible element, so a screen
 * reader takes it as a whole.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeString, formatDate } from '@/core/format';
import { ValueTextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { OfficeTime } from './OfficeTime';

interface HorarioDestaqueProps {
  data: Date;
  /** Who is seen by video may be in another time zone than the office. */
  byVideo: boolean;
}

export function HorarioDestaque({ data, byVideo }: HorarioDestaqueProps) {
  const day = formatDate(data, 'DD/MM/YYYY');
  // Without a day the whole block is dropped, so a weekday or hour never stands alone.
  if (!day) return null;

  return (
    <View accessible style={styles.block}>
      <Text look="strong">Consulta</Text>
      <View style={styles.line}>
        <Value caption={capitalizeString(formatDate(data, 'dddd'))} value={day} />
        <Text style={ValueTextStyleGuide}>às</Text>
        <Value caption="Horas" value={formatDate(data, 'HH:mm')} />
      </View>
      {byVideo && <OfficeTime />}
    </View>
  );
}

/**
 * A figure over its caption, as in '09:30' over 'Horas'.
 */
const Value = ({ value, caption }: { value: string; caption: string }) => (
  <View>
    <Text style={ValueTextStyleGuide}>{value}</Text>
    <Text look="caption">{caption}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: space.xs, marginVertical: space.m },
  line: { columnGap: space.s, flexDirection: 'row', flexWrap: 'wrap' },
});
