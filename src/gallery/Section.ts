import type { ReactNode } from 'react';

/** One page of the gallery: a file of `sections/` exports one. */
export interface Section {
  title: string;
  Content: () => ReactNode;
}
