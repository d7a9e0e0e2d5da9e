import { abbreviateWordWithFirstLetterFromSpacing } from '@/core/format';

/** A kind as an event names it, which has only so much `room` for it. */
export const shortened = (atribute: string, room: number) =>
  atribute.length > room ? abbreviateWordWithFirstLetterFromSpacing(atribute) : atribute;
