import { useEffect, useRef, useState } from 'react';
import { appEvents } from '@/platform/appEvents';
import { type MapHandle, type MapMarker, MapView, type Region } from '@/platform/map';
import type { Coordinates } from '@/platform/position';
import { images } from '@/ui/images';
import { nomePrestador, type Prestador } from '../records';
import { ClusterMarker } from './ClusterMarker';
import { belowCluster, belowMarker, isDetailed, placesOf } from './places';

/** A marker or a cluster, and who is there. */
export interface Selection {
  id: string | number;
  type: 'marker' | 'cluster';
  items: Prestador[];
}

interface ResultsMapProps {
  centre: Coordinates;
  /** Absent while they are searched. */
  results: Prestador[] | undefined;
  selection: Selection | undefined;
  onSelect: (selection: Selection | undefined) => void;
}

const FIT_PADDING = 50;
/** The search field lies over the map, and a pin stands above its place. */
const CLEAR_OF_HEADER = 120;
const CAMERA_MS = 150;

/** Every address of the results, in clusters where they crowd. */
export function ResultsMap({ centre, results, selection, onSelect }: ResultsMapProps) {
  const map = useRef<MapHandle>(null);
  const region = useRef<Region>(undefined);
  const [isReady, setReady] = useState(false);
  const places = placesOf(results ?? []);
  const selectedId = selection?.type === 'marker' ? selection.id : undefined;
  const markers = places.map(({ item, ...place }) => ({
    ...place,
    title: nomePrestador(item),
    picture: place.id === selectedId ? images.markerSelected : images.marker,
  }));

  const { latitude, longitude } = centre;
  useEffect(() => {
    if (!isReady) return;
    if (results) map.current?.fit(placesOf(results), FIT_PADDING, CLEAR_OF_HEADER);
    else map.current?.move({ latitude, longitude, latitudeDelta: 1, longitudeDelta: 1 });
  }, [isReady, results, latitude, longitude]);

  function pressMarker(id: string) {
    const place = places.find((each) => each.id === id);
    if (!region.current || !place) return;
    appEvents.hideKeyboard();
    onSelect({ id, type: 'marker', items: [place.item] });
    if (isDetailed(region.current)) map.current?.move(belowMarker(place), CAMERA_MS);
    else map.current?.fit([belowMarker(place)]);
  }

  function pressCluster(id: number, points: MapMarker[]) {
    appEvents.hideKeyboard();
    const [first] = points;
    if (!region.current || !first) return;
    if (isDetailed(region.current)) {
      const there = places.filter((place) => points.some((point) => point.id === place.id));
      onSelect({ id, type: 'cluster', items: there.map(({ item }) => item) });
      map.current?.move(belowCluster(first), CAMERA_MS);
    } else {
      onSelect(undefined);
      map.current?.fit(points, FIT_PADDING, CLEAR_OF_HEADER);
    }
  }

  return (
    <MapView
      drawCluster={({ id, count }) => (
        <ClusterMarker
          label={count}
          selected={selection?.type === 'cluster' && selection.id === id}
        />
      )}
      markers={markers}
      onCluster={pressCluster}
      onMarker={pressMarker}
      onPress={() => appEvents.hideKeyboard()}
      onReady={() => setReady(true)}
      onRegion={(shown) => {
        region.current = shown;
      }}
      ref={map}
      region={{ ...centre, latitudeDelta: 1, longitudeDelta: 6 }}
      showPosition
      showZoom
    />
  );
}
