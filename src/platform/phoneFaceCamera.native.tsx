import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Camera, type Face as SeenFace } from 'react-native-vision-camera-face-detector';
import type { Face, FaceCameraProps } from '@/platform/faceCamera';
import { usePhoneCamera } from '@/platform/usePhoneCamera.native';

export function PhoneFaceCamera({ active, onFace, ref }: FaceCameraProps): ReactNode {
  const { device, isActive, camera, shots, events } = usePhoneCamera({
    facing: 'front',
    active,
    ref,
  });
  // The detector starts anew whenever its view is drawn, and would spoil a shot on its way: hence
  // the view gets one listener for good.
  const listener = useRef(onFace);
  useEffect(() => {
    listener.current = onFace;
  }, [onFace]);

  if (!device) return null;
  return (
    <Camera
      ref={camera}
      style={StyleSheet.absoluteFill}
      device={device}
      isActive={isActive}
      // Turned by gravity, the face of who lies on their side would lie too, and not be found.
      orientationSource="interface"
      {...events}
      outputs={[shots]}
      autoMode
      performanceMode="fast"
      runClassifications
      trackingEnabled
      onFacesDetected={([face]) => listener.current(face && described(face))}
      // A frame that cannot be read is followed by the next.
      onError={() => {}}
    />
  );
}

const described = (face: SeenFace): Face => ({
  bounds: face.bounds,
  rollAngle: face.rollAngle,
  yawAngle: face.yawAngle,
  pitchAngle: face.pitchAngle,
  smilingProbability: face.smilingProbability ?? 0,
});
