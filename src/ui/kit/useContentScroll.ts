import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { colors } from '../theme';
import { HEADER_HEIGHT_MAX } from './NewHeader';
import { useContentStyle } from './useContentStyle';

/** Ties a collapsing header to the body that scrolls under it. */
export function useContentScroll({ padding }: { padding: boolean }) {
  const [headerHeight, setHeaderHeight] = useState(0);
  const y = useSharedValue(0);
  const contentStyle = useContentStyle(padding, HEADER_HEIGHT_MAX + headerHeight);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    // Further down the header stands still, and is spared the work.
    y.set(Math.min(contentOffset.y, HEADER_HEIGHT_MAX));
  });

  const border = useAnimatedStyle(() => ({
    borderBottomWidth: interpolate(y.get(), [0, HEADER_HEIGHT_MAX], [0, 1], Extrapolation.CLAMP),
  }));

  const onHeaderLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeaderHeight(Math.round(nativeEvent.layout.height));

  return {
    y,
    onScroll,
    headerStyle: [styles.header, border],
    headerHeight,
    onHeaderLayout,
    contentStyle,
  };
}

const styles = StyleSheet.create({
  header: {
    backgroundColor: colors.darkWhite,
    borderBottomColor: '#CCCCCC75',
    left: 0,
    position: 'absolute',
    right: 0,
    top: 0,
    zIndex: 1,
  },
});
