import { StyleSheet } from 'react-native';
import { HorizontalSelect } from '@/ui/kit/HorizontalSelect';
import { space } from '@/ui/theme';
import { type AtributoTimeline, optionsLabels } from '../atributos';

interface AtributoSelectProps<Atributo> {
  atributos: readonly Atributo[];
  value: Atributo | 'todos';
  onChange: (value: Atributo | 'todos') => void;
}

/** Turns a list of records to one kind, or to all of them. It scrolls from edge to edge. */
export const AtributoSelect = <Atributo extends AtributoTimeline>({
  atributos,
  value,
  onChange,
}: AtributoSelectProps<Atributo>) => (
  <HorizontalSelect
    accessibilityLabel="Tipo de registro"
    contentContainerStyle={styles.options}
    onChange={onChange}
    options={(['todos', ...atributos] as const).map((each) => ({
      value: each,
      label: optionsLabels[each],
    }))}
    style={styles.edgeToEdge}
    value={value}
  />
);

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -space.m },
  options: { paddingHorizontal: space.m },
});
