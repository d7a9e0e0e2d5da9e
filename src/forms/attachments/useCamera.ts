import { useEffect, useRef, useState } from 'react';
import { resizeImage } from '@/core/util/files';
import { appEvents } from '@/platform/appEvents';
import type { CameraHandle } from '@/platform/camera';
import type { Picture } from '@/platform/images';

/** Longest side of a photo that goes to the back end. */
const UPLOAD_SIZE = 1000;
const UPLOAD_QUALITY = 90;

/** A camera that takes a photo, shows it, and makes it fit for sending once it is approved. */
export function useCamera() {
  const cameraRef = useRef<CameraHandle>(null);
  const [ready, setReady] = useState(false);
  const [preview, setPreview] = useState<string>();
  const shown = useRef<string>(undefined);
  /** The shot under way: a camera that closes meanwhile drops it. */
  const shot = useRef<object>(undefined);

  useEffect(() => appEvents.whenIdle(() => setReady(true)), []);

  function show(uri?: string) {
    shown.current = uri;
    setPreview(uri);
  }

  async function takePicture() {
    if (shot.current) return;
    const own = {};
    shot.current = own;
    // After a failed shot the camera is there for another try.
    const photo = await cameraRef.current?.take().catch(() => undefined);
    if (shot.current !== own) return;
    shot.current = undefined;
    if (photo) show(photo.uri);
  }

  function cleanPreview() {
    shot.current = undefined;
    show();
  }

  /** Nothing when it fails, and when the photo was dropped meanwhile. */
  async function resizePreview(): Promise<Picture | undefined> {
    if (!preview) return undefined;
    const photo = await resizeImage(preview, UPLOAD_SIZE, UPLOAD_QUALITY).catch(() => undefined);
    return shown.current === preview ? photo : undefined;
  }

  return { cameraRef, ready, preview, cleanPreview, takePicture, resizePreview };
}
