import { useState } from 'react';
import { isMissing } from '../engine/rules';

/**
 * A choice that the input keeps itself, from a starting one. When its value changes from outside,
 * as when the form is emptied, the choice follows.
 */
export function useOwnValue<Value>(
  value: Value | undefined,
  start: Value | undefined,
  onChange?: (value: Value) => void,
) {
  const [state, setState] = useState({ value, choice: isMissing(value) ? start : value });
  if (state.value !== value) setState({ value, choice: value });

  function choose(choice: Value) {
    setState({ value, choice });
    onChange?.(choice);
  }
  return [state.choice, choose] as const;
}
