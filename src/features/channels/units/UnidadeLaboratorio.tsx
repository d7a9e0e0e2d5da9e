import { View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useSingular } from '@/core/slices';
import { coordinatesOf } from '@/features/directory/address';
import { Header } from '@/ui/kit/Header';
import { Load } from '@/ui/kit/Load';
import { Page } from '@/ui/styleGuide';
import { useOwner } from '../region';
import { ListUnidades } from './ListUnidades';
import { placeOf } from './records';
import { getLaboratorios } from './services';

/** The laboratories around the cooperative's own place. */
export function UnidadeLaboratorio() {
  const at = coordinatesOf(placeOf(useSingular()?.coordenadas));
  const load = useLoad(getLaboratorios, [...useOwner(), at]);

  return (
    <View style={Page}>
      <Header label="UNIDADES DE LABORATÓRIO" type="arrow" />
      <Load fullSize load={load}>
        {(unidades) => (
          <ListUnidades list={{ ...load, data: unidades }} tipo="LABORATORIO" userLocation={at} />
        )}
      </Load>
    </View>
  );
}
