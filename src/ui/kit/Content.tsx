import { cloneElement, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import {
  KeyboardAvoidingView,
  type ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { device } from '@/platform/device';
import { ScrollArea } from '../ScrollArea';
import { colors, flex } from '../theme';
import { ContentHeader } from './ContentHeader';
import { HEADER_HEIGHT_MAX, type NewHeaderProps } from './NewHeader';
import { useContentScroll } from './useContentScroll';

export interface ContentProps
  extends Omit<NewHeaderProps, 'y'>,
    Omit<ScrollViewProps, 'onScroll' | 'style'> {
  /** Stands below the title and stays in view. */
  header?: ReactNode;
  /** Stands below the scrolling body and stays in view. */
  footer?: ReactNode;
  padding?: boolean;
  scroll?: boolean;
  scrollRef?: Ref<ScrollView>;
}

/** The frame of a screen: a title that collapses over a scrolling body. */
export function Content({
  title,
  right,
  onBackPress,
  showBackButton,
  header,
  footer,
  padding = true,
  scroll = true,
  contentContainerStyle,
  refreshControl,
  scrollRef,
  children,
  ...scrollProps
}: ContentProps) {
  const { y, onScroll, headerStyle, headerHeight, onHeaderLayout, contentStyle } = useContentScroll(
    { padding },
  );
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(scrollRef, () => scrollView.current as ScrollView);

  return (
    <KeyboardAvoidingView behavior={device.os === 'ios' ? 'padding' : 'height'} style={flex}>
      <Animated.View style={headerStyle}>
        <ContentHeader
          onBackPress={onBackPress}
          right={right}
          showBackButton={showBackButton}
          title={title}
          y={y}
        />
        <View onLayout={onHeaderLayout}>{header}</View>
      </Animated.View>
      <Animated.ScrollView
        keyboardShouldPersistTaps="always"
        onScroll={onScroll}
        ref={scrollView as Ref<Animated.ScrollView>}
        // The header would hide the spinner.
        refreshControl={
          refreshControl &&
          cloneElement(refreshControl, { progressViewOffset: HEADER_HEIGHT_MAX + headerHeight })
        }
        scrollEnabled={scroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={styles.body}
        {...scrollProps}
        contentContainerStyle={[contentStyle, contentContainerStyle]}
      >
        <ScrollArea value={{ view: scrollView, start: contentStyle.paddingTop }}>
          {children}
        </ScrollArea>
      </Animated.ScrollView>
      {footer}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.white, flex: 1 },
});
