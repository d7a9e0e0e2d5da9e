import { createContext, type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { useTextScale } from '@/ui/useTextScale';

const MOST_COLUMNS = 4;
const WIDEST = 120;

/** No service has a longer word in its name. Its width is a guess until it has been drawn. */
const LONGEST = { word: 'Coparticipação', width: 90 };

export const CellWidths = createContext({ cell: WIDEST, label: WIDEST - space.m });

/** Rows of `Item`s inside a page's margins: four in each, or fewer where words would break. */
export function Cells({ children }: { children: ReactNode }) {
  const room = useWindowDimensions().width - space.m;
  const [word, setWord] = useState(LONGEST.width * useTextScale());

  // Closer than this, the names of two neighbours read as one line.
  const least = word + space.s;
  const columns = Math.max(1, Math.min(MOST_COLUMNS, Math.floor(room / least)));
  const cell = Math.min(Math.floor(room / columns), Math.max(WIDEST, word + space.xl));

  return (
    <View style={styles.cells}>
      <Text
        aria-hidden
        look="note"
        // A covered screen has no size in a browser, and sizes are rounded there.
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWord(layout.width + 1)}
        style={styles.ruler}
      >
        {LONGEST.word}
      </Text>
      <CellWidths value={{ cell, label: Math.max(word, cell - space.m) }}>{children}</CellWidths>
    </View>
  );
}

const styles = StyleSheet.create({
  // The last column's own gap is the page's margin.
  cells: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -space.m },
  ruler: { height: 0, opacity: 0, position: 'absolute' },
});
