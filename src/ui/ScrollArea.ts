import { createContext, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

interface ScrollAreaValue {
  view: RefObject<ScrollView | null>;
  /** Where its content begins, below what lies over it. */
  start: number;
}

/** The page that scrolls, for what lies in it and has to be seen. */
export const ScrollArea = createContext<ScrollAreaValue | undefined>(undefined);

/** The types of the scroll view leave it out. */
type WithContent = ScrollView & { getInnerViewRef: () => View };

/** Brings a part of the content to where the content begins. */
export function scrollTo(part: View, { view, start }: ScrollAreaValue) {
  const scroll = view.current as WithContent | null;
  if (!scroll) return;
  part.measureLayout(scroll.getInnerViewRef(), (_, top) => scroll.scrollTo({ y: top - start }));
}
