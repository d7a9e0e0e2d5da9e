import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { getGeocodeAddress } from '@/core/location';
import type { Cidade } from '@/forms/cities/cidades';
import { type MapMarker, MapView } from '@/platform/map';
import type { Rows } from '@/ui/kit/useListEnd';
import { flex } from '@/ui/theme';
import { coordinatesOf } from '../address/position';
import type { Prestador } from '../records';

interface UnderMapProps {
  list: Rows<Prestador>;
  cidade?: Cidade;
  /** A map looks for the member only when it is first told to, and must be allowed by then. */
  isLocated: boolean;
  children: ReactNode;
}

const CENTRE = { latitude: -25.42845, longitude: -49.2733 };
const SPAN = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

const markersOf = (prestadores: Prestador[]): MapMarker[] =>
  prestadores.flatMap(({ nome, enderecos }, index) =>
    (enderecos ?? []).flatMap((endereco, place) => {
      const at = coordinatesOf(endereco);
      return at ? { ...at, id: `${index} ${place}`, title: nome ?? undefined } : [];
    }),
  );

const locate = async (city: string) => success(await getGeocodeAddress(city));

/** A list under the map of its addresses. */
export function UnderMap({ list, cidade, isLocated, children }: UnderMapProps) {
  const { data: city } = useLoad(locate, cidade && [`${cidade.nome} ${cidade.uf}`]);
  const markers = markersOf(list.data ?? []);
  // The failure needs the room, or its button would lie below the edge of a small screen.
  const hasFailed = Boolean(list.error) && !list.data?.length;
  // A guide names no city, and not every city is found: the first address stands for it then.
  const { latitude, longitude } = city
    ? { latitude: city.lat, longitude: city.lng }
    : (markers[0] ?? CENTRE);

  return (
    <>
      {!hasFailed && (
        <View style={flex}>
          <MapView
            isListed
            markers={markers}
            region={{ latitude, longitude, ...SPAN }}
            showPosition={isLocated}
          />
        </View>
      )}
      <View style={styles.list}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({ list: { flex: 2 } });
