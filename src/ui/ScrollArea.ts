import { createContext, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { space } from './theme';

interface ScrollAreaValue {
  view: RefObject<ScrollView | null>;
  /** Where its content begins, below what lies over it. */
  start: number;
}

/** The page that scrolls, for what lies in it and has to be seen. */
export const ScrollArea = createContext<ScrollAreaValue | undefined>(undefined);

/** The types of the scroll view leave it out. */
type WithContent = ScrollView & { getInnerViewRef: () => View };

interface ScrollOptions extends ScrollAreaValue {
  /** False: the content is there at once, and nobody sees it move. */
  animated?: boolean;
}

/** Brings a part of the content to where the content begins. */
export function scrollTo(part: View, { view, start, animated }: ScrollOptions) {
  const scroll = view.current as WithContent | null;
  if (!scroll) return;
  part.measureLayout(scroll.getInnerViewRef(), (_, top) =>
    scroll.scrollTo({ animated, y: top - start }),
  );
}

/** Scrolls no further than it takes to see a part of the content whole. */
export function bringIntoView(part: View, area: ScrollOptions) {
  const scroll = area.view.current as WithContent | null;
  scroll?.getNativeScrollRef()?.measureInWindow((_x, areaTop, _width, room) =>
    part.measureInWindow((_partX, partTop, _partWidth, height) => {
      const top = partTop - areaTop;
      const lowest = room - height - space.m;
      if (top < area.start) scrollTo(part, area);
      else if (top > lowest) scrollTo(part, { ...area, start: Math.max(area.start, lowest) });
    }),
  );
}
