/*
 * Loads the benefits of the club of advantages and lists them by name, with the highlighted ones
 * in a carousel above. A press in either place goes through the same `open`, which passes the
 * whole benefit on to the details screen.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { CarrosselClube } from '@/features/publications';
import { CardItem } from '@/ui/kit/CardItem';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { VantagemClube } from './records';
import type { ClubeCorviaRoutes } from './routes';
import { getBeneficiosClubeVantagens } from './services';

/** The benefits that the member's cooperative offers, under the name that it gives to its club. */
export function ClubeCorvia() {
  const navigation = useNavigation<ClubeCorviaRoutes>();
  // With `||` an empty name falls back to the default as well, not just a missing one.
  const label = useSingular()?.interfaceClubeVantagem || 'CLUBE CORVIA';
  const list = useLoad(getBeneficiosClubeVantagens, []);
  // Undefined until the list has come. The highlighted benefits are not taken out of the list, so
  // each of them shows twice: in the carousel and in its row.
  const highlighted = list.data?.filter(({ destaque }) => destaque);
  const open = (vantagem: VantagemClube) =>
    navigation.navigate('DetalhesClubeVantagens', { vantagem });

  return (
    <ListContent
      above={
        highlighted?.length ? (
          <View style={styles.above}>
            <CarrosselClube data={highlighted} onPress={({ data }) => open(data)} />
            <Text accessibilityRole="header" look="heading">
              Outros benefícios.
            </Text>
          </View>
        ) : null
      }
      empty="Nenhum benefício encontrado."
      fixedBar
      list={list}
      renderRow={(vantagem) => (
        <CardItem onPress={() => open(vantagem)}>
          <Text look="strong">{vantagem.nome}</Text>
        </CardItem>
      )}
      rowKey={({ id }) => id}
      title={label}
    />
  );
}

const styles = StyleSheet.create({ above: { gap: space.m, marginBottom: space.m } });
