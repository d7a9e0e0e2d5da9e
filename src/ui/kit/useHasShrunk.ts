import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';
import { DOUBLE_TAP } from './touchSize';

/** A list has just lost a row: the next has moved under the finger, and a double tap would hit it. */
export function useHasShrunk(count: number) {
  const [settled, settle] = useState(count);
  if (count > settled) settle(count);
  useEffect(() => clock.after(DOUBLE_TAP, () => settle(count)), [count]);
  return count < settled;
}
