import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated';
import { device } from '@/platform/device';
import { colors, flex } from '../theme';
import { ContentHeader } from './ContentHeader';
import { FixedBottom } from './FixedBottom';
import { HEADER_HEIGHT_MAX, type NewHeaderProps } from './NewHeader';
import { useContentScroll } from './useContentScroll';

export interface FrameProps extends Omit<NewHeaderProps, 'y'> {
  /** Stands below the title and stays in view. */
  header?: ReactNode;
  /** Stands below the scrolling body and stays in view. */
  footer?: ReactNode;
  padding?: boolean;
}

/** What a body needs to scroll under the frame's header. */
export interface UnderHeader {
  onScroll: ScrollHandlerProcessed;
  /** How far down the expanded header reaches. */
  top: number;
  contentStyle: ViewStyle & { paddingTop: number };
}

/** A title that collapses over a scrolling body: what `Content` and `ListContent` have in common. */
export function ContentFrame({
  header,
  footer,
  padding = true,
  children,
  ...headerProps
}: FrameProps & { children: (under: UnderHeader) => ReactNode }) {
  const { y, onScroll, headerStyle, headerHeight, onHeaderLayout, contentStyle } = useContentScroll(
    { padding },
  );
  const top = HEADER_HEIGHT_MAX + headerHeight;

  return (
    <KeyboardAvoidingView behavior={device.os === 'ios' ? 'padding' : 'height'} style={flex}>
      <Animated.View style={headerStyle}>
        <ContentHeader {...headerProps} y={y} />
        <View onLayout={onHeaderLayout}>{header}</View>
      </Animated.View>
      <View style={styles.body}>{children({ onScroll, top, contentStyle })}</View>
      {footer ? <FixedBottom>{footer}</FixedBottom> : null}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.white, flex: 1 },
});
