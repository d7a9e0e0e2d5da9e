import { memo, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  Dimensions,
  KeyboardAvoidingView,
  Modal as NativeModal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackPress } from '@/core/hooks';
import { clock } from '@/platform/clock';
import { Boundary } from '../Boundary';
import { createEntries, Entries } from '../entries';
import { ScrollArea } from '../ScrollArea';
import { colors, space } from '../theme';
import { AboveKeyboard } from './AboveKeyboard';
import { Holds } from './hold';
import { AlertShield, DialogShield, Shield } from './Shield';
import { Toaster } from './Toaster';
import { useModalWindow, WindowAround } from './useModalWindow';

/** Milliseconds from its opening in which a tap beside a window, or the back key, is not meant for it. */
const TO_NOTICE = 1000;

export type ModalType = 'fullscreen' | 'fullscreenBorder' | 'center' | 'bottom';

export interface ModalProps {
  isVisible: boolean;
  /** What screen readers call it: its title, where it shows one. */
  name: string;
  type?: ModalType;
  children?: ReactNode;
  /** The backdrop or the back key was pressed. The owner hides the modal. */
  onBackdropPress?: () => void;
  /** False: backdrop and back key do nothing. */
  dismissible?: boolean;
  /**
   * It can be closed also while something in it is busy, because that changes nothing. The press
   * belongs to a component of the content, which ends with it, so that nothing follows later.
   */
  mayLeave?: boolean;
  backDropOpacity?: number;
  modalProps?: {
    /** The modal has finished closing: what comes next may open now. */
    onModalHide?: () => void;
    backdropOpacity?: number;
    style?: StyleProp<ViewStyle>;
  };
}

/**
 * Everything that lies over a screen: pages, dialogs, sheets. The content ends while another screen,
 * such as the support page, covers its own: what must outlast that is kept by its owner.
 */
export function Modal({
  isVisible: isWanted,
  name,
  type = 'fullscreen',
  children,
  onBackdropPress,
  dismissible = true,
  mayLeave = false,
  backDropOpacity = 0.6,
  modalProps = {},
}: ModalProps) {
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const [entries] = useState(createEntries);
  const { isVisible, isOpen, windowGone, progress, asAround } = useModalWindow(isWanted, () => {
    entries.clear();
    modalProps.onModalHide?.();
  });
  const openedAt = useRef(0);
  useLayoutEffect(() => {
    entries.setOpen(isOpen);
    openedAt.current = clock.now();
  }, [entries, isOpen]);
  const [held, count] = useState(0);
  const isHeld = held > 0 && !mayLeave;
  const travel = useSharedValue(Dimensions.get('screen').height);
  const [height, setHeight] = useState(0);

  const dismiss = () => {
    if (isVisible && dismissible && !isHeld) onBackdropPress?.();
  };
  const onBackKey = () => {
    if (clock.now() - openedAt.current >= TO_NOTICE) dismiss();
  };
  useBackPress(onBackKey, isVisible);

  const opacity = modalProps.backdropOpacity ?? backDropOpacity;
  const backdropStyle = useAnimatedStyle(() => ({ opacity: progress.get() * opacity }));
  const contentStyle = useAnimatedStyle(() =>
    type === 'center'
      ? {
          opacity: progress.get(),
          transform: [{ scale: interpolate(progress.get(), [0, 1], [0.94, 1]) }],
        }
      : { transform: [{ translateY: (1 - progress.get()) * travel.get() }] },
  );
  // While it comes or goes, the second half of a double tap would hit what nobody aimed at.
  const shieldStyle = useAnimatedStyle(() => ({ display: progress.get() < 1 ? 'flex' : 'none' }));

  return (
    <NativeModal
      animationType="none"
      aria-label={name}
      navigationBarTranslucent
      onRequestClose={onBackKey}
      statusBarTranslucent
      transparent
      visible={isOpen}
    >
      <WindowLife onEnd={windowGone} />
      <GestureHandlerRootView style={styles.window}>
        <Animated.View style={[styles.backdrop, backdropStyle]} />
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={dismiss}
          style={StyleSheet.absoluteFill}
          testID="backdrop"
        />
        {/* It may bring what an impatient finger was still asking for, and is to be read. */}
        <Shield rest={TO_NOTICE} restarts={false} />
        <KeyboardAvoidingView
          behavior="padding"
          // A page over the screen brings its own.
          enabled={type === 'center' || type === 'bottom'}
          pointerEvents="box-none"
          style={[
            styles.frame,
            type === 'center' && [
              styles.centred,
              { marginBottom: width * 0.05 + bottom, marginTop: width * 0.05 + top },
            ],
            type === 'bottom' && { paddingTop: top + space.xl },
          ]}
        >
          <Animated.View
            accessibilityViewIsModal
            onAccessibilityEscape={dismiss}
            onLayout={({ nativeEvent }) => {
              travel.set(nativeEvent.layout.height);
              setHeight(nativeEvent.layout.height);
            }}
            pointerEvents={type === 'center' ? 'box-none' : 'auto'}
            style={[
              ModalStyle[type],
              type === 'fullscreen' && { marginTop: Math.max(width * 0.1, top) },
              type === 'fullscreenBorder' && { marginTop: top },
              modalProps.style,
              contentStyle,
            ]}
          >
            {/* A form in a sheet leaves the page below where it is. */}
            <ScrollArea value={undefined}>
              <Entries value={entries}>
                <Holds value={{ isHeld, count }}>
                  <WindowAround value={asAround}>
                    <Still still={!isVisible}>{children}</Still>
                  </WindowAround>
                </Holds>
              </Entries>
            </ScrollArea>
          </Animated.View>
        </KeyboardAvoidingView>
        <Animated.View style={[StyleSheet.absoluteFill, shieldStyle]} />
        <Shield />
        <AlertShield />
        <DialogShield />
        <WindowToasts above={type === 'bottom' ? height : undefined} />
      </GestureHandlerRootView>
    </NativeModal>
  );
}

/** The window hides the app's own toasts, so it shows them again, above the keyboard. */
export const WindowToasts = ({ above }: { above?: number }) => (
  <AboveKeyboard>
    <Boundary>
      <Toaster above={above} overDialog />
    </Boundary>
  </AboveKeyboard>
);

/**
 * Lives as long as the modal's window. Only one system reports that a window has closed, but all
 * of them take its content down then.
 */
function WindowLife({ onEnd }: { onEnd: () => void }) {
  useLayoutEffect(() => onEnd, [onEnd]);
  return null;
}

/** Leaves the content as it was while the modal closes: its owner may have let go of the data. */
const Still = memo(
  ({ children }: { children: ReactNode; still: boolean }) => children,
  (_, next) => next.still,
);

const topCorners = { borderTopLeftRadius: 20, borderTopRightRadius: 20 };

const ModalStyle = StyleSheet.create({
  fullscreen: {
    ...topCorners,
    backgroundColor: colors.white,
    flex: 1,
    overflow: 'hidden',
  },
  fullscreenBorder: { ...topCorners, flex: 1, overflow: 'hidden' },
  center: { flexShrink: 1 },
  bottom: { ...topCorners, flexShrink: 1 },
});

const styles = StyleSheet.create({
  window: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
  frame: { flex: 1, justifyContent: 'flex-end' },
  centred: { justifyContent: 'center', marginHorizontal: '5%' },
});
