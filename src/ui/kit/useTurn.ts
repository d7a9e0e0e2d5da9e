import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';

/** Long enough for a screen to slide in, and for a dialog to follow the one that led to it. */
const CALM = 400;

let occupants = 0;
const waiting = new Set<() => void>();
let stopCounting: (() => void) | undefined;

function countCalmAnew() {
  stopCounting?.();
  const [first] = waiting;
  stopCounting = first && occupants === 0 ? clock.after(CALM, first) : undefined;
}

/** Something lies over the screen, until what this returns is called. */
export function occupyScreen() {
  occupants += 1;
  countCalmAnew();
  return () => {
    occupants -= 1;
    countCalmAnew();
  };
}

function waitForTurn(begin: () => void) {
  let leave = countCalmAnew;
  const enter = () => {
    waiting.delete(enter);
    leave = occupyScreen();
    begin();
  };
  waiting.add(enter);
  countCalmAnew();
  return () => {
    waiting.delete(enter);
    leave();
  };
}

/**
 * Whether a dialog that nobody pressed for may show. It waits until no other one is open, and then
 * keeps its turn for as long as it is wanted.
 */
export function useTurn(isWanted: boolean) {
  const [hasTurn, setTurn] = useState(false);
  if (hasTurn && !isWanted) setTurn(false);
  useEffect(() => (isWanted ? waitForTurn(() => setTurn(true)) : undefined), [isWanted]);
  return hasTurn && isWanted;
}
