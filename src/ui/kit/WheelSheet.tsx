import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, padding } from '../theme';
import { Modal } from './Modal';
import { SelectHeader, type SelectHeaderProps } from './SelectHeader';

export const MONTHS = [
  ...['janeiro', 'fevereiro', 'março', 'abril', 'maio', 'junho'],
  ...['julho', 'agosto', 'setembro', 'outubro', 'novembro', 'dezembro'],
].map((label, value) => ({ label, value }));

export const numbers = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => ({
    label: String(first + index).padStart(2, '0'),
    value: first + index,
  }));

interface WheelSheetProps extends SelectHeaderProps {
  isVisible: boolean;
  /** Wheels, side by side. */
  children?: ReactNode;
}

/** The sheet in which something is chosen with wheels. */
export function WheelSheet({ isVisible, onCancel, onSelect, children }: WheelSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal isVisible={isVisible} onBackdropPress={onCancel} type="bottom">
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <SelectHeader onCancel={onCancel} onSelect={onSelect} />
        <View style={styles.wheels}>{children}</View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingTop: 8,
    backgroundColor: colors.white,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  wheels: { flexDirection: 'row', paddingTop: 8, paddingHorizontal: padding.padding },
});
