import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import type { Region } from '@/platform/mapGeometry';
import type { Coordinates } from '@/platform/position';

export interface MapMarker extends Coordinates {
  id: string;
  /** Its name for screen readers. A press shows it, unless the map has an `onMarker`. */
  title?: string;
  /** 40 by 50, its tip at the bottom. */
  picture?: ImageSourcePropType;
}

export interface MapCluster extends Coordinates {
  id: number;
  count: number;
}

/** To be used once the map is ready. */
export interface MapHandle {
  /** Keeps the zoom, unless it is given a region. */
  move(centre: Coordinates | Region, ms?: number): void;
  /** With that much room at the sides and, unless `above` says more, above and below. */
  fit(points: readonly Coordinates[], padding?: number, above?: number): void;
}

export interface MapProps {
  /** Where the map begins, and goes whenever the numbers change. */
  region: Region;
  markers: readonly MapMarker[];
  /** A list beside it has the same places: screen readers and keyboards pass the markers by. */
  isListed?: boolean;
  /** With it, markers that crowd are drawn as one. */
  drawCluster?: (cluster: MapCluster) => ReactNode;
  /** The member's own position, and a button that leads there. */
  showPosition?: boolean;
  showZoom?: boolean;
  onReady?: () => void;
  /** At the start and after every move. */
  onRegion?: (region: Region) => void;
  /** A press beside the markers. */
  onPress?: () => void;
  onMarker?: (id: string) => void;
  onCluster?: (id: number, points: MapMarker[]) => void;
  /** Without a size of its own, it takes the room that is left. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<MapHandle>;
}
