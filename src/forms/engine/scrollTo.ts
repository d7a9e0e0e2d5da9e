import type { ScrollView, View } from 'react-native';
import { padding } from '@/ui/theme';

/** The types of the scroll view leave it out. */
type WithContent = ScrollView & { getInnerViewRef: () => View };

/** Brings a part of a scroll view's content to its top. */
export function scrollTo(part: View, scroll: ScrollView) {
  part.measureLayout((scroll as WithContent).getInnerViewRef(), (_, top) =>
    scroll.scrollTo({ y: top - padding.padding }),
  );
}
