import { type ReactNode, useEffect, useRef } from 'react';
import { type ImageRequireSource, Platform, StyleSheet, View } from 'react-native';
import NativeMap, { Marker, type MapMarker as NativeMarker } from 'react-native-maps';
import { MapButtons } from '@/platform/MapButtons';
import { clusterName, useMarks } from '@/platform/mapClusters';
import { boxOf, cameraFor, MAX_ZOOM, regionOf } from '@/platform/mapGeometry';
import type { MapCluster, MapProps } from '@/platform/mapProps';
import { useMapCamera } from '@/platform/useMapCamera';

const isAndroid = Platform.OS === 'android';
const WITHOUT_SHOPS = [{ featureType: 'poi', stylers: [{ visibility: 'off' }] }];
const MIDDLE = { x: 0.5, y: 0.5 };
/** The iPhone puts a picture's middle on the place, Android its foot. */
const ON_ITS_TIP = { x: 0, y: -25 };

export function PhoneMap(props: MapProps) {
  const { region, markers, isListed, drawCluster, showPosition, showZoom } = props;
  const { onMarker, onCluster } = props;
  const map = useRef<NativeMap>(null);
  const view = useMapCamera(props, (to, ms, size) =>
    map.current?.animateToRegion(regionOf(to, size), ms),
  );
  const { camera, size } = view;
  const { singles, clusters, pointsOf } = useMarks(markers, Boolean(drawCluster), camera, size);

  function begin() {
    props.onRegion?.(regionOf(camera, size));
    props.onReady?.();
  }

  return (
    <View onLayout={view.measure} style={StyleSheet.absoluteFill}>
      {view.isMeasured && (
        <View aria-hidden={isListed} style={StyleSheet.absoluteFill}>
          <NativeMap
            customMapStyle={WITHOUT_SHOPS}
            initialRegion={region}
            maxZoomLevel={MAX_ZOOM}
            // A name that opens at the edge would be cut off.
            moveOnMarkerPress={!onMarker}
            onMapReady={begin}
            onPress={({ nativeEvent }) =>
              nativeEvent.action !== 'marker-press' && props.onPress?.()
            }
            onRegionChangeComplete={(shown) => view.arrive(cameraFor(boxOf(shown), size))}
            pitchEnabled={false}
            ref={map}
            rotateEnabled={false}
            showsMyLocationButton={false}
            showsPointsOfInterests={false}
            showsUserLocation={showPosition}
            style={StyleSheet.absoluteFill}
            toolbarEnabled={false}
            userInterfaceStyle="light"
            userLocationAnnotationTitle=""
          >
            {singles.map(({ id, latitude, longitude, title, picture }) => (
              <Marker
                accessibilityLabel={title}
                centerOffset={picture ? ON_ITS_TIP : undefined}
                coordinate={{ latitude, longitude }}
                image={picture as ImageRequireSource | undefined}
                key={id}
                onPress={() => onMarker?.(id)}
                title={onMarker ? undefined : title}
                tracksViewChanges={false}
              />
            ))}
            {clusters.map((cluster) => (
              <Cluster
                cluster={cluster}
                key={cluster.id}
                onPress={() => onCluster?.(cluster.id, pointsOf(cluster.id))}
              >
                {drawCluster?.(cluster)}
              </Cluster>
            ))}
          </NativeMap>
        </View>
      )}
      <MapButtons
        onLocated={showPosition ? view.goNear : undefined}
        onZoom={showZoom ? view.zoomBy : undefined}
      />
    </View>
  );
}

interface ClusterProps {
  cluster: MapCluster;
  onPress: () => void;
  children: ReactNode;
}

/** Android draws it as a still picture, which is cheap to move and must be told of a change. */
function Cluster({ cluster, onPress, children }: ClusterProps) {
  const marker = useRef<NativeMarker>(null);
  const { latitude, longitude } = cluster;

  useEffect(() => {
    if (isAndroid && children) marker.current?.redraw();
  }, [children]);

  return (
    <Marker
      accessibilityLabel={clusterName(cluster)}
      anchor={MIDDLE}
      coordinate={{ latitude, longitude }}
      onPress={onPress}
      ref={marker}
      tracksViewChanges={false}
    >
      {children}
    </Marker>
  );
}
