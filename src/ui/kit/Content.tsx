import { cloneElement, type Ref, useImperativeHandle, useRef } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { ScrollArea } from '../ScrollArea';
import { flex } from '../theme';
import { ContentFrame, type FrameProps, type UnderHeader } from './ContentFrame';

interface BodyProps extends Omit<ScrollViewProps, 'onScroll' | 'style'> {
  scroll?: boolean;
  scrollRef?: Ref<ScrollView>;
}

export interface ContentProps extends FrameProps, BodyProps {}

/** The frame of a screen: a title over a scrolling body. */
export function Content({
  title,
  fixedBar,
  right,
  onBackPress,
  showBackButton,
  header,
  footer,
  padding,
  ...body
}: ContentProps) {
  return (
    <ContentFrame
      {...{ title, fixedBar, right, onBackPress, showBackButton, header, footer, padding }}
    >
      {(under) => <Body {...body} {...under} />}
    </ContentFrame>
  );
}

function Body({
  top,
  contentStyle,
  scroll = true,
  contentContainerStyle,
  refreshControl,
  scrollRef,
  children,
  ...scrollProps
}: BodyProps & UnderHeader) {
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(scrollRef, () => scrollView.current as ScrollView);

  return (
    <Animated.ScrollView
      keyboardShouldPersistTaps="always"
      ref={scrollView as Ref<Animated.ScrollView>}
      // The header would hide the spinner.
      refreshControl={refreshControl && cloneElement(refreshControl, { progressViewOffset: top })}
      scrollEnabled={scroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      style={flex}
      {...scrollProps}
      contentContainerStyle={[contentStyle, contentContainerStyle]}
    >
      <ScrollArea value={{ view: scrollView, start: contentStyle.paddingTop }}>
        {children}
      </ScrollArea>
    </Animated.ScrollView>
  );
}
