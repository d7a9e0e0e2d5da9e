import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Dia, formatDate, instantOf, textToLowerFormatter, toDia } from '@/core/format';
import { useToday } from '@/core/hooks';
import { logEvent } from '@/core/reports';
import { InputDateTimePicker } from '@/forms/inputs/InputDateTime';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

interface HistoricoOcorrenciasHeaderProps {
  /** The first day of the month that is shown; without one all months are. */
  mes: Dia | undefined;
  onChange: (mes: Dia | undefined) => void;
}

/** Cuts the list to a month, and says which one. */
export function HistoricoOcorrenciasHeader({ mes, onChange }: HistoricoOcorrenciasHeaderProps) {
  const name = textToLowerFormatter(formatDate(mes, 'MMMM YYYY'));
  return (
    <View style={styles.header}>
      <HistoricoOcorrenciasFilter onChange={onChange} />
      {mes && (
        <Touchable
          accessibilityLabel={`Remover filtro ${name}`}
          hitSlop={slopAround(HEIGHT)}
          onPress={() => onChange(undefined)}
          style={styles.month}
        >
          <Text color={colors.darkGreen} look="label">
            {name}
          </Text>
          <Icon color={colors.darkGreen} name="thin-close" size={10} />
        </Touchable>
      )}
    </View>
  );
}

const FIRST_YEAR = '2020-01-01';

const wheelsOf = (day: Date) => ({ date: 1, month: day.getMonth(), year: day.getFullYear() });

function HistoricoOcorrenciasFilter({ onChange }: { onChange: (mes: Dia) => void }) {
  const today = wheelsOf(instantOf(useToday()));
  const [chosen = today, setChosen] = useState<typeof today>();
  // Nothing while the sheet is closed.
  const [turned, setTurned] = useState<typeof today>();
  const wheels = turned ?? chosen;

  function select() {
    logEvent('zl_ocor_filtrar_filtrarData');
    setChosen(wheels);
    setTurned(undefined);
    onChange(toDia(new Date(wheels.year, wheels.month, 1)));
  }

  return (
    <>
      <Touchable accessibilityRole="button" onPress={() => setTurned(chosen)} style={styles.filter}>
        <Icon color={colors.green} name="filter-lines" size={16} />
        <Text color={colors.green} look="strong">
          Filtrar
        </Text>
      </Touchable>
      <InputDateTimePicker
        label="Mês"
        minDate={FIRST_YEAR}
        month
        onChange={(part) => (next) => setTurned((before = chosen) => ({ ...before, [part]: next }))}
        onClose={() => setTurned(undefined)}
        onSelect={select}
        selected={wheels}
        show={turned !== undefined}
        year
      />
    </>
  );
}

const HEIGHT = 36;

const styles = StyleSheet.create({
  header: { alignItems: 'flex-end' },
  filter: { ...row, gap: space.s, minHeight: 44 },
  month: {
    ...row,
    alignSelf: 'flex-start',
    backgroundColor: colors.lightGreen,
    borderRadius: HEIGHT / 2,
    gap: space.s,
    marginBottom: space.s,
    minHeight: HEIGHT,
    paddingHorizontal: space.m,
  },
});
