import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { loadBeneficiarioPermissoes } from '@/core/access';
import { useLoad } from '@/core/hooks';
import { intoStore } from '@/core/http';
import { useParams } from '@/core/navigation';
import { useCartaoUsuario } from '@/core/slices';
import { acessos } from '@/features/profile';
import { ContentHeader } from '@/ui/kit/ContentHeader';
import { Load } from '@/ui/kit/Load';
import { TabSwitchV2 } from '@/ui/kit/TabSwitchV2';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { usePull } from '@/ui/kit/usePull';
import { colors, space } from '@/ui/theme';
import { setCompartilhamento } from '../../slice';
import { compartilhamentos } from '../../topics';
import { useHeldCards } from '../../useHeldCards';
import { useFamilia } from '../acessoFamiliar';
import { LoadingGerenciamentoCompartilhamento } from '../components/LoadingGerenciamentoCompartilhamento';
import { GerenciamentoDependentes } from '../dependants/GerenciamentoDependentes';
import type { CompartilhamentoRoutes } from '../routes';
import {
  existeNovaSolicitacao,
  getSolicitacoesCompartilhamento,
  type SolicitacoesCompartilhamento,
  solicitacoesDoTipo,
} from '../services';
import { GerenciamentoMeuCartao } from './GerenciamentoMeuCartao';

const isEmptyAnswer = ({ status }: { status?: number }) => status !== undefined && status < 300;

const loadSolicitacoes = intoStore(getSolicitacoesCompartilhamento, ({ solicitacoesRecebidas }) =>
  setCompartilhamento({ novaSolicitacao: existeNovaSolicitacao(solicitacoesRecebidas) }),
);

/** The requests, and the family that they may come from. */
async function loadRequests() {
  const [family, requests] = await Promise.all([loadBeneficiarioPermissoes(), loadSolicitacoes()]);
  // Where the family can't be read, the stored one will do; an empty answer is no such failure.
  if (!family.ok && (family.dropped || isEmptyAnswer(family.error))) return family;
  return requests;
}

const TOPICS = [compartilhamentos, acessos];

/** Who sees the member's card and those of their dependants, and whose cards the member sees. */
export function GerenciamentoCompartilhamento() {
  const { tab } = useParams<CompartilhamentoRoutes, 'GerenciamentoCompartilhamento'>();
  const isHolder = useCartaoUsuario()?.titular;
  const hasFamily = useFamilia().familia.length > 0;
  const held = useHeldCards(compartilhamentos);
  const load = useLoad(loadRequests, [], { of: TOPICS, isShared: true });
  const requests = {
    ...load,
    // A card that was accepted is in no list until the record tells of it.
    error: load.error ?? held.error,
    isOutdated: load.isOutdated || held.error !== undefined,
    reload() {
      // The lists within load by themselves.
      compartilhamentos.changed();
      return load.reload();
    },
  };
  const pull = usePull(requests);

  const section = (draw: (solicitacoes: SolicitacoesCompartilhamento) => ReactNode) => (
    <Section refreshControl={pull}>
      <Load load={requests} skeleton={<LoadingGerenciamentoCompartilhamento />}>
        {draw}
      </Load>
    </Section>
  );
  const own = section((solicitacoes) => (
    <GerenciamentoMeuCartao
      isOutdated={requests.isOutdated}
      solicitacoesCompartilhamento={solicitacoes}
    />
  ));
  const dependants = section((solicitacoes) => (
    <GerenciamentoDependentes solicitacoesCompartilhamento={solicitacoes} />
  ));
  const toAll = solicitacoesDoTipo(requests.data?.solicitacoesRecebidas, 'TODOS');

  return (
    <View style={styles.page}>
      <ContentHeader title="Gerenciar compartilhamento do cartão virtual" />
      {requests.data && isHolder && hasFamily ? (
        <TabSwitchV2
          backBehavior="none"
          initialRouteName={tab ?? 'titular'}
          screens={[
            { name: 'titular', options: { title: 'Meu cartão virtual' }, children: () => own },
            {
              name: 'dependentes',
              options: { title: 'Meus dependentes', lazy: true },
              initialParams: { tabBadge: toAll.length > 0 },
              children: () => dependants,
            },
          ]}
          style={styles.tabs}
        />
      ) : (
        own
      )}
    </View>
  );
}

function Section(props: ScrollViewProps) {
  const around = useContentStyle(true);
  return <ScrollView {...props} contentContainerStyle={[around, styles.blocks]} />;
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white, flex: 1 },
  tabs: { paddingTop: space.m },
  blocks: { gap: space.l },
});
