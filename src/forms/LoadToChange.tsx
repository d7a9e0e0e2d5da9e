import { type ReactNode, useState } from 'react';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Load, type LoadProps } from '@/ui/kit/Load';

interface LoadToChangeProps<T> {
  load: LoadProps<T | null>['load'];
  /** Says that it has gone meanwhile, where the answer may be null. */
  gone?: string;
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
export function LoadToChange<T>({ load, gone, read, children }: LoadToChangeProps<T>) {
  const { data, error, isOutdated } = load;
  const [isBegun, setBegun] = useState(false);
  const canBegin = data !== undefined && !isOutdated;
  if (canBegin && !isBegun) setBegun(true);

  const isOpen = canBegin || isBegun;
  const draw = isOpen ? children : (read ?? children);
  return (
    <Load load={isOpen ? load : { ...load, data: error && read && data }}>
      {(answer) => (answer === null ? <EmptyState text="" title={gone} /> : draw(answer))}
    </Load>
  );
}
