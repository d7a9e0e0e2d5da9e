/*
 * Runs the search given by the route and spreads what it finds over two tabs, one for images and
 * one for laboratory exams. The search is made once for both: each tab filters the same answer by
 * category and also receives the load itself. An empty answer shows the empty state in place of
 * the tabs.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { ContentHeader } from '@/ui/kit/ContentHeader';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { TabSwitchV2 } from '@/ui/kit/TabSwitchV2';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { colors, space } from '@/ui/theme';
import { examesPedidos } from '../topics';
import { ListaProcedimentos } from './ListaProcedimentos';
import type { ResultadoExamesRoutes } from './routes';
import { buscarExames, type ExameOnline } from './services';

/**
 * The categoria must equal the code that the exams carry, as it alone decides which tab shows
 * them. The order here is that of the tabs, and also the order in which the opening tab is sought.
 */
const TABS = [
  { name: 'imagem', title: 'Imagem', categoria: 'I' },
  { name: 'laboratorio', title: 'Laboratório', categoria: 'L' },
];

/**
 * Takes the category first and returns a test, which fits both some and filter.
 */
const isOf = (categoria: string) => (exame: ExameOnline) => exame.categoria === categoria;

/** The exams that a search has found. */
export function ListaResultadoExames() {
  const { cartao, filtro } = useParams<ResultadoExamesRoutes, 'ListaResultadoExames'>();
  // Carries the same topic as the load of the detail screen, examesPedidos.
  const exames = useLoad(buscarExames, cartao.numero && [cartao.numero, filtro], {
    of: examesPedidos,
  });

  // The opening tab is the first with an exam in it: if only "L" was found, it is "laboratorio".
  return (
    <View style={styles.page}>
      <ContentHeader title="Resultado de Exames" />
      <View style={styles.card}>
        <UserCardSelect initialValue={cartao} readOnly />
      </View>
      <Load fullSize load={exames} skeleton={<ListaLoading />}>
        {(found) =>
          found.length > 0 ? (
            <TabSwitchV2
              backBehavior="none"
              // It counts as the tabs appear: whoever is there already stays where they are.
              initialRouteName={TABS.find(({ categoria }) => found.some(isOf(categoria)))?.name}
              screens={TABS.map(({ name, title, categoria }) => ({
                name,
                options: { title },
                // The tab's list takes its rows from the filtered exams, and the rest of the
                // load's state from the shared one.
                children: () => (
                  <ListaProcedimentos
                    cartao={cartao}
                    exames={found.filter(isOf(categoria))}
                    filtro={filtro}
                    list={exames}
                  />
                ),
              }))}
            />
          ) : (
            <EmptyState />
          )
        }
      </Load>
    </View>
  );
}

const CARD = { height: 100 };

const ListaLoading = () => (
  <View style={styles.skeleton}>
    <Skeleton
      blocks={[{ height: 34 }, { height: 18, width: '25%' }, CARD, CARD, CARD, CARD, CARD]}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white, flex: 1 },
  card: { paddingHorizontal: space.m, paddingTop: space.m },
  skeleton: { paddingHorizontal: space.m },
});
