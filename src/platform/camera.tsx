import { type ReactNode, type Ref, useEffect, useEffectEvent } from 'react';
import { type CameraHandle, CameraPreview } from '@/platform/cameraPreview';
import { clock } from '@/platform/clock';
import { listen } from '@/platform/phone';
import { fitInto } from '@/platform/pictures';

export type { CameraHandle };

export interface CameraProps {
  facing: 'front' | 'back';
  /** The camera runs only while this is true. */
  active: boolean;
  /** Told again and again while a QR code is in view. */
  onCode?: (text: string) => void;
  /** The phone has no such camera, and nothing is drawn. */
  onMissing?: () => void;
  ref?: Ref<CameraHandle>;
}

const SCAN_EVERY = 200;
const SCANNED_SIZE = 800;

/**
 * Fills its parent. To be drawn only while its screen is in view: on Android each camera cuts off all
 * others, and those that stay drawn remain dead.
 */
export function Camera({ active, onCode, ...props }: CameraProps): ReactNode {
  const tell = useEffectEvent((text: string) => onCode?.(text));
  useEffect(() => (active ? listen('camera.onCode', tell) : undefined), [active]);
  return (
    <CameraPreview
      name="camera"
      active={active}
      watch={(video, live) => (live && onCode ? scanCodes(video, tell) : ignore)}
      {...props}
    />
  );
}

const ignore = () => {};

function scanCodes(video: HTMLVideoElement, onCode: (text: string) => void): () => void {
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d', { willReadFrequently: true });
  const decoder = import('jsqr');
  return clock.every(SCAN_EVERY, async () => {
    const { default: decode } = await decoder;
    const source = { width: video.videoWidth, height: video.videoHeight };
    const { width, height } = Object.assign(canvas, fitInto(source, SCANNED_SIZE));
    context?.drawImage(video, 0, 0, width, height);
    const pixels = context?.getImageData(0, 0, width, height).data;
    const code = pixels && decode(pixels, width, height);
    if (code?.data) onCode(code.data);
  });
}
