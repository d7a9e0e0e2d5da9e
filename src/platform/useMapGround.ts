import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import { inBrowser } from '@/platform/browserFiles';
import { type Camera, offsetOf } from '@/platform/mapGeometry';
import type { Ground } from '@/platform/mapGround';
import type { Coordinates } from '@/platform/position';

/** Markers are drawn for one camera. While the map moves, their layer moves as a whole. */
function follow(marks: HTMLElement, drawnFor: Camera, now: Camera) {
  const { x, y } = offsetOf(drawnFor, now);
  marks.style.transform = `translate(${x}px, ${y}px)`;
  marks.style.setProperty('--zoomed', (2 ** (now.zoom - drawnFor.zoom)).toFixed(6));
}

/**
 * Where something stands in the markers' layer: it keeps its place and its size in a zoom. With a
 * transform each, hundreds would be sorted into layers at every frame of the page around the map.
 */
export function placedAt(place: Coordinates, camera: Camera) {
  const { x, y } = offsetOf(place, camera);
  const zoomed = (length: number) => `calc(${length.toFixed(1)}px * var(--zoomed, 1))`;
  return { left: zoomed(x), top: zoomed(y) } as ViewStyle;
}

const loadGround = () => import('@/platform/mapGround');

/** Puts the moving ground under the markers' layer, as soon as its large engine has come. */
export function useMapGround(
  groundRef: RefObject<Ground | undefined>,
  camera: Camera,
  onArrive: (camera: Camera) => void,
  isMeasured: boolean,
) {
  const marks = useRef<HTMLElement>(null);
  const moving = useRef<Camera>(undefined);

  const onMove = useEffectEvent((now: Camera) => {
    moving.current = now;
    if (marks.current) follow(marks.current, camera, now);
  });
  const arrive = useEffectEvent(onArrive);
  const start = useEffectEvent(() => camera);

  useLayoutEffect(() => {
    if (marks.current && moving.current) follow(marks.current, camera, moving.current);
  }, [camera]);

  useEffect(() => {
    if (!inBrowser || !isMeasured) return;
    let isShown = true;
    loadGround()
      .then(({ layGround }) => {
        if (isShown && marks.current)
          groundRef.current = layGround(marks.current, start(), { onMove, onArrive: arrive });
      })
      // Without WebGL, or without signal for the engine, the map stays one that can't be dragged.
      .catch(() => {});
    return () => {
      isShown = false;
      groundRef.current?.remove();
      groundRef.current = undefined;
    };
  }, [groundRef, isMeasured]);

  return marks;
}
