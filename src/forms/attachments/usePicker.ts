import { usePreventRemove } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useIsCovered } from '@/core/hooks';
import { say } from '@/core/say';
import { type Choice, getPicture, type PickedFile, type PickerKind } from './getPicture';

/** The inputs that wait for a file. */
const waiting = new Set<object>();

/** Whether a file is still on its way into a form; tells the member to wait for it. */
export function mustWaitForFile() {
  if (waiting.size > 0) askToWait();
  return waiting.size > 0;
}

const askToWait = () => say('warning', 'Aguarde a foto ser anexada');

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
  usePreventRemove(isPicking && !isCovered, askToWait);

  // Ends with the drawing that shows the file, so there is no moment between the two.
  useLayoutEffect(() => {
    if (!isPicking) return;
    const input = {};
    waiting.add(input);
    return () => void waiting.delete(input);
  }, [isPicking]);

  /** A pick that fails leaves everything as it was. */
  async function pick(attach: (file: PickedFile) => void, kind?: PickerKind, chosen?: Choice) {
    setUnderWay((count) => count + 1);
    const file = await getPicture(kind, chosen).catch(() => undefined);
    if (file) attach(file);
    setUnderWay((count) => count - 1);
  }

  return [pick, isPicking] as const;
}
