import { View } from 'react-native';
import faceScan from '@/assets/animations/face-scan.json';
import { device } from '@/platform/device';
import type { Face } from '@/platform/faceCamera';
import { Animation } from '@/platform/media';

/** Plays over the face on the photo while it is being examined. */
export function FaceView({ face: { bounds, rollAngle } }: { face: Face }) {
  const { x, y, width, height } = bounds;
  const isIos = device.os === 'ios';
  const rotate = `${isIos ? -rollAngle : rollAngle}deg`;

  return (
    <View
      pointerEvents="none"
      style={{
        position: 'absolute',
        left: x,
        top: y,
        width,
        height,
        transform: [{ scale: isIos ? 2 : 1.3 }, { rotate }],
      }}
    >
      <Animation loop playing source={faceScan} />
    </View>
  );
}
