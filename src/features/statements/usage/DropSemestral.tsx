/*
 * Shows the semester in force as a label that opens a sheet with two wheels, one for the semester
 * and one for the year. Turning a wheel changes a local draft and nothing else. Confirming closes
 * the sheet and hands the draft to the owner, whose `value` alone decides what the label says.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getLabelForSelectOption } from '@/core/format';
import type { SemestreExtrato } from '@/core/member';
import { sort } from '@/core/util/lists';
import { PeriodoLabel } from '@/ui/kit/Periodo';
import { WheelPicker } from '@/ui/kit/WheelPicker';
import { WheelSheet } from '@/ui/kit/WheelSheet';

export interface Semestre {
  semestre: number;
  year: number;
}

interface DropSemestralProps {
  /** The label follows it alone: a choice that the owner refuses leaves no trace there. */
  value: Semestre;
  /** Its years are offered, each with both semesters. */
  data: SemestreExtrato[];
  /**
   * Receives the pair on the wheels, which need not exist in `data`; the owner decides whether to
   * accept it.
   */
  onChange: (chosen: Semestre) => void;
  readOnly?: boolean;
}

const SEMESTERS = [
  { value: 1, label: '01º semestre de' },
  { value: 2, label: '02º semestre de' },
];

export function DropSemestral({ value, data, onChange, readOnly }: DropSemestralProps) {
  const [choosing, setChoosing] = useState(false);
  // Both wheels write to this one draft, each replacing its own half and keeping the other.
  const [wheels, setWheels] = useState(value);
  // A year with two semesters occurs twice in `data`, so the Set reduces it to one option. Entries
  // of 2023, 2023 and 2022 give the years 2022 and 2023.
  const years = sort([...new Set(data.map(({ ano }) => ano))], (a, b) => a - b);

  const close = () => setChoosing(false);

  function select() {
    close();
    onChange(wheels);
  }

  return (
    <>
      <PeriodoLabel
        label={`${getLabelForSelectOption(SEMESTERS, value.semestre)} ${value.year}`}
        onPress={() => setChoosing(true)}
        readOnly={readOnly}
      />
      <WheelSheet isVisible={choosing} name="Período" onCancel={close} onSelect={select}>
        <WheelPicker
          accessibilityLabel="Semestre"
          data={SEMESTERS}
          onChange={(semestre) => setWheels((before) => ({ ...before, semestre }))}
          style={styles.wide}
          value={wheels.semestre}
        />
        <WheelPicker
          accessibilityLabel="Ano"
          data={years.map((year) => ({ value: year, label: String(year) }))}
          onChange={(year) => setWheels((before) => ({ ...before, year }))}
          value={wheels.year}
        />
      </WheelSheet>
    </>
  );
}

const styles = StyleSheet.create({
  wide: { flex: 2 },
});
