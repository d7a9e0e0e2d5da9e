import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { inBrowser } from '@/platform/browserFiles';
import { paintPicture, paintTestPhoto } from '@/platform/browserPictures';
import type { Picture } from '@/platform/images';
import { ask } from '@/platform/phone';
import { fromPhone } from '@/platform/phoneError';

export interface CameraHandle {
  /** An upright JPEG of the camera's real size; nothing while the camera rests. */
  take(options?: { silent?: boolean }): Promise<Picture | undefined>;
  /** Sharpens the picture at a point of the view. */
  focus(x: number, y: number): Promise<void>;
}

/** Gets the running picture, or the empty view without a camera; returns what ends the watching. */
type Watch = (video: HTMLVideoElement, live: boolean) => () => void;

interface Props {
  /** The module that the calls belong to. */
  name: 'camera' | 'faceCamera';
  facing: 'front' | 'back';
  active: boolean;
  onMissing?: () => void;
  watch?: Watch;
  ref?: Ref<CameraHandle>;
}

/**
 * The browser's camera, filling its parent. Without one the whole app still works, on a test
 * picture; `phone.answer('camera.open', false)` plays a phone that has no camera at all.
 */
export function CameraPreview({ name, facing, active, onMissing, watch, ref }: Props) {
  const [exists, setExists] = useState(false);
  const video = useRef<HTMLVideoElement>(null);
  const stream = useStream(facing, active && exists, video, watch);

  const open = useEffectEvent(() => {
    const found = ask(`${name}.open`, [facing], () => true);
    setExists(found);
    if (!found) onMissing?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another side is another camera
  useEffect(() => open(), [facing]);

  async function shoot() {
    if (!active || !exists) return undefined;
    const source = await stream.started();
    if (!source) return paintTestPhoto();
    const { videoWidth, videoHeight: height } = source;
    // Phones are held upright, which a computer's wide camera has to play.
    const width = Math.min(videoWidth, Math.round(height * 0.75));
    return paintPicture('foto.jpg', { width, height }, (context) =>
      context.drawImage(source, (width - videoWidth) / 2, 0),
    );
  }

  useImperativeHandle(ref, () => ({
    take: (options) => fromPhone(() => ask(`${name}.take`, [options], shoot)),
    focus: (x, y) => fromPhone(() => ask(`${name}.focus`, [x, y], async () => undefined)),
  }));

  if (!exists) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.view]}>
      {inBrowser && <video ref={video} muted playsInline style={VIDEO[facing]} />}
      {stream.failed && <Text style={styles.note}>Câmera de teste</Text>}
    </View>
  );
}

/** Runs the camera while asked to. `started` gives its picture, or nothing without a camera. */
function useStream(
  facing: 'front' | 'back',
  running: boolean,
  element: React.RefObject<HTMLVideoElement | null>,
  watch?: Watch,
) {
  const [failed, setFailed] = useState(false);
  const start = useRef<Promise<HTMLVideoElement | undefined>>(undefined);
  const startWatching = useEffectEvent((video: HTMLVideoElement, live: boolean) => {
    setFailed(!live);
    return watch?.(video, live);
  });

  useEffect(() => {
    const video = element.current;
    if (!running || !video) return;
    const ending = new AbortController();

    async function begin(video: HTMLVideoElement) {
      const live = await play(video, facing, ending.signal).then(
        () => true,
        () => false,
      );
      if (!ending.signal.aborted) {
        const stopWatching = startWatching(video, live);
        if (stopWatching) ending.signal.addEventListener('abort', stopWatching);
      }
      return live ? video : undefined;
    }

    start.current = begin(video);
    return () => {
      ending.abort();
      setFailed(false);
    };
  }, [element, facing, running]);

  return { failed, started: async () => start.current };
}

async function play(video: HTMLVideoElement, facing: 'front' | 'back', ending: AbortSignal) {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: SIDES[facing], width: { ideal: 1280 }, height: { ideal: 960 } },
  });
  const stop = () => stream.getTracks().forEach((track) => void track.stop());
  if (ending.aborted) return stop();
  ending.addEventListener('abort', stop);
  video.srcObject = stream;
  await video.play();
}

const SIDES = { front: 'user', back: 'environment' };

const FILLING = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
/** People expect to see themselves as in a mirror. */
const VIDEO = { back: FILLING, front: { ...FILLING, transform: 'scaleX(-1)' } };

const styles = StyleSheet.create({
  view: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#263238',
  },
  note: { color: 'white' },
});
