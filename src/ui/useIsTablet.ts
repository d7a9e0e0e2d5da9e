import { useWindowDimensions } from 'react-native';

/** Whether the window has a tablet's room both ways. A phone that is folded loses it. */
export function useIsTablet() {
  const { height, width } = useWindowDimensions();
  return Math.min(height, width) >= 600;
}
