import { type ReactNode, type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { inBrowser } from '@/platform/browserFiles';
import { MapButtons } from '@/platform/MapButtons';
import { Callout, Mark, Pin, PositionDot } from '@/platform/MapMarks';
import { clusterName, useMarks } from '@/platform/mapClusters';
import { type Camera, offsetOf, type Region, regionOf } from '@/platform/mapGeometry';
import type { Ground } from '@/platform/mapGround';
import type { MapCluster, MapHandle, MapMarker, MapProps } from '@/platform/mapProps';
import { permissions } from '@/platform/permissions';
import { type Coordinates, position } from '@/platform/position';
import { useMapCamera } from '@/platform/useMapCamera';
import { placedAt, useMapGround } from '@/platform/useMapGround';

export type { MapCluster, MapHandle, MapMarker, MapProps, Region };

/** A map that neither turns nor tilts. Its markers are buttons, and need no engine to be drawn. */
export function MapView(props: MapProps): ReactNode {
  const { markers, isListed, drawCluster, showPosition, showZoom, onMarker, onCluster, style } =
    props;
  const ground = useRef<Ground>(undefined);
  const [jumped, jump] = useState<Camera>();
  const view = useMapCamera(props, (to, ms) =>
    ground.current ? ground.current.travel(to, ms) : jump(to),
  );
  const { camera, size } = view;
  const layer = useMapGround(ground, camera, view.arrive, view.isMeasured);
  const { singles, clusters, pointsOf } = useMarks(markers, Boolean(drawCluster), camera, size);
  const [here, setHere] = useKnownPosition(showPosition);
  const [namedId, setNamed] = useState<string>();
  const named = singles.find(({ id }) => id === namedId);

  const arrive = useEffectEvent(view.arrive);
  useEffect(() => jumped && arrive(jumped), [jumped]);

  // Component tests have no layout to wait for.
  const isReady = view.isMeasured || !inBrowser;
  const begin = useEffectEvent(() => {
    props.onRegion?.(regionOf(camera, size));
    props.onReady?.();
  });
  useEffect(() => {
    if (isReady) begin();
  }, [isReady]);

  function pressGround() {
    setNamed(undefined);
    props.onPress?.();
  }

  function goToMember(place: Coordinates) {
    setHere(place);
    view.goNear(place);
  }

  return (
    <View onLayout={view.measure} style={[styles.map, style]}>
      <Pressable accessible={false} onPress={pressGround} style={styles.ground} tabIndex={-1}>
        <View ref={layer as Ref<View>} style={styles.layer}>
          {showPosition && here && <PositionDot at={placedAt(here, camera)} />}
          {singles.map((marker) => (
            <Pin
              at={placedAt(marker, camera)}
              isListed={isListed}
              key={marker.id}
              marker={marker}
              onPress={onMarker ?? setNamed}
            />
          ))}
          {clusters.map((cluster) => (
            <Mark
              at={placedAt(cluster, camera)}
              key={cluster.id}
              name={clusterName(cluster)}
              onPress={() => onCluster?.(cluster.id, pointsOf(cluster.id))}
            >
              {drawCluster?.(cluster)}
            </Mark>
          ))}
          {named?.title ? (
            <Callout
              at={placedAt(named, camera)}
              from={offsetOf(named, camera)}
              title={named.title}
              width={size.width}
            />
          ) : null}
        </View>
      </Pressable>
      <MapButtons
        onLocated={showPosition ? goToMember : undefined}
        onZoom={showZoom ? view.zoomBy : undefined}
      />
    </View>
  );
}

/** As the phones' maps do: shows the position where that is allowed, and never asks by itself. */
function useKnownPosition(isWanted = false) {
  const [here, setHere] = useState<Coordinates>();
  useEffect(() => {
    if (!isWanted) return;
    permissions
      .check('location')
      .then((answer) => (answer === 'granted' ? position.current().then(setHere) : undefined))
      .catch(() => {});
  }, [isWanted]);
  return [here, setHere] as const;
}

const styles = StyleSheet.create({
  map: { flexGrow: 1, overflow: 'hidden', backgroundColor: '#E9EEE8' },
  ground: { ...StyleSheet.absoluteFill, outlineWidth: 0 },
  layer: { position: 'absolute', left: '50%', top: '50%' },
});
