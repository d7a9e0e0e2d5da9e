/*
 * Walks two nested colour tables and shows a swatch for each colour string. Swatches prints the
 * strings of one table as an example, then calls itself for every nested table, extending the
 * dotted title on the way down, as in `colors.toast.warning`.
 */
import { StyleSheet, View } from 'react-native';
import { colors as colorsV2 } from '@/ui/colorsV2';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { Example, Examples, inARow } from '../Example';

interface Palette {
  /**
   * A value is either a colour or another table of this same shape, to any depth, which is what
   * lets Swatches recurse.
   */
  [name: string]: string | Palette;
}

export const Colors = () => (
  <Examples>
    <Swatches of="colors" palette={colors} />
    <Swatches of="colorsV2" palette={colorsV2} />
  </Examples>
);

/** The plain colours of a table, then its groups. */
function Swatches({ of, palette }: { of: string; palette: Palette }) {
  const entries = Object.entries(palette);
  // The type predicate tells the compiler that the remaining values are strings; a plain boolean
  // test would leave them as string or Palette.
  const plain = entries.filter((entry): entry is [string, string] => typeof entry[1] === 'string');
  return (
    <>
      {plain.length > 0 && (
        <Example of={of} style={inARow}>
          {plain.map(([name, value]) => (
            <View key={name} style={styles.color}>
              <View style={[styles.sample, { backgroundColor: value }]} />
              <Text numberOfLines={1} size={11}>
                {name}
              </Text>
              <Text color={colors.grayLight} numberOfLines={1} size={9}>
                {value}
              </Text>
            </View>
          ))}
        </Example>
      )}
      {entries.map(([name, value]) =>
        typeof value === 'object' ? (
          <Swatches key={name} of={`${of}.${name}`} palette={value} />
        ) : null,
      )}
    </>
  );
}

const styles = StyleSheet.create({
  color: { width: 89 },
  sample: { height: 40, borderRadius: 6, borderWidth: 1, borderColor: colors.lightGray },
});
