import { useState } from 'react';
import { press } from '@/testing';
import { Button } from '@/ui/kit/Button';
import { HomeWidgetModal } from './HomeWidgetModal';

const ANEW = 'Start anew';

/** The pop-ups of one home after another, on the same phone. */
export function Starts() {
  const [count, setCount] = useState(0);
  return (
    <>
      <Button label={ANEW} onPress={() => setCount(count + 1)} type="green" />
      <HomeWidgetModal key={count} show />
    </>
  );
}

export const startAnew = () => press(ANEW);
