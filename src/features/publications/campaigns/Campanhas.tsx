import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { useNavigation, useRouteTest } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { setBadge } from '@/core/slices';
import { dispatch } from '@/core/store';
import { Icon } from '@/ui/icons/Icon';
import { ListContent } from '@/ui/kit/ListContent';
import { ListItem } from '@/ui/kit/ListItem';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { CarrosselClube } from '../content/CarrosselClube';
import { Chip } from '../content/Chip';
import { keyOf, withRead } from '../content/publication';
import { campanhas } from '../topics';
import { isOffered, onPressCampanha } from './onPressCampanha';
import {
  type CampanhaInstitucional,
  getCampanhas,
  type TipoLeitura,
  tiposLeitura,
  unreadIn,
} from './services';

/** A reading that begins meanwhile ends first: this answer, which knows nothing of it, is dropped. */
async function load() {
  const answer = await getCampanhas();
  await campanhas.settled();
  return answer;
}

export function Campanhas() {
  const navigation = useNavigation();
  const hasCarousel = usePermission(F.PAGE_CAMPANHA_INSTITUCIONAL);
  const hasRoute = useRouteTest();
  const list = useLoad(load, [], { of: campanhas });
  const offered = list.data?.filter((campanha) => isOffered(campanha, hasRoute));
  const highlighted = offered?.filter(({ destaque, imagem }) => destaque && imagem != null);

  // The menu's counter follows the list, so no campaign is taken off it twice.
  const unread = offered && unreadIn(offered);
  useEffect(() => {
    if (unread !== undefined) dispatch(setBadge({ [F.PAGE_CAMPANHA_INSTITUCIONAL]: unread }));
  }, [unread]);

  function open(campanha: CampanhaInstitucional, origin: TipoLeitura) {
    list.update((rows) => withRead(rows, campanha.id));
    onPressCampanha(campanha, navigation, origin);
  }

  return (
    <ListContent
      above={
        hasCarousel && highlighted?.length ? (
          <View style={styles.carousel}>
            <CarrosselClube
              data={highlighted}
              onPress={({ data }) => open(data, tiposLeitura.carrosel)}
            />
          </View>
        ) : null
      }
      empty="Nenhuma campanha cadastrada."
      fixedBar
      list={{ ...list, data: offered }}
      renderRow={(campanha) => (
        <ListItem onPress={() => open(campanha, tiposLeitura.outrasCampanhas)}>
          <View style={styles.texts}>
            <Text look="strong">{campanha.nome}</Text>
            <Chip of={campanha} />
          </View>
          <Icon color={colors.gray} name="chevron-right" />
        </ListItem>
      )}
      rowKey={keyOf}
      title="CAMPANHAS"
    />
  );
}

const styles = StyleSheet.create({
  carousel: { marginBottom: space.m },
  texts: { flex: 1, padding: space.xs },
});
