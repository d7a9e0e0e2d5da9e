import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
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
  values: readonly Value[];
  onChange: (values: Value[]) => void;
  /** Offers to tick all of them at once. */
  marcarTodos?: boolean;
}

/** What the record is cut down to: chips that a press removes, and the sheet that they come from. */
export function FiltrarPor<Value extends string>(props: FiltrarPorProps<Value>) {
  const { options, values, onChange } = props;
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  return (
    <>
      <ScrollView
        contentContainerStyle={styles.chips}
        horizontal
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
              onPress={() => onChange(values.filter((each) => each !== value))}
              style={styles.chip}
            >
              <Text look="note">{label}</Text>
              <svgIcons.CloseThin height={12} width={12} />
            </Touchable>
          );
        })}
      </ScrollView>
      <ModalBottom
        header={{ label: 'Filtrar por:', labelSize: 'large', showCloseButton: false }}
        modal={{ isVisible: isOpen, onBackdropPress: close }}
      >
        <Escolha
          {...props}
          // Options that arrive while it is open are a new choice.
          key={options.length}
          onChange={(chosen) => {
            onChange(chosen);
            close();
          }}
          onClose={close}
        />
      </ModalBottom>
    </>
  );
}

/** Nothing is filtered until the member says so. */
function Escolha<Value extends string>({
  options,
  values,
  onChange,
  onClose,
  marcarTodos,
}: FiltrarPorProps<Value> & { onClose: () => void }) {
  const [chosen, setChosen] = useState([...values]);
  const [hasAll, setHasAll] = useState(values.length === options.length);

  const toggle = (value: Value) =>
    setChosen((before) =>
      before.includes(value) ? before.filter((each) => each !== value) : [...before, value],
    );

  function toggleAll(all: boolean) {
    setHasAll(all);
    setChosen(all ? options.map(({ value }) => value) : []);
  }

  return (
    <View style={styles.sheet}>
      {marcarTodos && (
        <>
          <Checkbox
            disabled={options.length === 0}
            label="Marcar todos"
            onChange={toggleAll}
            value={hasAll && options.length > 0}
          />
          <View style={styles.rule} />
        </>
      )}
      {options.length === 0 && <Text look="instruction">Nenhum filtro encontrado</Text>}
      {options.map(({ label, value }) => (
        <Checkbox
          key={value}
          label={label}
          onChange={() => toggle(value)}
          value={chosen.includes(value)}
        />
      ))}
      <Button label="filtrar resultados" onPress={() => onChange(chosen)} type="green" />
      <Button label="fechar" onPress={onClose} type="lightGreen" />
    </View>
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
  sheet: { gap: space.m },
  rule: { backgroundColor: colors.menuBorderGray, height: 1 },
});
