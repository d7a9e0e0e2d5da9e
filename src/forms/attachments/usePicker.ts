import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useIsCovered } from '@/core/hooks';
import { say } from '@/core/say';
import { memberIdentity } from '@/core/session/tokens';
import { clock } from '@/platform/clock';
import { PhoneError } from '@/platform/phoneError';
import {
  type Choice,
  getPicture,
  NOT_ATTACHED,
  type PickedFile,
  type PickerKind,
} from './getPicture';

/** The inputs that wait for a file. Each is told when the member has to wait for it. */
const waiting = new Set<() => void>();

/** Whether a file is still on its way into a form; tells the member to wait for it. */
export function mustWaitForFile() {
  if (waiting.size > 0) askToWait();
  for (const begin of waiting) begin();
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
 * attached, nothing is sent without it and its screen can't be left. Whoever has waited long enough
 * is let go, and it comes no more.
 *
 * `const [pick, isPicking] = usePicker();`
 */
export function usePicker() {
  const [awaited, setAwaited] = useState<object[]>([]);
  const isPicking = awaited.length > 0;
  const isCovered = useIsCovered();
  /** The member knows that they wait. */
  const [isTold, setTold] = useState(false);
  usePreventRemove(isPicking && !isCovered, () => {
    askToWait();
    setTold(true);
  });

  /** Waited for too long: whatever comes then is late for a form that may be on its way already. */
  const givenUp = useRef(new WeakSet());
  const giveUp = useEffectEvent(() => {
    for (const each of awaited) givenUp.current.add(each);
    setAwaited([]);
    say('warning', 'O arquivo não chegou. Tente anexá-lo novamente.');
  });
  const isWaiting = isPicking && isTold;
  useEffect(() => (isWaiting ? clock.after(LONGEST_WAIT, () => giveUp()) : undefined), [isWaiting]);

  // Ends with the drawing that shows the file, so there is no moment between the two.
  useLayoutEffect(() => {
    if (!isPicking) return;
    const begin = () => setTold(true);
    waiting.add(begin);
    return () => void waiting.delete(begin);
  }, [isPicking]);

  /** Resolves to false where whatever came was late: the member has gone on without it. */
  async function pick(attach: (file: PickedFile) => void, kind?: PickerKind, chosen?: Choice) {
    const own = {};
    const member = memberIdentity();
    const isLate = () => givenUp.current.has(own) || memberIdentity() !== member;
    setTold(false);
    setAwaited((list) => [...list, own]);
    const file = await getPicture(kind, chosen).catch((error) => {
      if (!isLate()) tellFailure(error);
    });
    if (file && !isLate()) attach(file);
    setAwaited((list) => list.filter((each) => each !== own));
    return !isLate();
  }

  return [pick, isPicking] as const;
}
