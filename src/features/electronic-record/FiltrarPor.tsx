import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { toggled } from '@/core/util/lists';
import { Checkbox } from '@/forms/Checkbox';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

interface FiltrarPorProps<Value extends string> {
  options: readonly { label: string; value: Value }[];
  /** Those in force, in the order in which they were chosen. */
  values: Value[];
  onChange: (values: Value[]) => void;
  /** Offers to tick all of them at once. */
  marcarTodos?: boolean;
}

/** What the record is cut down to: chips that a press removes, and the sheet that they come from. */
export function FiltrarPor<Value extends string>({
  options,
  values,
  onChange,
  marcarTodos,
}: FiltrarPorProps<Value>) {
  const [isOpen, setOpen] = useState(false);
  // What is ticked counts once the member says so.
  const [ticked, setTicked] = useState<Value[]>();
  const [hasAll, setHasAll] = useState<boolean>();
  const chosen = ticked ?? values;

  function toggleAll(all: boolean) {
    setHasAll(all);
    setTicked(all ? options.map(({ value }) => value) : []);
  }

  function close() {
    setOpen(false);
    setTicked(undefined);
    setHasAll(undefined);
  }

  return (
    <>
      <ScrollView
        contentContainerStyle={styles.chips}
        horizontal
        keyboardShouldPersistTaps="always"
        showsHorizontalScrollIndicator={false}
        style={styles.row}
      >
        <Touchable
          hitSlop={SLOP}
          onPress={() => setOpen(true)}
          style={[styles.chip, styles.opener]}
        >
          <Text look="note">Filtrar por</Text>
          <svgIcons.ArrowDropDown />
        </Touchable>
        {values.map((value) => {
          const label = options.find((option) => option.value === value)?.label;
          return (
            <Touchable
              accessibilityLabel={`Remover filtro ${label}`}
              hitSlop={SLOP}
              key={value}
              onPress={() => onChange(toggled(values, value))}
              style={styles.chip}
            >
              <Text look="note">{label}</Text>
              <svgIcons.CloseThin height={12} width={12} />
            </Touchable>
          );
        })}
      </ScrollView>
      <ModalBottom
        contentStyle={styles.options}
        footer={
          <>
            <Button
              label="filtrar resultados"
              onPress={() => {
                onChange(chosen);
                close();
              }}
              type="green"
            />
            <Button label="fechar" onPress={close} type="lightGreen" />
          </>
        }
        header={{ label: 'Filtrar por:', labelSize: 'large', showCloseButton: false }}
        modal={{ isVisible: isOpen, onBackdropPress: close }}
      >
        {marcarTodos && (
          <>
            <Checkbox
              disabled={options.length === 0}
              label="Marcar todos"
              onChange={toggleAll}
              value={options.length > 0 && (hasAll ?? values.length === options.length)}
            />
            <View style={styles.rule} />
          </>
        )}
        {options.length === 0 && <Text look="instruction">Nenhum filtro encontrado</Text>}
        {options.map(({ label, value }) => (
          <Checkbox
            key={value}
            label={label}
            onChange={() => setTicked(toggled(chosen, value))}
            value={chosen.includes(value)}
          />
        ))}
      </ModalBottom>
    </>
  );
}

const HEIGHT = 36;
const SLOP = slopAround(HEIGHT);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  // The touch areas reach that far above and below the chips.
  chips: { gap: space.s, paddingVertical: SLOP },
  chip: {
    ...row,
    backgroundColor: colors.lightGreen,
    borderRadius: HEIGHT / 2,
    gap: space.s,
    minHeight: HEIGHT,
    paddingHorizontal: space.m,
  },
  opener: { backgroundColor: colors.white, borderColor: colors.borderGrayDark, borderWidth: 1 },
  // So far apart that their touch areas don't meet.
  options: { gap: space.l },
  rule: { backgroundColor: colors.menuBorderGray, height: 1 },
});
