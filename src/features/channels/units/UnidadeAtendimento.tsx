import { useState } from 'react';
import { View } from 'react-native';
import { ESTADOS } from '@/core/config';
import { useLoad } from '@/core/hooks';
import type { Place } from '@/core/location';
import type { Singular } from '@/core/member';
import { useSingular } from '@/core/slices';
import { Header } from '@/ui/kit/Header';
import { Load } from '@/ui/kit/Load';
import { Page } from '@/ui/styleGuide';
import { useOwner } from '../region';
import { ListUnidades } from './ListUnidades';
import { getUnidadesPerto, type UnidadesPerto } from './services';

/** What a phone in another language calls a state tells nobody where the member is. */
const isUf = (uf: string) => ESTADOS.some((each) => each.uf === uf);

/** Whether the cooperative doesn't serve the city; absent where nobody can say. */
const isOutside = ({ cidade, uf }: Place, served: Singular['cidades']) =>
  cidade && isUf(uf) && served
    ? !served.some((each) => each.nome?.trim() === cidade && each.uf === uf)
    : undefined;

/** The service units around the member. */
export function UnidadeAtendimento() {
  const singular = useSingular();
  const load = useLoad(getUnidadesPerto, useOwner(), { isShared: true });
  const { data, error, isLoading, reload } = load;

  // Once found, the place and its units stay until another one is found.
  const [found, setFound] = useState<UnidadesPerto>();
  const [isAway, setAway] = useState<boolean>();
  if (data?.lugar && data !== found) {
    setFound(data);
    setAway(isOutside(data.lugar, singular?.cidades) ?? isAway);
  }
  const shown = found ?? (isLoading || error ? undefined : data);

  return (
    <View style={Page}>
      <Header label="UNIDADES DE ATENDIMENTO" type="arrow" />
      <Load fullSize load={{ ...load, data: shown }}>
        {({ lugar, unidades }) => (
          <ListUnidades
            foraRegiaoOrigem={isAway}
            list={{ ...load, data: unidades }}
            syncGPS={reload}
            tipo="ATENDIMENTO"
            userLocation={lugar && { latitude: lugar.position.lat, longitude: lugar.position.lng }}
          />
        )}
      </Load>
    </View>
  );
}
