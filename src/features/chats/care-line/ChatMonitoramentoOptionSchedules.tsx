import { StyleSheet, View } from 'react-native';
import { formatDate, textToLowerFormatter } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Text } from '@/ui/Text';
import { row, space } from '@/ui/theme';
import type { HorarioAtendimento, Horarios } from './records';

const withoutSeconds = (time: string) => time.slice(0, -3);

/** The first day of 2023 was a Sunday. */
const weekday = (day: number) =>
  textToLowerFormatter(formatDate(new Date(2023, 0, 1 + day), 'dddd'));

const periodOf = (horario: Maybe<HorarioAtendimento>) =>
  horario?.horarioInicio && horario.horarioFim
    ? `${withoutSeconds(horario.horarioInicio)} - ${withoutSeconds(horario.horarioFim)}`
    : 'Sem atendimento';

/** The hours of a week, whose days come in their order from Sunday on. */
export const ChatMonitoramentoOptionSchedules = ({ schedule }: { schedule: Horarios }) =>
  Object.values(schedule).map((horario, day) => (
    <View key={weekday(day)} style={styles.day}>
      <Text look="detail" numberOfLines={1}>
        {weekday(day)}
      </Text>
      <Text look="label">{periodOf(horario)}</Text>
    </View>
  ));

const styles = StyleSheet.create({
  day: { ...row, gap: space.s, justifyContent: 'space-between', paddingVertical: space.xs },
});
