/*
 * Shows MapView twice over the same 300 generated places: once with plain markers, and once with
 * pictured markers, grouped into drawn clusters. In the second map a cluster press hands its
 * points back to the map through a ref, and the map fits them.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { LAT, LNG } from '@/core/config';
import { ClusterMarker } from '@/features/directory/map/ClusterMarker';
import { type MapHandle, MapView } from '@/platform/map';
import { images } from '@/ui/images';
import { space } from '@/ui/theme';
import { Example, Examples } from '../Example';

/**
 * The last place lies 299 / 5000 = 0.0598 degrees from the centre, past the corners of this
 * region, so the outermost places start out of view.
 */
const region = { latitude: LAT, longitude: LNG, latitudeDelta: 0.09, longitudeDelta: 0.04 };

/** On a spiral: crowded in the centre, as in a city. */
const places = Array.from({ length: 300 }, (_, index) => ({
  id: String(index),
  title: `Local ${index + 1}`,
  latitude: LAT + (Math.sin(index * 2.4) * index) / 5000,
  longitude: LNG + (Math.cos(index * 2.4) * index) / 5000,
}));
/**
 * Copies, so that the places of the first map stay without a picture.
 */
const pictured = places.map((place) => ({ ...place, picture: images.marker }));

export function Maps() {
  // Null until the second map mounts, hence the optional call in onCluster.
  const map = useRef<MapHandle>(null);
  return (
    <Examples>
      <Example of="MapView">
        <MapView markers={places} region={region} showPosition style={styles.map} />
      </Example>
      <Example of="MapView · grupos">
        <MapView
          drawCluster={({ count }) => <ClusterMarker label={count} />}
          markers={pictured}
          onCluster={(_, points) => map.current?.fit(points, 50)}
          ref={map}
          region={region}
          showZoom
          style={styles.map}
        />
      </Example>
    </Examples>
  );
}

const styles = StyleSheet.create({ map: { height: 280, marginHorizontal: -space.m } });
