import type { Coordinates } from '@/platform/position';

/** What a map shows: its centre, and the degrees from edge to edge. */
export interface Region extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** At zoom 0 the world is 256 units wide; each step doubles that. */
export interface Camera extends Coordinates {
  zoom: number;
}

export interface Size {
  width: number;
  height: number;
}

export type Box = [west: number, south: number, east: number, north: number];

export const MIN_ZOOM = 3;
export const MAX_ZOOM = 19;
const TILE = 256;
const RADIANS = Math.PI / 180;
/** Web Mercator ends here. */
const POLE = 85.05;

export const within = (least: number, value: number, most: number) =>
  Math.min(Math.max(least, value), most);

export const allowedZoom = (zoom: number) => within(MIN_ZOOM, zoom, MAX_ZOOM);

// On a square world from 0 to 1, north at the top.
const xOf = (longitude: number) => longitude / 360 + 0.5;
const yOf = (latitude: number) =>
  0.5 - Math.atanh(Math.sin(within(-POLE, latitude, POLE) * RADIANS)) / (2 * Math.PI);
const latitudeAt = (y: number) => Math.asin(Math.tanh((0.5 - y) * 2 * Math.PI)) / RADIANS;

/** How far right of the map's centre, and how far below it, a place is drawn. */
export function offsetOf(place: Coordinates, camera: Camera) {
  const world = TILE * 2 ** camera.zoom;
  return {
    x: (xOf(place.longitude) - xOf(camera.longitude)) * world,
    y: (yOf(place.latitude) - yOf(camera.latitude)) * world,
  };
}

/** The region's box, or one that many times as wide and high. */
export function boxOf(region: Region, times = 1): Box {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  // Across the date line, phones report the span the other way round.
  const across = ((longitudeDelta < 0 ? longitudeDelta + 360 : longitudeDelta) * times) / 2;
  const up = (latitudeDelta * times) / 2;
  return [longitude - across, latitude - up, longitude + across, latitude + up];
}

export function boxAround(places: readonly Coordinates[]): Box {
  const longitudes = places.map(({ longitude }) => longitude);
  const latitudes = places.map(({ latitude }) => latitude);
  return [
    Math.min(...longitudes),
    Math.min(...latitudes),
    Math.max(...longitudes),
    Math.max(...latitudes),
  ];
}

/** The closest look that still shows the whole box, with that much room on each side. */
export function cameraFor([west, south, east, north]: Box, size: Size, padding = 0): Camera {
  const fits = (length: number, part: number) => Math.max(1, length - 2 * padding) / TILE / part;
  const scale = Math.min(
    fits(size.width, xOf(east) - xOf(west)),
    fits(size.height, yOf(south) - yOf(north)),
  );
  return {
    latitude: latitudeAt((yOf(south) + yOf(north)) / 2),
    longitude: (west + east) / 2,
    zoom: allowedZoom(Math.log2(scale)),
  };
}

export function regionOf({ latitude, longitude, zoom }: Camera, { width, height }: Size): Region {
  const world = TILE * 2 ** zoom;
  const half = height / world / 2;
  return {
    latitude,
    longitude,
    latitudeDelta: latitudeAt(yOf(latitude) - half) - latitudeAt(yOf(latitude) + half),
    longitudeDelta: (width / world) * 360,
  };
}
