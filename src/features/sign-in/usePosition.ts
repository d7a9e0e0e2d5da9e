import { useEffect, useState } from 'react';
import { getPosition, type Position } from '@/core/location';

/** Where the phone is, asked once. Forms send it along when it has come; nobody waits for it. */
export function usePosition() {
  const [position, setPosition] = useState<Position>();
  useEffect(() => {
    void getPosition(false).then(setPosition);
  }, []);
  return position;
}
