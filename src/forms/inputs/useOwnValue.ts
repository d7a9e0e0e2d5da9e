import { useState } from 'react';

const isNone = (value: unknown) => value === undefined || value === null || value === '';

/**
 * A choice that the input keeps itself, from a starting one. When its value changes from outside,
 * as when the form is emptied, the choice follows.
 */
export function useOwnValue<Value>(
  value: Value | undefined,
  start: Value | undefined,
  onChange?: (value: Value) => void,
) {
  const [state, setState] = useState({ value, choice: isNone(value) ? start : value });
  if (state.value !== value) setState({ value, choice: value });

  function choose(choice: Value) {
    setState({ value, choice });
    onChange?.(choice);
  }
  return [state.choice, choose] as const;
}
