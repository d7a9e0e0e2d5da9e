import type { ReactNode } from 'react';
import { KeyboardAvoidingView, View, type ViewStyle } from 'react-native';
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated';
import { device } from '@/platform/device';
import { Page } from '../styleGuide';
import { flex } from '../theme';
import { ContentHeader } from './ContentHeader';
import { FixedBottom } from './FixedBottom';
import { Header } from './Header';
import { HEADER_HEIGHT_MAX, type NewHeaderProps } from './NewHeader';
import { useContentScroll } from './useContentScroll';
import { useContentStyle } from './useContentStyle';

export interface FrameProps extends Omit<NewHeaderProps, 'y'> {
  /** The title stands in the fixed bar, in capitals. No actions stand beside it. */
  fixedBar?: boolean;
  /** Stands below the title and stays in view. */
  header?: ReactNode;
  /** Stands below the scrolling body and stays in view. */
  footer?: ReactNode;
  padding?: boolean;
}

/** What a body needs to scroll under the frame's header. */
export interface UnderHeader {
  onScroll?: ScrollHandlerProcessed;
  /** How far down a header reaches that lies over the body. */
  top: number;
  contentStyle: ViewStyle & { paddingTop: number };
}

interface TitledProps extends Omit<FrameProps, 'fixedBar' | 'footer'> {
  children: (under: UnderHeader) => ReactNode;
}

/** A title over a scrolling body: what `Content` and `ListContent` have in common. */
export function ContentFrame({
  fixedBar,
  footer,
  ...titled
}: FrameProps & Pick<TitledProps, 'children'>) {
  const Titled = fixedBar ? UnderBar : UnderTitle;
  return (
    <KeyboardAvoidingView behavior={device.os === 'ios' ? 'padding' : 'height'} style={Page}>
      <Titled {...titled} />
      {footer ? <FixedBottom>{footer}</FixedBottom> : null}
    </KeyboardAvoidingView>
  );
}

/** The title is large, and collapses as the body scrolls. */
function UnderTitle({ header, padding = true, children, ...headerProps }: TitledProps) {
  const { y, onScroll, headerStyle, headerHeight, onHeaderLayout, contentStyle } = useContentScroll(
    { padding },
  );
  const top = HEADER_HEIGHT_MAX + headerHeight;

  return (
    <>
      <Animated.View style={headerStyle}>
        <ContentHeader {...headerProps} y={y} />
        <View onLayout={onHeaderLayout}>{header}</View>
      </Animated.View>
      <View style={flex}>{children({ onScroll, top, contentStyle })}</View>
    </>
  );
}

function UnderBar({
  title,
  onBackPress,
  showBackButton = true,
  header,
  padding = true,
  children,
}: TitledProps) {
  const contentStyle = useContentStyle(padding);

  return (
    <>
      <Header close={onBackPress} label={title} type={showBackButton ? 'arrow' : undefined} />
      {header}
      <View style={flex}>{children({ top: 0, contentStyle })}</View>
    </>
  );
}
