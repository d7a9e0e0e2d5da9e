/*
 * Shows the distance, duration and calories of one workout in a framed box. It takes what
 * parseSportData returns, and the heading depends on whether there is a workout at all. Without
 * one the three icons stay, with N/D under each.
 */
import { StyleSheet, View } from 'react-native';
import { deviceIcons } from '@/ui/icons/deviceIcons';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { parseSportData } from '../parsers';
import { framed } from './CardSensor';

/**
 * Each part is a key of sportData. An empty value shows N/D just as a missing one does, because
 * the fallback is taken with ||.
 */
const PARTS = [
  { part: 'distance', Icon: deviceIcons.Distancia },
  { part: 'duration', Icon: deviceIcons.Tempo },
  { part: 'calories', Icon: deviceIcons.Calories },
] as const;

/** The last workout that a watch has counted. */
export const CardAtividade = ({ sportData }: { sportData: ReturnType<typeof parseSportData> }) => (
  <View style={styles.box}>
    <Text accessibilityRole="header" look="heading" weight="bold">
      {sportData ? 'Última Atividade' : 'Sem atividade recente'}
    </Text>
    <View style={styles.parts}>
      {PARTS.map(({ part, Icon }) => (
        <View key={part} style={styles.part}>
          <Icon fill={colors.black} height={40} width={40} />
          <Text look="detail">{sportData?.[part] || 'N/D'}</Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * The frame is spread first, so the padding given after it replaces its own.
 */
const styles = StyleSheet.create({
  box: { ...framed, gap: space.s, marginTop: space.m, minHeight: 80, padding: space.m },
  parts: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m, justifyContent: 'space-evenly' },
  part: { alignItems: 'center', gap: space.xs },
});
