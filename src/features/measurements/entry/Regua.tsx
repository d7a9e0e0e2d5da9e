import { StyleSheet, View } from 'react-native';
import { numberOf, timelineUnits } from '@/features/timeline';
import { Slider } from '@/ui/kit/Slider';
import type { AtributoMedicaoForm, MedicaoRoutes } from '../routes';
import { ImcStatus } from './ImcStatus';
import type { Leitura } from './leituras';
import { WeightExpandable } from './WeightExpandable';

/** Each kind's range, and where it begins without an earlier measurement. */
const reguas = {
  glicemia: { min: 20, max: 600, start: 85 },
  peso: { min: 1, max: 320, start: 75, decimal: true },
  altura: { min: 15, max: 300, start: 160 },
  circunferencia_abdominal: { min: 1, max: 600, start: 90, decimal: true },
  circunferencia_quadril: { min: 1, max: 600, start: 90, decimal: true },
};

export type AtributoRegua = keyof typeof reguas;

export const isOnRegua = (atribute: AtributoMedicaoForm): atribute is AtributoRegua =>
  atribute in reguas;

interface ReguaProps extends Omit<MedicaoRoutes['Medicao'], 'atribute'> {
  atribute: AtributoRegua;
  value: number | undefined;
  onChange: (value: number) => void;
  /** The value is that of a device. */
  isMeasured: boolean;
  lido: Leitura | undefined;
}

/** Where a value is chosen, and what else is known of the weight. */
export function Regua({ atribute, isNew, record, value, onChange, isMeasured, lido }: ReguaProps) {
  const { start, ...range } = reguas[atribute];
  // The blood sugar changes by the hour: the last one says nothing of the next.
  const former = isNew && atribute === 'glicemia' ? undefined : numberOf(record?.valor);
  return (
    <>
      <Slider
        {...range}
        additionalComponent={
          atribute === 'peso' && (
            <View style={styles.imc}>
              <ImcStatus disabled={isMeasured} registro={record} />
            </View>
          )
        }
        disabled={isMeasured}
        initialValue={former || start}
        // A height is chosen as it is kept, and only shown in metres.
        measure={atribute === 'altura' ? 'cm' : timelineUnits[atribute]}
        onChangeValue={onChange}
        value={value}
      />
      {lido && 'balanca' in lido && lido.balanca && <WeightExpandable values={lido.balanca} />}
    </>
  );
}

const styles = StyleSheet.create({ imc: { alignItems: 'center' } });
