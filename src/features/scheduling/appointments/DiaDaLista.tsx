import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { parseDateItemSeparator } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { clock } from '@/platform/clock';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

/** Heads the entries of a day. What was "Hoje" is "Ontem" from midnight on. */
export function DiaDaLista({ dia, style }: { dia: Maybe<string>; style?: StyleProp<TextStyle> }) {
  const [today, setToday] = useState(clock.date);

  useEffect(() => {
    const midnight = new Date(today.getFullYear(), today.getMonth(), today.getDate() + 1);
    return clock.at(midnight, () => setToday(clock.date()));
  }, [today]);

  return (
    <Text accessibilityRole="header" color={colors.grayLight} look="label" style={style}>
      {parseDateItemSeparator(dia, today)}
    </Text>
  );
}
