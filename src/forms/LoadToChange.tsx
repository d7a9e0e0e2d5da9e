import { type ReactNode, useState } from 'react';
import { Load, type LoadProps } from '@/ui/kit/Load';

interface LoadToChangeProps<T> {
  load: LoadProps<T>['load'];
  /** Draws what the phone last saw. */
  read?: (data: T) => ReactNode;
  /** The form, which gets the `load` as well. */
  children: (data: T) => ReactNode;
}

/**
 * Answers to be changed in a form that sends them back whole. It begins only with what the back end
 * holds; from then on it stays, and follows it. Without a line the member may still read what this
 * phone last saw, such as what to do in a crisis.
 */
export function LoadToChange<T>({ load, read, children }: LoadToChangeProps<T>) {
  const { data, error, isOutdated } = load;
  const [isBegun, setBegun] = useState(false);
  const canBegin = data !== undefined && !isOutdated;
  if (canBegin && !isBegun) setBegun(true);
  if (canBegin || isBegun) return <Load load={load}>{children}</Load>;
  return <Load load={{ ...load, data: error && read && data }}>{read ?? children}</Load>;
}
