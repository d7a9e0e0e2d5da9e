import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords } from '@/core/format';
import { useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { PlaceLine, PlaceRow } from '@/features/directory/address';
import type { Coordinates } from '@/platform/position';
import { ButtonGroup } from '@/ui/kit/ButtonGroup';
import { List } from '@/ui/kit/List';
import { MenuItem } from '@/ui/kit/MenuItem';
import type { Rows } from '@/ui/kit/useListEnd';
import { Text } from '@/ui/Text';
import { flex, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { useIsOwn } from '../region';
import { MapaUnidades } from './MapaUnidades';
import { RegionBanner } from './RegionBanner';
import { enderecoOf, type Unidade } from './records';
import type { TipoUnidade } from './routes';

interface ListUnidadesProps {
  tipo: TipoUnidade;
  list: Rows<Unidade>;
  /** From where the distances count. */
  userLocation?: Coordinates;
  syncGPS?: () => void;
  /** Unless it is said, units of other cooperatives tell. */
  foraRegiaoOrigem?: boolean;
}

const TABS = [
  { name: 'minhas unidades', value: 'minhas_unidades' },
  { name: 'mais próximas', value: 'mais_proximas' },
] as const;

/** Units on a map, with the list of them below it. */
export function ListUnidades({
  tipo,
  list,
  userLocation,
  syncGPS,
  foraRegiaoOrigem,
}: ListUnidadesProps) {
  const navigation = useNavigation();
  const isOwn = useIsOwn();
  const [tab, setTab] = useState<(typeof TABS)[number]['value']>('minhas_unidades');
  // Whoever comes back finds the list as it was at first.
  useEffect(() => navigation.addListener('focus', () => setTab('minhas_unidades')), [navigation]);

  const all = list.data ?? [];
  const hasTabs = tipo === 'ATENDIMENTO';
  const shown = hasTabs
    ? all.filter((unidade) => isOwn(unidade) === (tab === 'minhas_unidades'))
    : all;

  return (
    <>
      <View style={flex}>
        <MapaUnidades centre={userLocation} unidades={shown} />
        {hasTabs && (
          <RegionBanner
            isAway={foraRegiaoOrigem ?? !all.every(isOwn)}
            isLocated={Boolean(userLocation)}
            onSync={syncGPS}
          />
        )}
      </View>
      <View style={styles.list}>
        <List
          above={hasTabs && <ButtonGroup onChange={setTab} options={TABS} value={tab} />}
          empty={<NoUnits />}
          list={{ ...list, data: shown }}
          padding={false}
          renderRow={(unidade) => (
            <PlaceRow
              name={capitalizeFirstLetterOfWords(unidade.nome)}
              onPress={() => navigateToPage(navigation, { page: 'UnidadeView' }, { unidade, tipo })}
            >
              <UnitLine here={userLocation} unidade={unidade} />
            </PlaceRow>
          )}
          rowKey={({ nome }, index) => `${nome} ${index}`}
        />
      </View>
    </>
  );
}

const UnitLine = ({ unidade, here }: { unidade: Unidade; here?: Coordinates }) => (
  <PlaceLine
    endereco={enderecoOf(unidade)}
    here={here}
    place={capitalizeFirstLetterOfWords(unidade.endereco)}
  />
);

const NO_UNITS = 'Não foram encontradas unidades perto de você';

function NoUnits() {
  const navigation = useNavigation();
  return (
    <View style={styles.none}>
      <View {...useLiveRegion(NO_UNITS)}>
        <Text look="lead" style={styles.text}>
          {NO_UNITS}
        </Text>
      </View>
      <MenuItem
        label="Entre em contato conosco"
        onPress={() => navigation.navigate('TelefonesContato')}
        type="default"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 2 },
  none: { gap: space.m, paddingVertical: space.l },
  text: { paddingHorizontal: space.m, textAlign: 'center' },
});
