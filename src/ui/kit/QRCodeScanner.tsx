import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsDrawn } from '@/core/hooks';
import { Camera } from '@/platform/camera';
import { colors } from '../theme';
import { CameraPermission } from './CameraPermission';

export interface QRCodeScannerProps {
  /** Hears the text of a code again and again while it stays in view. */
  onBarCodeRead: (text: string) => void;
  /** Turns the frame green: a code is being looked at. */
  loading?: boolean;
  /** Stands over the camera's picture. */
  children?: ReactNode;
}

/** Reads QR codes with the back camera. */
export function QRCodeScanner({ onBarCodeRead, loading = false, children }: QRCodeScannerProps) {
  const isReady = useIsDrawn();

  return (
    <CameraPermission>
      <Camera active={isReady} facing="back" onCode={(text) => text && onBarCodeRead(text)} />
      <View pointerEvents="none" style={styles.mask}>
        <View style={styles.shade} />
        <View style={styles.middle}>
          <View style={styles.shade} />
          <View style={styles.window}>
            {CORNERS.map((corner) => (
              <View
                key={corner}
                style={[
                  styles.corner,
                  styles[corner],
                  { borderColor: loading ? colors.green : colors.black },
                ]}
              />
            ))}
          </View>
          <View style={styles.shade} />
        </View>
        <View style={styles.shade} />
      </View>
      {children}
    </CameraPermission>
  );
}

const CORNERS = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const;

const WINDOW = 220;
const LINE = 6;

const styles = StyleSheet.create({
  mask: StyleSheet.absoluteFill,
  shade: { backgroundColor: colors.blackOpacity60, flex: 1 },
  middle: { flexDirection: 'row', height: WINDOW },
  window: { width: WINDOW },
  corner: { height: 40, position: 'absolute', width: 40 },
  topLeft: { borderLeftWidth: LINE, borderTopWidth: LINE, left: 0, top: 0 },
  topRight: { borderRightWidth: LINE, borderTopWidth: LINE, right: 0, top: 0 },
  bottomLeft: { borderBottomWidth: LINE, borderLeftWidth: LINE, bottom: 0, left: 0 },
  bottomRight: { borderBottomWidth: LINE, borderRightWidth: LINE, bottom: 0, right: 0 },
});
