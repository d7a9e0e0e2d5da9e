import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Loaded } from '@/core/hooks';
import { Load } from '@/ui/kit/Load';

interface LoadToChangeProps<T> {
  load: Loaded<T>;
  /** As this phone last saw it. */
  seen: T | undefined;
  children: (data: T, canChange: boolean) => ReactNode;
}

/**
 * Answers to be changed. Without a line the member may still read what this phone last saw, such as
 * what to do in a crisis. That is never sent back, for it might undo newer answers.
 */
export function LoadToChange<T>({ load, seen, children }: LoadToChangeProps<T>) {
  const canChange = load.data !== undefined;
  const data = canChange ? load.data : load.error && seen;
  return (
    <Load load={{ ...load, data, isOutdated: !canChange }}>
      {(answers) =>
        canChange ? (
          children(answers, true)
        ) : (
          <View pointerEvents="none">{children(answers, false)}</View>
        )
      }
    </Load>
  );
}
