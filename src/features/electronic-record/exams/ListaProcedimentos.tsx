import { StyleSheet, View } from 'react-native';
import { dateUsToDate, groupByDate, validDate } from '@/core/format';
import type { Loaded } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { DayHeading } from '@/ui/kit/DayHeading';
import { List } from '@/ui/kit/List';
import { space } from '@/ui/theme';
import { ItemResultadoExame } from './ItemResultadoExame';
import type { ResultadoExamesRoutes } from './routes';
import type { ExameOnline, FiltroExames } from './services';

interface ListaProcedimentosProps {
  cartao: Cartao;
  /** Those of one category. */
  exames: ExameOnline[];
  filtro: FiltroExames;
  /** What they came with. */
  list: Loaded<ExameOnline[]>;
}

/** Exams under the days on which they were asked for, in the order of the answer. */
export function ListaProcedimentos({ cartao, exames, filtro, list }: ListaProcedimentosProps) {
  const navigation = useNavigation<ResultadoExamesRoutes>();
  const rows = groupByDate(
    exames.map((exame) => ({ exame, date: validDate(dateUsToDate(exame.solicitacao)) })),
    'date',
  );

  return (
    <List
      list={{ ...list, data: rows }}
      padding={false}
      renderRow={({ exame, ...day }) => (
        <View style={styles.row}>
          <DayHeading {...day} first />
          <ItemResultadoExame
            exame={exame}
            onPress={() => navigation.navigate('DetalhesResultadoExame', { cartao, exame, filtro })}
          />
        </View>
      )}
      // A guide may stand there more than once.
      rowKey={(_, place) => place}
    />
  );
}

// The space above the first row is that below the tabs.
const styles = StyleSheet.create({
  row: { paddingBottom: space.s, paddingHorizontal: space.m },
});
