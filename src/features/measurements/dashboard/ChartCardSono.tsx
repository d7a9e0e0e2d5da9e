import { StyleSheet, View } from 'react-native';
import {
  calculaPorcentagemIntervalo,
  formatDurationToHoursMinutes,
  type RegistroTimeline,
  withComma,
} from '@/features/timeline';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { DispositivoBanner } from '../DispositivoBanner';
import { sonoDe } from '../sono';
import { ChartCard, Divider } from './ChartCard';

const STAGES = [
  ['sonoProfundo', 'Sono Profundo'],
  ['sonoLeve', 'Sono leve'],
  ['rem', 'REM'],
  ['acordado', 'Acordado'],
] as const;

/** How long the member slept on a day, and how. Without records it waits for them. */
export function ChartCardSono({ data }: { data: RegistroTimeline[] | undefined }) {
  const nights = data ?? [];
  const staged = nights.filter(({ camposAtributo }) => camposAtributo?.intervalos?.length);
  const shares = staged.map(calculaPorcentagemIntervalo);
  const stages = STAGES.map(([stage, title]) => {
    const sum = shares.reduce((total, each) => total + each[stage], 0);
    return { title, share: sum && sum / shares.length };
  });

  return (
    <ChartCard
      icon={svgIcons.ClockSvg}
      loading={!data}
      title="TEMPO DE SONO"
      value={formatDurationToHoursMinutes(sonoDe(nights))}
    >
      {stages.some(({ share }) => share > 0) && (
        <>
          <Divider />
          <View style={styles.stages}>
            {stages.map(({ title, share }) => (
              <View key={title} style={styles.stage}>
                <Text look="note">{title}</Text>
                <Text look="strong">{share ? `${withComma(share, 1)}%` : '-'}</Text>
              </View>
            ))}
          </View>
        </>
      )}
      {nights.map((night) => (
        <DispositivoBanner key={night.id} record={night} />
      ))}
    </ChartCard>
  );
}

const styles = StyleSheet.create({
  stages: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s },
  stage: { width: '50%' },
});
