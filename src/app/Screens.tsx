import { type ComponentType, useEffect } from 'react';
import { View } from 'react-native';
import { stir, touch } from '@/core/calm';
import { createStack } from '@/core/navigation';
import { flex } from '@/ui/theme';
import { loadAhead } from './loadAhead';
import { Page } from './Page';

export type ScreenTable = Record<string, ComponentType>;

const Stack = createStack<Record<string, object | undefined>>();

interface ScreensProps {
  table: ScreenTable;
  /** Where the stack opens. */
  first: string;
  /** Loaded right after the first, whatever else goes on. */
  urgent?: string;
}

/** A stack of the screens of a table, by route name. They are loaded ahead while it stands. */
export function Screens({ table, first, urgent = first }: ScreensProps) {
  useEffect(
    () => loadAhead([table[first], table[urgent]], Object.values(table)),
    [table, first, urgent],
  );

  return (
    <View onStartShouldSetResponderCapture={touch} onTouchMove={stir} style={flex}>
      <Stack.Navigator initialRouteName={first} screenLayout={Page}>
        {Object.entries(table).map(([name, component]) => (
          <Stack.Screen component={component} key={name} name={name} />
        ))}
      </Stack.Navigator>
    </View>
  );
}
