import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Camera } from 'react-native-vision-camera';
import {
  type TargetBarcodeFormat,
  useBarcodeScannerOutput,
} from 'react-native-vision-camera-barcode-scanner';
import type { CameraProps } from '@/platform/camera';
import { usePhoneCamera } from '@/platform/usePhoneCamera.native';

const QR_CODES: TargetBarcodeFormat[] = ['qr-code'];

export function PhoneCamera({ facing, active, onCode, onMissing, ref }: CameraProps): ReactNode {
  const { device, isActive, camera, shots, events } = usePhoneCamera({
    facing,
    active,
    onMissing,
    ref,
  });
  const codes = useBarcodeScannerOutput({
    barcodeFormats: QR_CODES,
    onBarcodeScanned: ([code]) => code?.rawValue && onCode?.(code.rawValue),
    // A frame that cannot be read is followed by the next.
    onError: () => {},
  });

  if (!device) return null;
  return (
    <Camera
      ref={camera}
      style={StyleSheet.absoluteFill}
      device={device}
      isActive={isActive}
      {...events}
      outputs={onCode ? [shots, codes] : [shots]}
    />
  );
}
