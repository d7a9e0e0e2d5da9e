import { type ReactNode, useEffect, useEffectEvent, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MONTH_NAMES } from '@/core/format';
import { colors, space } from '../theme';
import { Modal } from './Modal';
import { SelectHeader, type SelectHeaderProps } from './SelectHeader';
import { WheelStops } from './WheelPicker';

export const MONTHS = MONTH_NAMES.map((label, value) => ({ label, value }));

export const numbers = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => ({
    label: String(first + index).padStart(2, '0'),
    value: first + index,
  }));

interface WheelSheetProps extends SelectHeaderProps {
  isVisible: boolean;
  /** What is chosen, for screen readers. */
  name: string;
  /** Wheels, side by side. */
  children?: ReactNode;
}

/** The sheet in which something is chosen with wheels. */
export function WheelSheet({ isVisible, name, onCancel, onSelect, children }: WheelSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const [stops] = useState(() => new Set<() => void>());
  const [presses, press] = useReducer((count: number) => count + 1, 0);

  /** Whoever presses while a wheel still runs takes what is in its middle then. */
  function select() {
    for (const stop of stops) stop();
    press();
  }

  // Once the owner has heard where the wheels stand.
  const take = useEffectEvent(onSelect);
  useEffect(() => {
    if (presses > 0) take();
  }, [presses]);

  return (
    <Modal isVisible={isVisible} name={name} onBackdropPress={onCancel} type="bottom">
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <SelectHeader onCancel={onCancel} onSelect={select} />
        <WheelStops value={stops}>
          <View style={styles.wheels}>{children}</View>
        </WheelStops>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingTop: space.s,
    backgroundColor: colors.white,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  wheels: { flexDirection: 'row', paddingTop: space.s, paddingHorizontal: space.m },
});
