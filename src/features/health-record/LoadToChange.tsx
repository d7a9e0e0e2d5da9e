import type { ReactNode } from 'react';
import type { Loaded } from '@/core/hooks';
import { Load } from '@/ui/kit/Load';

interface LoadToChangeProps<T> {
  load: Loaded<T>;
  /** As this phone last saw it. */
  seen: T | undefined;
  /** Draws what the phone last saw. */
  read: (data: T) => ReactNode;
  children: (data: T) => ReactNode;
}

/**
 * Answers to be changed. Without a line the member may still read what this phone last saw, such as
 * what to do in a crisis. That is never sent back, for it might undo newer answers.
 */
export function LoadToChange<T>({ load, seen, read, children }: LoadToChangeProps<T>) {
  const canChange = load.data !== undefined;
  const data = canChange ? load.data : load.error && seen;
  return (
    <Load load={{ ...load, data, isOutdated: !canChange }}>{canChange ? children : read}</Load>
  );
}
