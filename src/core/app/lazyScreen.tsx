import type { ComponentType } from 'react';
import { lazyComponent } from '@/ui/lazyComponent';

export { forgetFailures } from '@/ui/lazyComponent';

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) => lazyComponent(load, name);
