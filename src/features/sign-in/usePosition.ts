import { useEffect, useState } from 'react';
import { type Position, positionAlong } from '@/core/location';

/** Where the phone is, asked once. Forms send it along when it has come; nobody waits for it. */
export function usePosition() {
  const [position, setPosition] = useState<Position>();
  useEffect(() => {
    void positionAlong().then(setPosition);
  }, []);
  return position;
}
