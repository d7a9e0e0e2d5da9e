/*
 * Draws the Bluetooth icon, with two theme colours laid over it when connected.
 */
import type { ComponentProps } from 'react';
import { svgIcons } from '@/ui/icons/svgIcons';
import { colors } from '@/ui/theme';

/**
 * Spread after the caller's props, so these win over their `fill` and `background`.
 */
const CONNECTED = {
  fill: colors.card.beneficiario.primary,
  background: colors.card.beneficiario.secondary,
};

interface BluetoothMarkProps extends ComponentProps<typeof svgIcons.Bluetooth> {
  isConnected?: boolean;
}

/** Stands by a device, in colour while that is connected. */
export const BluetoothMark = ({ isConnected, ...props }: BluetoothMarkProps) => (
  <svgIcons.Bluetooth {...props} {...(isConnected && CONNECTED)} />
);
