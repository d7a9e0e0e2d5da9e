import type { ReactNode } from 'react';
import { Load, type LoadProps } from '@/ui/kit/Load';

interface LoadToChangeProps<T> {
  /** Loaded with `isBegun`, for the form begins with it. */
  load: LoadProps<T>['load'];
  /** Draws what the phone last saw. */
  read?: (data: T) => ReactNode;
  children: (data: T) => ReactNode;
}

/**
 * Answers to be changed: only as the back end holds them, for they go back whole and would undo
 * newer ones. Without a line the member may still read what this phone last saw, such as what to do
 * in a crisis.
 */
export function LoadToChange<T>({ load, read, children }: LoadToChangeProps<T>) {
  const isReadable = !load.isOutdated || (load.error && read);
  return (
    <Load load={{ ...load, data: isReadable ? load.data : undefined }}>
      {(load.isOutdated && read) || children}
    </Load>
  );
}
