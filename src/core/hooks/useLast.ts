import { useState } from 'react';

/** What was there last: a question keeps its words while its dialog closes. */
export function useLast<T>(value: T) {
  const [last, setLast] = useState(value);
  if (value == null || value === last) return last;
  setLast(value);
  return value;
}
