import type { ComponentType } from 'react';
import { createStack } from '@/core/navigation';
import { Page } from './Page';

export type ScreenTable = Record<string, ComponentType>;

const Stack = createStack<Record<string, object | undefined>>();

/** A stack of the screens of a table, by route name. It opens at `first`. */
export const Screens = ({ table, first }: { table: ScreenTable; first: string }) => (
  <Stack.Navigator initialRouteName={first} screenLayout={Page}>
    {Object.entries(table).map(([name, component]) => (
      <Stack.Screen component={component} key={name} name={name} />
    ))}
  </Stack.Navigator>
);
