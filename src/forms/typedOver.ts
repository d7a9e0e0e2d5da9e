import { useRef } from 'react';
import type { TextFormat } from './textFormats';

/**
 * What was put into a text, if nothing was taken out of it. Where the same signs follow, only the caret
 * tells which ones are new.
 */
function addedTo(before: string, after: string, caret = after.length) {
  const length = after.length - before.length;
  let alike = 0;
  while (alike < before.length && before.charAt(alike) === after.charAt(alike)) alike++;
  const isNewAt = (place: number) =>
    length > 0 && before === after.slice(0, place) + after.slice(place + length);
  const start = [caret - length, alike].find(isNewAt);
  return start === undefined ? undefined : after.slice(start, start + length);
}

export interface Standing {
  /** What stands in the field. */
  text: string;
  /** Whether a text has more signs than the field has room for. */
  isOver?: TextFormat['isOver'];
  /** What stands there is replaced also where there is room: it came filled in, or is a quantity. */
  isReplaced?: boolean;
  /** What is too much shows, for the form to refuse it. */
  takesMore?: boolean;
}

interface Typing {
  /** Nothing was typed since the member has tapped the field. */
  isTapped: boolean;
  /** What stood there when the present value was begun. */
  former?: string;
  /** The text that the phone has reported last. */
  reported: string;
}

/**
 * Who taps a field that is filled in and types means another value, wherever the tap has put the caret.
 * Phones would add the digits to what stands there, and select it only at times.
 */
export function useTypedOver({ text, isOver = () => false, isReplaced, takesMore }: Standing) {
  const typing = useRef<Typing>({ isTapped: false, reported: '' });
  const caret = useRef<number>(undefined);
  const isFull = (held: string) => isOver(`${held}0`);

  function judge(typed: string): { meant: string | undefined; next: Typing } {
    const { isTapped, former, reported } = typing.current;
    const next: Typing = { isTapped: false, reported: typed };
    const goOn = { meant: typed, next };

    // Keys may come faster than the phone takes over the new value: then the former still stands there.
    const put = addedTo(reported, typed, caret.current);
    const isNext = put !== undefined || addedTo(typed, reported) !== undefined;
    // All of the new value was taken back.
    if (isNext && typed === former) return { meant: '', next: { ...next, former } };
    const isLate =
      former !== undefined && isNext && addedTo(former, typed, caret.current) !== undefined;
    const before = isLate ? former : text;
    const added = addedTo(before, typed, caret.current);
    if (!before || added === undefined) return goOn;
    // Several keys that come at once are no number that was pasted whole.
    const isPasted = isFull(reported && put ? put : added);
    const isNew = isLate || isPasted || (isTapped && (isReplaced || isFull(before)));
    if (isNew) return { meant: added, next: { ...next, former: before } };
    // The caret may still be where the tap had put it.
    if (former !== undefined) return { meant: before + added, next };
    return isOver(typed) && !takesMore ? { meant: undefined, next } : goOn;
  }

  return {
    /** Where the caret stands in the text that is judged next. */
    caretAt: (place: number) => {
      caret.current = place;
    },
    tap: () => {
      typing.current = { isTapped: true, reported: '' };
    },
    /** What is meant by a text that the phone reports: nothing where it has a sign too many. */
    meant: (typed: string) => judge(typed).meant,
    note: (typed: string) => {
      typing.current = judge(typed).next;
    },
  };
}
