import { View } from 'react-native';
import { calculaPorcentagemIntervalo, type RegistroTimeline, withComma } from '@/features/timeline';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

const ESTAGIOS = [
  ['sonoProfundo', 'sono profundo'],
  ['sonoLeve', 'sono leve'],
  ['rem', 'REM'],
  ['acordado', 'acordado'],
] as const;

/** How much of a night each stage took. */
export function MedicaoRecordsSono({ record }: { record: RegistroTimeline }) {
  const shares = calculaPorcentagemIntervalo(record);
  const shown = ESTAGIOS.filter(([stage]) => shares[stage] > 0);
  if (!shown.length) return null;
  return (
    <View style={{ gap: space.xs }}>
      {shown.map(([stage, title]) => (
        <Text key={stage} look="footnote">
          <Text look="footnote" weight="semibold">
            {`${withComma(shares[stage], 1)}%`}
          </Text>
          {` ${title}`}
        </Text>
      ))}
    </View>
  );
}
