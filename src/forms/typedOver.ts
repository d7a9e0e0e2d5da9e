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
  /** The new value, as far as the last key has begun it or gone on with it. */
  begun?: string;
  /** The text that the phone has reported last. */
  reported: string;
}

/**
 * Who taps a field that is filled in and types means another value, wherever the tap has put the caret
 * and whatever part it has selected. Phones would put the digits into what stands there.
 */
export function useTypedOver({ text, isOver = () => false, isReplaced, takesMore }: Standing) {
  const typing = useRef<Typing>({ isTapped: false, reported: '' });
  const caret = useRef<number>(undefined);
  const selected = useRef({ start: 0, end: 0 });
  const isFull = (held: string) => isOver(`${held}0`);

  /** What has taken the place of a selected part, such as the minutes. */
  function putOver(typed: string) {
    const { start, end } = selected.current;
    const length = typed.length - (text.length - (end - start));
    return end > start && length > 0 ? typed.slice(start, start + length) : undefined;
  }

  function judge(typed: string): { meant: string | undefined; next: Typing } {
    const { isTapped, begun, reported } = typing.current;
    const next: Typing = { isTapped: false, reported: typed };
    const begin = (value: string) => ({ meant: value, next: { ...next, begun: value } });

    // Keys may come faster than the phone takes over the new value: then it still holds the former, too.
    const key = reported ? addedTo(reported, typed, caret.current) : undefined;
    if (begun !== undefined && key) return begin(begun + key);
    const added = (isTapped && putOver(typed)) || addedTo(text, typed, caret.current);
    const isTakenBack = typed.length === reported.length - 1 && addedTo(typed, reported);
    if (begun !== undefined && !added && isTakenBack) return begin(begun.slice(0, -1));

    if (!text || added === undefined) return { meant: typed, next };
    // Points and the like only part a number's digits, but for the "+".
    if (isTapped && /^[^\p{L}\d+]+$/u.test(added))
      return isFull(text) ? { meant: undefined, next: typing.current } : { meant: typed, next };
    const isPasted = isFull(key ?? added);
    if (isPasted || (isTapped && (isReplaced || isFull(text)))) return begin(added);
    // The caret may still be where the tap had put it.
    if (begun !== undefined) return { meant: text + added, next };
    return { meant: takesMore || !isOver(typed) ? typed : undefined, next };
  }

  return {
    select: (selection: { start: number; end: number }) => {
      const take = () => {
        selected.current = selection;
      };
      // Androids put the caret behind what they are about to replace, in the same task as the change.
      const { start, end } = selection;
      if (start === end && end === selected.current.end) queueMicrotask(take);
      else take();
    },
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
