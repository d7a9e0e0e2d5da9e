/*
 * Shows the blood pressure readings that arrive while the screen is mounted, the first in order on
 * its own and the others in a list below. onPressao tells each reading to useReadings, which sorts
 * it into its list, copies that into state and hands the reading on to keepForHealthKit. The list
 * starts empty at each mount. Registro draws the top card and the rows alike.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { deviceIcons } from '@/ui/icons/deviceIcons';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { BloodPressureReading } from '../../device-layer';
import { onPressao } from '../../health-platform/pressures';
import { NamesFromAttribute } from '../catalogue';
import { CardSensor, deviceDataStyles } from './CardSensor';
import { Desconectado } from './Desconectado';
import { keepForHealthKit, useWaitingPressures } from './waitingPressures';

/**
 * Bounds the list: when 500 are held, one more pushes out whichever sorts last, which is the
 * oldest by its own time.
 */
const MOST = 500;

/** One without a time is told as it is measured. */
const timeOf = ({ timestamp }: BloodPressureReading) => timestamp || Number.MAX_SAFE_INTEGER;

/** The newest first. A monitor also tells older ones that it has kept. */
function useReadings() {
  const [readings, setReadings] = useState<BloodPressureReading[]>([]);
  useEffect(() => {
    // The listener works on this variable and not on the state. The effect runs once, so the
    // readings it closed over would stay the empty first list, and each new one would replace
    // those before it.
    let heard: BloodPressureReading[] = [];
    return onPressao((reading, known) => {
      // The new one goes in front before the sort, which is stable: of two with equal times, or
      // with none, the one heard later comes first. With 10:00 and 10:05 held, a kept reading of
      // 10:02 lands between them.
      heard = [reading, ...heard].sort((a, b) => timeOf(b) - timeOf(a)).slice(0, MOST);
      setReadings(heard);
      keepForHealthKit(reading, known);
    });
  }, []);
  return readings;
}

export function BloodPressure() {
  const [newest, ...others] = useReadings();
  useWaitingPressures();

  return (
    <ListContent
      above={
        <>
          <Desconectado from="pressao_arterial" />
          <Title text="Novo Registro" />
          <Registro reading={newest} />
          <Title text="Outros Registros" />
        </>
      }
      empty={<Text style={deviceDataStyles.textCenter}>Não possuí outros dados</Text>}
      list={{ data: others, error: undefined, isLoading: false, reload: async () => {} }}
      renderRow={(reading) => <Registro reading={reading} />}
      rowKey={(reading) => Object.values(reading).join()}
      title={NamesFromAttribute.pressao_arterial.medicao.title}
    />
  );
}

const Title = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" look="heading" style={styles.title} weight="bold">
    {text}
  </Text>
);

/**
 * The field is a key of the reading. "as const" keeps it literal, which the typed lookup in
 * Registro needs.
 */
const PRESSURES = [
  { label: 'Sistólico', Icon: deviceIcons.SIS, field: 'systolic' },
  { label: 'Diastólico', Icon: deviceIcons.DIA, field: 'diastolic' },
  { label: 'P. Arterial Média', Icon: deviceIcons.PAM, field: 'meanArterialPressure' },
] as const;

/**
 * Without a reading, or without one of its fields, it shows 0 and falls back to mmhg. The date is
 * left out when the timestamp is missing or 0.
 */
function Registro({ reading }: { reading: BloodPressureReading | undefined }) {
  const unit = reading?.deviceSelectedUnit ?? 'mmhg';
  return (
    <View style={styles.registro}>
      <View style={deviceDataStyles.cardsContainer}>
        {PRESSURES.map(({ label, Icon, field }) => (
          <CardSensor
            Icon={Icon}
            key={field}
            label={label}
            value={`${reading?.[field] ?? 0} ${unit}`}
          />
        ))}
        <CardSensor
          color={colors.red}
          Icon={deviceIcons.Heart}
          label="Frequência Cardíaca"
          value={`${reading?.pulseRate ?? 0} bpm`}
        />
      </View>
      {!!reading?.timestamp && (
        <View style={deviceDataStyles.cardData}>
          <Text>{`Data: ${formatDate(new Date(reading.timestamp), 'DD/MM/YYYY HH:mm:ss')}`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: space.m, textAlign: 'center' },
  registro: { gap: space.m, paddingBottom: space.l },
});
