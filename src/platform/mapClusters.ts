import Supercluster from 'supercluster';
import {
  type Box,
  boxOf,
  type Camera,
  MAX_ZOOM,
  regionOf,
  type Size,
} from '@/platform/mapGeometry';
import type { MapCluster, MapMarker } from '@/platform/mapProps';

/** The screens' worth of map that is drawn, so that a drag uncovers markers that are there. */
const DRAWN = 3;

function indexOf(markers: readonly MapMarker[]) {
  // Markers in one building stay a group even at the closest look: none hides another.
  return new Supercluster<MapMarker>({ radius: 48, extent: 256, maxZoom: MAX_ZOOM }).load(
    markers.map((marker) => ({
      type: 'Feature',
      properties: marker,
      geometry: { type: 'Point', coordinates: [marker.longitude, marker.latitude] },
    })),
  );
}

function grouped(index: Supercluster<MapMarker>, box: Box, zoom: number) {
  const singles: MapMarker[] = [];
  const clusters: MapCluster[] = [];
  for (const { properties, geometry } of index.getClusters(box, Math.round(zoom))) {
    if (!('cluster_id' in properties)) singles.push(properties);
    else {
      const [longitude = 0, latitude = 0] = geometry.coordinates;
      const { cluster_id: id, point_count: count } = properties;
      clusters.push({ id, count, latitude, longitude });
    }
  }
  return { singles, clusters };
}

const inside = (markers: readonly MapMarker[], [west, south, east, north]: Box) =>
  markers.filter(
    ({ latitude, longitude }) =>
      longitude >= west && longitude <= east && latitude >= south && latitude <= north,
  );

/** What is to be drawn in and around the part of the map in view. */
export function useMarks(
  markers: readonly MapMarker[],
  isGrouping: boolean,
  camera: Camera,
  size: Size,
) {
  const index = isGrouping && markers.length > 0 ? indexOf(markers) : undefined;
  const box = boxOf(regionOf(camera, size), DRAWN);
  const marks = index
    ? grouped(index, box, camera.zoom)
    : { singles: inside(markers, box), clusters: [] };
  const pointsOf = (id: number) =>
    (index?.getLeaves(id, Number.POSITIVE_INFINITY) ?? []).map(({ properties }) => properties);
  return { ...marks, pointsOf };
}

export const clusterName = ({ count }: MapCluster) => `${count} locais`;
