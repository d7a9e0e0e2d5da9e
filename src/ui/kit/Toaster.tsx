import { useEffect, useEffectEvent, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TOAST_ANIMATION, TOAST_DURATION } from '@/core/config';
import { removeToast, type ToastMessage, type ToastType } from '@/core/slices';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
import { createEvent } from '@/platform/event';
import { svgIcons } from '../icons/svgIcons';
import { Text } from '../Text';
import { colors, row, space } from '../theme';
import { useLiveRegion } from '../useLiveRegion';
import { Touchable } from './Touchable';
import { useToastBottom } from './toastRoom';
import { DOUBLE_TAP } from './touchSize';

const changed = createEvent<[]>();

/** The open dialogs, the latest last. Each shows the queue, for its window hides what lies below. */
let dialogs: object[] = [];

/** Whether a window above this one shows the queue: seen through its backdrop, it would be doubled. */
function useIsBelowDialog(overDialog: boolean) {
  const [own] = useState({});
  useLayoutEffect(() => {
    if (!overDialog) return undefined;
    dialogs = [...dialogs, own];
    changed.emit();
    return () => {
      dialogs = dialogs.filter((other) => other !== own);
      changed.emit();
    };
  }, [overDialog, own]);
  return useSyncExternalStore(changed.on, () => dialogs.indexOf(own) < dialogs.length - 1);
}

interface ToasterProps {
  overDialog?: boolean;
  /** The room that a dialog takes at the bottom: they stand above it, as far as there is room. */
  above?: number;
}

/** Shows the queue of short messages, the newest at the bottom. */
export function Toaster({ overDialog = false, above = 0 }: ToasterProps) {
  const { top } = useSafeAreaInsets();
  const queue = useAppSelector((state) => state.toast);
  const [former] = useState(queue);
  // What a form complained of is put right in the dialog, which it would lie over.
  const shown = overDialog
    ? queue.filter((toast) => !toast.letsThrough || !former.includes(toast))
    : queue;
  const [height, setHeight] = useState(2 * AROUND);
  // Beneath a button they keep a little apart from it.
  const { height: screen } = useWindowDimensions();
  const [room, setRoom] = useState(screen);
  const lifted = Math.max(0, screen - room);
  const bottomOfScreen = useToastBottom(height - AROUND + space.s, BOTTOM, lifted);
  const bottom = overDialog ? above || BOTTOM : bottomOfScreen;
  const isBelowDialog = useIsBelowDialog(overDialog);

  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      pointerEvents="box-none"
      style={[styles.screen, { paddingTop: top }, isBelowDialog && styles.hidden]}
    >
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        pointerEvents="box-none"
        style={styles.toaster}
      >
        {shown.map((toast) => (
          // Beside a dialog there is only its backdrop to be pressed.
          <Toast
            isNews={!overDialog || !former.includes(toast)}
            key={toast.id}
            toast={above ? { ...toast, letsThrough: false } : toast}
          />
        ))}
      </View>
      <View pointerEvents="none" style={[styles.below, { height: bottom }]} />
    </View>
  );
}

/** Of texts in their usual size: enlarged, the same words take more lines. */
const MAX_LINES = 4;

interface ToastProps {
  toast: ToastMessage;
  /** False: it was said before the dialog opened, and is only shown above it. */
  isNews: boolean;
}

/** One message, from its fading in to its leaving the queue. */
function Toast({ toast: { id, message, type, letsThrough }, isNews }: ToastProps) {
  const dispatch = useAppDispatch();
  const { fontScale } = useWindowDimensions();
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const { bg, text } = colors.toast[type];
  const live = useLiveRegion(isNews ? message : undefined);

  const close = () => {
    opacity.set(withTiming(0, { duration: TOAST_ANIMATION }));
    clock.after(TOAST_ANIMATION, () => dispatch(removeToast(id)));
  };

  // An early press was meant for the button over which the message has just appeared.
  const [shownAt] = useState(() => clock.now());
  const clearWay = () => clock.now() - shownAt >= DOUBLE_TAP && close();

  const closeByItself = useEffectEvent(close);
  useEffect(() => {
    opacity.set(withTiming(1, { duration: TOAST_ANIMATION }));
    return clock.after(TOAST_DURATION, () => closeByItself());
  }, [opacity]);

  return (
    <Animated.View
      {...(isNews && { ...live, role: 'status' })}
      pointerEvents="box-none"
      style={[styles.toast, fade]}
    >
      {/* It may lie over what the member wants next: a press anywhere on it clears the way. */}
      <Pressable
        accessible={false}
        onPress={clearWay}
        pointerEvents={letsThrough ? 'box-none' : 'auto'}
        style={[styles.row, { backgroundColor: bg }]}
        tabIndex={-1}
      >
        <View pointerEvents={letsThrough ? 'none' : 'auto'} style={styles.content}>
          <ToastIcon type={type} />
          <Text
            color={text}
            numberOfLines={Math.ceil(MAX_LINES * fontScale)}
            style={styles.message}
          >
            {message}
          </Text>
        </View>
        <Touchable
          accessibilityLabel="Fechar"
          hitSlop={20}
          onPress={close}
          style={styles.closeButton}
        >
          <svgIcons.CloseThin fill={QUIET_CLOSE.includes(type) ? colors.blackOpacity40 : text} />
        </Touchable>
      </Pressable>
    </Animated.View>
  );
}

const QUIET_CLOSE: ToastType[] = ['success', 'error', 'warning'];

function ToastIcon({ type }: { type: ToastType }) {
  const fill = colors.toast[type].text;
  switch (type) {
    case 'success':
      return <svgIcons.CheckOutline />;
    case 'warning':
      return <svgIcons.Warning fill={fill} />;
    case 'infogreen':
      return <svgIcons.Check fill={fill} />;
    default:
      return <svgIcons.Exclamation fill={fill} />;
  }
}

const BOTTOM = 20;

/** The room above and beneath them, and beside. */
const AROUND = 20;

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  hidden: { display: 'none' },
  toaster: { alignItems: 'center', gap: space.s, overflow: 'hidden', padding: AROUND },
  below: { flexShrink: 1 },
  toast: { backgroundColor: colors.white, borderRadius: 4, overflow: 'hidden', width: '100%' },
  row: { ...row, justifyContent: 'space-between', paddingHorizontal: space.s, paddingVertical: 12 },
  content: { ...row, flex: 1 },
  message: { flex: 1, lineHeight: 19, marginLeft: 5, marginRight: 14 },
  closeButton: { alignSelf: 'flex-start', paddingTop: space.xxs },
});
