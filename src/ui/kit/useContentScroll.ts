import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appEvents } from '@/platform/appEvents';
import { colors, space } from '../theme';
import { HEADER_HEIGHT_MAX } from './NewHeader';

/** Ties a collapsing header to the body that scrolls under it. */
export function useContentScroll({ padding }: { padding: boolean }) {
  const { bottom } = useSafeAreaInsets();
  const [headerHeight, setHeaderHeight] = useState(0);
  const [isKeyboardShown, setKeyboardShown] = useState(false);
  const y = useSharedValue(0);

  useEffect(() => appEvents.onKeyboard(setKeyboardShown), []);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    y.set(contentOffset.y);
  });

  const border = useAnimatedStyle(() => ({
    borderBottomWidth: interpolate(y.get(), [0, HEADER_HEIGHT_MAX], [0, 1], Extrapolation.CLAMP),
  }));

  const onHeaderLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeaderHeight(Math.round(nativeEvent.layout.height));

  const margin = padding ? space.m : 0;

  return {
    y,
    onScroll,
    headerStyle: [styles.header, border],
    headerHeight,
    onHeaderLayout,
    contentStyle: {
      flexGrow: 1,
      padding: margin,
      paddingTop: HEADER_HEIGHT_MAX + headerHeight + margin,
      paddingBottom: margin + (isKeyboardShown ? 0 : bottom),
    },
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
