import type { ComponentType } from 'react';
import { lazyComponent } from '@/ui/lazyComponent';

export { forgetFailures } from '@/ui/lazyComponent';

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) => lazyComponent(load, name);

/** The rows of a table of screens by route name. */
export const screensIn = <Table extends Record<string, ComponentType>>(table: Table) =>
  Object.entries(table) as [name: keyof Table & string, screen: ComponentType][];
