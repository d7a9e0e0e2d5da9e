/*
 * Loads the letters and picks the view by how many came: a single letter with an id opens in full
 * under the same title, while none, several, or one without an id go to the list, whose rows open
 * their PDF directly.
 */
import { StyleSheet } from 'react-native';
import { useLoad } from '@/core/hooks';
import { openLink } from '@/core/util/open';
import { CardItem } from '@/ui/kit/CardItem';
import { Content } from '@/ui/kit/Content';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { DetalheCarta, Placeholder } from './DetalheCarta';
import { getListCartaReajuste } from './services';

export const TITLE = 'Carta de Reajuste';

export function CartaReajusteList() {
  const cartas = useLoad(getListCartaReajuste, []);
  // Undefined as long as there is no data, so loading and failure fall to the list branch. One
  // letter with id 7 gives 7.
  const onlyId = cartas.data?.length === 1 ? cartas.data[0]?.id : undefined;

  return onlyId != null ? (
    <Content title={TITLE}>
      <DetalheCarta id={onlyId} />
    </Content>
  ) : (
    <ListContent
      list={cartas}
      renderRow={({ mensagem, url }) => (
        <CardItem contentStyle={styles.row} onPress={() => openLink(url)}>
          <Text>{mensagem || TITLE}</Text>
        </CardItem>
      )}
      rowKey={({ id }, index) => id ?? `at ${index}`}
      skeleton={<Placeholder />}
      title={TITLE}
    />
  );
}

const styles = StyleSheet.create({ row: { minHeight: 56 } });
