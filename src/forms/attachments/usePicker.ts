import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useIsCovered } from '@/core/hooks';
import { say } from '@/core/say';
import { clock } from '@/platform/clock';
import { PhoneError } from '@/platform/phoneError';
import {
  type Choice,
  getPicture,
  NOT_ATTACHED,
  type PickedFile,
  type PickerKind,
} from './getPicture';

/** The inputs that wait for a file. */
const waiting = new Set<object>();

/** Whether a file is still on its way into a form; tells the member to wait for it. */
export function mustWaitForFile() {
  if (waiting.size > 0) askToWait();
  return waiting.size > 0;
}

const askToWait = () => say('warning', 'Aguarde a foto ser anexada');

/** Milliseconds. A photo that first has to come from a cloud may take for ever. */
const LONGEST_WAIT = 15_000;

/** Who allows no access has just said so, and knows. */
function tellFailure(error: unknown) {
  if (error instanceof PhoneError && error.code === 'denied') return;
  say('error', NOT_ATTACHED);
}

/**
 * Gets a file from the member for an input. Making a large photo small takes a moment: until it is
 * attached, nothing is sent without it and its screen can't be left.
 *
 * `const [pick, isPicking] = usePicker();`
 */
export function usePicker() {
  const [underWay, setUnderWay] = useState(0);
  const isPicking = underWay > 0;
  const isCovered = useIsCovered();
  const [picks, setPicks] = useState(0);
  /** The pick that has been waited for long enough. */
  const [givenUp, setGivenUp] = useState(0);
  const mayLeave = picks > 0 && givenUp === picks;
  usePreventRemove(isPicking && !isCovered && !mayLeave, () => {
    askToWait();
    clock.after(LONGEST_WAIT, () => setGivenUp(picks));
  });

  // What comes for a form that was left must not get into the next one.
  const isLeft = useRef(false);
  useEffect(() => {
    isLeft.current = false;
    if (!mayLeave) return undefined;
    return () => {
      isLeft.current = true;
    };
  }, [mayLeave]);

  // Ends with the drawing that shows the file, so there is no moment between the two.
  useLayoutEffect(() => {
    if (!isPicking) return;
    const input = {};
    waiting.add(input);
    return () => void waiting.delete(input);
  }, [isPicking]);

  async function pick(attach: (file: PickedFile) => void, kind?: PickerKind, chosen?: Choice) {
    setPicks((count) => count + 1);
    setUnderWay((count) => count + 1);
    const file = await getPicture(kind, chosen).catch((error) => {
      if (!isLeft.current) tellFailure(error);
    });
    if (file && !isLeft.current) attach(file);
    setUnderWay((count) => count - 1);
  }

  return [pick, isPicking] as const;
}
