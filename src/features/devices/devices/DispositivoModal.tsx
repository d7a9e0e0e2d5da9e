/*
 * Fills a `Notice` with the device's picture, a Bluetooth badge on its edge, and the caller's
 * texts and buttons. It keeps no state: the caller owns `opened`, and a dismissal only asks for
 * `setOpened(false)`.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { DeviceSdk } from '@/platform/deviceModules';
import { Notice } from '@/ui/kit/Notice';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { BluetoothMark } from './BluetoothMark';
import { chooseImage } from './catalogue';

interface DispositivoModalProps {
  title: string;
  subtitle?: string;
  /**
   * May be left out; `chooseImage` is then given `undefined`.
   */
  deviceType?: DeviceSdk;
  opened: boolean;
  /** Without it, only the buttons close it. */
  setOpened?: (opened: boolean) => void;
  /**
   * False unless given, so the badge is coloured as connected by default.
   */
  disconnected?: boolean;
  footer: ReactNode;
}

/** Says that a device is connected, or no longer. */
export const DispositivoModal = ({
  title,
  subtitle,
  deviceType,
  opened,
  setOpened,
  disconnected = false,
  footer,
}: DispositivoModalProps) => (
  <Notice
    footer={footer}
    isVisible={opened}
    mayLeave
    onDismiss={setOpened && (() => setOpened(false))}
    picture={
      <View style={styles.disc}>
        <Image accessible={false} source={chooseImage(deviceType)} style={styles.picture} />
        <BluetoothMark height={40} isConnected={!disconnected} style={styles.badge} width={40} />
      </View>
    }
    title={title}
  >
    {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
  </Notice>
);

/**
 * The radius of 70 is half of 140, which makes the disc round. The badge is placed absolutely, in
 * the bottom right corner of the disc's square.
 */
const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    backgroundColor: colors.lightGray4,
    borderRadius: 70,
    height: 140,
    justifyContent: 'center',
    width: 140,
  },
  picture: { height: 100, resizeMode: 'contain', width: 100 },
  badge: { bottom: 0, position: 'absolute', right: 0 },
  subtitle: { textAlign: 'center' },
});
