import { Dimensions } from 'react-native';
import { device } from '@/platform/device';
import { type Box, boxOf, cameraFor, type Region } from '@/platform/mapGeometry';
import type { Coordinates } from '@/platform/position';
import { coordinatesOf } from '../address/position';
import type { Prestador } from '../records';

/** One address on the map. */
export interface Place extends Coordinates {
  id: string;
  /** With this address first. */
  item: Prestador;
}

/** About a metre: rooms of one building fall on one point. */
const rounded = (degrees: number) => Number(degrees.toFixed(5));

export const placesOf = (prestadores: readonly Prestador[]): Place[] =>
  prestadores.flatMap((prestador, row) => {
    const all = prestador.enderecos ?? [];
    return all.flatMap((endereco, index) => {
      const at = coordinatesOf(endereco);
      if (!at) return [];
      return {
        // Some have no id of their own, or that of another.
        id: `${row}-${prestador.id}-${index}`,
        latitude: rounded(at.latitude),
        longitude: rounded(at.longitude),
        item: { ...prestador, enderecos: [endereco, ...all.filter((each) => each !== endereco)] },
      };
    });
  });

/** Twice what is in view, in each direction. */
export const calculateBBox = (region: Region) => boxOf(region, 2);

export const returnMapZoom = ({ longitudeDelta }: Region, box: Box) =>
  longitudeDelta >= 40 ? 12 : Math.round(cameraFor(box, Dimensions.get('window')).zoom);

const isAndroid = () => device.os === 'android';

/** So close that coming closer would part no more markers. */
export const isDetailed = (region: Region) =>
  returnMapZoom(region, calculateBBox(region)) >= (isAndroid() ? 17 : 18);

const OFFSET = 0.0001;

/** The map centres a little south of what is selected, which then stands clear of its card. */
export const belowMarker = ({ latitude, longitude }: Coordinates, times = 1) => ({
  latitude: latitude - OFFSET * times,
  longitude,
});

export const belowCluster = (centre: Coordinates) =>
  belowMarker(centre, (Dimensions.get('window').height / 450) * (isAndroid() ? 2 : 1));
