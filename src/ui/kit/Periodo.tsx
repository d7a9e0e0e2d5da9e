import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate, instantOf } from '@/core/format';
import { useToday } from '@/core/hooks';
import { Icon } from '../icons/Icon';
import { hitSlop } from '../styleGuide';
import { Text } from '../Text';
import { colors, row, space } from '../theme';
import { PressArea } from './PressArea';
import { WheelPicker } from './WheelPicker';
import { MONTHS, numbers, WheelSheet } from './WheelSheet';

const FIRST_YEAR = 1900;

export interface PeriodoProps {
  /** False: years only. */
  month?: boolean;
  value?: Date;
  /** Hears the first day of the chosen month or year. */
  onChange: (period: Date) => void;
  /** Only the years of both count. */
  minDate?: Date;
  maxDate?: Date;
  readOnly?: boolean;
  placeholder?: string;
}

/** Chooses a month or a year. */
export function Periodo({
  month = true,
  value,
  onChange,
  minDate,
  maxDate,
  readOnly = false,
  placeholder,
}: PeriodoProps) {
  const today = instantOf(useToday());
  const [choosing, setChoosing] = useState(false);
  const period = value && !Number.isNaN(value.getTime()) ? value : undefined;
  const [wheels, setWheels] = useState(() => wheelsAt(period ?? today));

  const firstYear = minDate?.getFullYear() ?? FIRST_YEAR;
  const lastYear = (maxDate ?? today).getFullYear();

  /** Only now do the wheels take the period: it may change while the member turns them. */
  function open() {
    setWheels(wheelsAt(period ?? today));
    setChoosing(true);
  }

  const close = () => setChoosing(false);

  function select() {
    close();
    onChange(new Date(wheels.year, month ? wheels.month : 0, 1));
  }

  return (
    <>
      <PeriodoLabel
        label={period ? written(period, month) : placeholder}
        onPress={open}
        readOnly={readOnly}
      />
      <WheelSheet isVisible={choosing} name="Período" onCancel={close} onSelect={select}>
        {month && (
          <WheelPicker
            accessibilityLabel="Mês"
            data={MONTHS}
            value={wheels.month}
            onChange={(month) => setWheels((before) => ({ ...before, month }))}
          />
        )}
        <WheelPicker
          accessibilityLabel="Ano"
          data={numbers(firstYear, lastYear)}
          value={wheels.year}
          onChange={(year) => setWheels((before) => ({ ...before, year }))}
        />
      </WheelSheet>
    </>
  );
}

interface PeriodoLabelProps {
  label?: string;
  onPress: () => void;
  readOnly?: boolean;
}

/** Names the chosen period, and opens the choice of another. */
export const PeriodoLabel = ({ label, onPress, readOnly }: PeriodoLabelProps) => (
  <View style={styles.container}>
    <PressArea
      accessibilityHint="Abre a escolha do período"
      disabled={readOnly}
      hitSlop={hitSlop}
      onPress={onPress}
      style={styles.label}
    >
      <Text color={colors.green} look="strong">
        {label}
      </Text>
      <Icon name="chevron-down" size={12} color={colors.green} style={styles.icon} />
    </PressArea>
  </View>
);

const wheelsAt = (date: Date) => ({ month: date.getMonth(), year: date.getFullYear() });

const written = (date: Date, withMonth: boolean) =>
  formatDate(date, withMonth ? 'MMMM / YYYY' : 'YYYY');

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    marginHorizontal: space.m / 1.5,
    marginVertical: 5,
  },
  label: { ...row, paddingVertical: space.s },
  icon: { marginLeft: 10 },
});
