import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import {
  allowedZoom,
  boxAround,
  boxOf,
  type Camera,
  cameraFor,
  type Region,
  regionOf,
  type Size,
} from '@/platform/mapGeometry';
import type { MapProps } from '@/platform/mapProps';
import type { Coordinates } from '@/platform/position';

const TRAVEL = 300;
/** Close enough to tell the streets around the member. */
const NEARBY = 15;

/**
 * Where a map looks and where it is sent, the same for phones and browsers. `travel` sets off, and
 * whoever draws the map calls `arrive` at the end of every move, the member's own too.
 */
export function useMapCamera(
  { region, onRegion, ref }: Pick<MapProps, 'region' | 'onRegion' | 'ref'>,
  travel: (to: Camera, ms: number, size: Size) => void,
) {
  const window = useWindowDimensions();
  const [measured, setMeasured] = useState<Size>();
  const [arrived, setArrived] = useState<Camera>();
  const size = measured ?? window;
  const camera = arrived ?? cameraFor(boxOf(region), size);

  const goTo = (to: Camera, ms = TRAVEL) => travel(to, ms, size);
  const show = (place: Coordinates | Region, ms?: number) =>
    goTo('latitudeDelta' in place ? cameraFor(boxOf(place), size) : { ...camera, ...place }, ms);

  useImperativeHandle(ref, () => ({
    move: show,
    fit(points, padding = 0, above = padding) {
      const room = { width: size.width, height: size.height - 2 * (above - padding) };
      if (points.length > 0) goTo(cameraFor(boxAround(points), room, padding));
    },
  }));

  const wanted = boxOf(region).join();
  const followed = useRef(wanted);
  // Without its size a map would arrive at the wrong zoom, and it begins at the region anyway.
  const follow = useEffectEvent(() => (measured || arrived) && show(region));
  useEffect(() => {
    if (followed.current !== wanted) follow();
    followed.current = wanted;
  }, [wanted]);

  return {
    camera,
    size,
    isMeasured: measured !== undefined,
    measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // A page that another one covers has no size for the while.
      if (layout.width && layout.height)
        setMeasured({ width: layout.width, height: layout.height });
    },
    arrive(at: Camera) {
      setArrived(at);
      onRegion?.(regionOf(at, size));
    },
    zoomBy: (steps: number) => goTo({ ...camera, zoom: allowedZoom(camera.zoom + steps) }),
    goNear: ({ latitude, longitude }: Coordinates) =>
      goTo({ latitude, longitude, zoom: Math.max(camera.zoom, NEARBY) }),
  };
}
