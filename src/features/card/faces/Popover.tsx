import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useBackPress, useIsCovered } from '@/core/hooks';
import { WindowToasts } from '@/ui/kit/Modal';
import { colors } from '@/ui/theme';

/** Upper right corner of the button, in the window. */
export interface Anchor {
  right: number;
  top: number;
}

interface PopoverProps {
  /** Nothing: closed. */
  anchor: Anchor | undefined;
  /** Its name for screen readers. */
  label: string;
  width: number;
  height: number;
  onClose: () => void;
  children: ReactNode;
}

/** A small white sheet above a button. A press anywhere else closes it. */
export function Popover({ anchor, label, width, height, onClose, children }: PopoverProps) {
  const window = useWindowDimensions();
  // Its window lies above all screens, also above the page of a tapped notification.
  const isOpen = !useIsCovered() && anchor !== undefined;
  useBackPress(onClose, isOpen);

  if (!isOpen) return null;
  // Of a card that is sliding in, the button may still be outside.
  const right = Math.min(Math.max(window.width - anchor.right, GAP), window.width - width - GAP);
  return (
    <Modal
      aria-label={label}
      animationType="fade"
      onRequestClose={onClose}
      statusBarTranslucent
      transparent
      visible
    >
      <Pressable
        accessibilityLabel="Fechar"
        accessibilityRole="button"
        onPress={onClose}
        style={styles.overlay}
      />
      <View style={[styles.sheet, { height, right, top: anchor.top - height - GAP, width }]}>
        {children}
        <View style={styles.arrow} />
      </View>
      <WindowToasts />
    </Modal>
  );
}

const GAP = 12;
const ARROW = 14;

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: colors.modalBackgroundRGBA },
  sheet: { backgroundColor: colors.white, borderRadius: 8, padding: 8, position: 'absolute' },
  arrow: {
    backgroundColor: colors.white,
    bottom: -ARROW / 2,
    height: ARROW,
    position: 'absolute',
    right: 24,
    transform: [{ rotate: '45deg' }],
    width: ARROW,
  },
});
