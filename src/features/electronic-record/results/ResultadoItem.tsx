import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { clipped } from '@/ui/kit/clipped';
import { PressArea } from '@/ui/kit/PressArea';
import { looks } from '@/ui/looks';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useTextScale } from '@/ui/useTextScale';
import { ResultadoLink } from './ResultadoLink';
import type { ResResultadoItem as Item } from './records';

type Of<Type extends Item['type']> = Extract<Item, { type: Type }>;

/** One element of a result. Of a kind that the app doesn't know it draws nothing. */
export function ResultadoItem({ item }: { item: Item }) {
  switch (item.type) {
    case 'TEXT':
      return <ResultadoText {...item} />;
    case 'TEXT_AREA':
      return <ResultadoTextArea text={item.text} />;
    case 'LINK':
      return <ResultadoLink {...item} />;
    case 'LABEL_VALUE':
      return item.list?.map(({ label, value }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they have nothing else, and never move
        <LabelValue key={position} label={label} value={value} />
      ));
    default:
      return null;
  }
}

const LOOKS = { TEXT: 'note', TITLE: 'heading', SUBTITLE: 'heading', CAPTION: 'footnote' } as const;
const SIDES = { LEFT: 'flex-start', RIGHT: 'flex-end', CENTER: 'center' } as const;

const ResultadoText = ({ text, style, align }: Of<'TEXT'>) => (
  <Text
    look={style ? LOOKS[style] : undefined}
    style={[
      align && { alignSelf: SIDES[align] },
      { textAlign: align === 'CENTER' ? 'center' : 'left' },
    ]}
  >
    {text}
  </Text>
);

const MOST_LINES = 8;
const LINE = looks.note.size * 1.4;

/** A long finding ends after a few lines, until the member wants to read all of it. */
function ResultadoTextArea({ text }: { text: Maybe<string> }) {
  const most = MOST_LINES * LINE * useTextScale();
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const isCut = !isOpen && height > most + 1;

  return (
    <PressArea
      accessibilityHint="Mostra o texto inteiro"
      onPress={isCut ? () => setOpen(true) : undefined}
    >
      <View style={!isOpen && [clipped, { maxHeight: most }]}>
        <Text look="note" onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {text}
        </Text>
      </View>
      {isCut && (
        <Text color={colors.green} look="label" style={styles.more}>
          Ver mais
        </Text>
      )}
    </PressArea>
  );
}

interface LabelValueProps {
  label: Maybe<string>;
  value: Maybe<string>;
}

/** Such as "12,8 g/dL" or "< 0,5 mg/L". */
const isMeasured = (value: Maybe<string>) => /^[<>]?\s*\d/.test(value ?? '');

const LabelValue = ({ label, value }: LabelValueProps) => (
  <View style={styles.row}>
    <Text look="note" style={styles.label}>
      {label}
    </Text>
    <Text look="note" style={[styles.value, isMeasured(value) && styles.measured]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  more: { marginTop: space.xs },
  row: { flexDirection: 'row', gap: space.m, justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  value: { flexGrow: 1, flexShrink: 1, textAlign: 'right' },
  // The number stays beside its unit: it is the label that takes two lines.
  measured: { flexShrink: 0, maxWidth: '75%' },
});
