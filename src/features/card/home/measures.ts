import { useWindowDimensions } from 'react-native';
import { useIsTablet } from '@/ui/useIsTablet';

/** A card keeps its height when the phone turns, but not when it is folded. */
export function useCarouselHeight() {
  const { height, width } = useWindowDimensions();
  return useIsTablet() ? 200 : Math.min(height, width) / 2.5;
}

/** How much of a card beside the one in front is seen. */
export const ASIDE = 0.3;
