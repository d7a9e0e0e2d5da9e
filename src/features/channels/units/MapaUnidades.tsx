import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { coordinatesOf } from '@/features/directory/address';
import { type MapMarker, MapView } from '@/platform/map';
import type { Coordinates } from '@/platform/position';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { DadosUnidade } from './DadosUnidade';
import { placeOf, type Unidade } from './records';

const CENTRE = { latitude: -25.42845, longitude: -49.2733 };
const SPAN = { latitudeDelta: 0.2922, longitudeDelta: 0.2421 };

const markerOf = ({ titulo, coordenadas }: Unidade, index: number): MapMarker[] => {
  const at = coordinatesOf(placeOf(coordenadas));
  return at ? [{ ...at, id: String(index), title: titulo ?? undefined }] : [];
};

/** A marker for each unit, which opens its details in a sheet. */
export function MapaUnidades({ unidades, centre }: { unidades: Unidade[]; centre?: Coordinates }) {
  const { height } = useWindowDimensions();
  const [unidade, setUnidade] = useState<Unidade>();
  const [isOpen, setOpen] = useState(false);

  function open(id: string) {
    setUnidade(unidades[Number(id)]);
    setOpen(true);
  }

  return (
    <>
      <MapView
        isListed
        markers={unidades.flatMap(markerOf)}
        onMarker={open}
        region={{ ...(centre ?? CENTRE), ...SPAN }}
        showPosition
      />
      <ModalBottom
        contentStyle={{ minHeight: height * 0.6 }}
        header={{ label: unidade?.nome ?? '', multiline: true }}
        modal={{ isVisible: isOpen, onBackdropPress: () => setOpen(false) }}
      >
        {unidade && <DadosUnidade isNamed unidade={unidade} />}
      </ModalBottom>
    </>
  );
}
