import { StyleSheet, View } from 'react-native';
import { numberOf, timelineAtributesTitles, timelineUnits } from '@/features/timeline';
import { Slider } from '@/ui/kit/Slider';
import { ImcStatus } from '../ImcStatus';
import type { AtributoMedicaoForm, MedicaoRoutes } from '../routes';
import type { Leitura } from './leituras';
import { WeightExpandable } from './WeightExpandable';

/** Each kind's range, and where it begins without an earlier measurement. */
const reguas = {
  glicemia: { start: 85, range: { min: 20, max: 600 } },
  peso: { start: 75, range: { min: 1, max: 320, decimal: true } },
  altura: { start: 160, range: { min: 15, max: 300 } },
  circunferencia_abdominal: { start: 90, range: { min: 1, max: 600, decimal: true } },
  circunferencia_quadril: { start: 90, range: { min: 1, max: 600, decimal: true } },
};

type AtributoRegua = keyof typeof reguas;

export const isOnRegua = (atribute: AtributoMedicaoForm): atribute is AtributoRegua =>
  atribute in reguas;

/** The blood sugar changes by the hour: the last one says nothing of the next. */
export function inicioNaRegua(
  atribute: AtributoMedicaoForm,
  record: MedicaoRoutes['Medicao']['record'],
  isNew: boolean,
) {
  if (!isOnRegua(atribute)) return undefined;
  const former = isNew && atribute === 'glicemia' ? undefined : numberOf(record?.valor);
  return former || reguas[atribute].start;
}

interface ReguaProps extends Pick<MedicaoRoutes['Medicao'], 'record'> {
  atribute: AtributoRegua;
  value: number | undefined;
  onChange: (value: number) => void;
  /** The value is that of a device. */
  isMeasured: boolean;
  lido: Leitura | undefined;
}

/** Where a value is chosen, and what else is known of the weight. */
export function Regua({ atribute, record, value, onChange, isMeasured, lido }: ReguaProps) {
  return (
    <>
      <Slider
        {...reguas[atribute].range}
        accessibilityLabel={timelineAtributesTitles[atribute]}
        additionalComponent={
          atribute === 'peso' && (
            <View style={styles.imc}>
              <ImcStatus disabled={isMeasured} registro={record} />
            </View>
          )
        }
        disabled={isMeasured}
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
