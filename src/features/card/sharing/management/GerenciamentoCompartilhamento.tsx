import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBeneficiarioPermissoes } from '@/core/access';
import { useLoadByKey } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { useCartaoUsuario } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { ContentHeader } from '@/ui/kit/ContentHeader';
import { ErrorState } from '@/ui/kit/ErrorState';
import { TabSwitchV2 } from '@/ui/kit/TabSwitchV2';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { colors, space } from '@/ui/theme';
import { setCompartilhamento } from '../../slice';
import { useFamilia } from '../acessoFamiliar';
import { useRecarga } from '../changes';
import { LoadingGerenciamentoCompartilhamento } from '../components/LoadingGerenciamentoCompartilhamento';
import { GerenciamentoDependentes } from '../dependants/GerenciamentoDependentes';
import type { Aba, CompartilhamentoRoutes } from '../routes';
import {
  existeNovaSolicitacao,
  getSolicitacoesCompartilhamento,
  type SolicitacoesCompartilhamento,
  solicitacoesDoTipo,
} from '../services';
import { GerenciamentoMeuCartao } from './GerenciamentoMeuCartao';

/** Who sees the member's card and those of their dependants, and whose cards the member sees. */
export function GerenciamentoCompartilhamento() {
  const { refresh = 0, tab } = useParams<CompartilhamentoRoutes['GerenciamentoCompartilhamento']>();
  const { data, error, reload } = useSolicitacoes(refresh);
  useRecarga();

  return (
    <View style={styles.page}>
      <ContentHeader title="Gerenciar compartilhamento do cartão virtual" />
      {data ? (
        <Abas solicitacoes={data} tab={tab} />
      ) : (
        <Corpo>
          {error ? (
            <ErrorState error={error} onPressRefresh={reload} />
          ) : (
            <LoadingGerenciamentoCompartilhamento />
          )}
        </Corpo>
      )}
    </View>
  );
}

/** Each `refresh` is a question of its own: nothing shows meanwhile that may no longer be true. */
function useSolicitacoes(refresh: number) {
  const dispatch = useAppDispatch();
  const { load } = useBeneficiarioPermissoes();

  return useLoadByKey(refresh, async () => {
    // Where the family can't be read, the stored one will do; an empty answer is no such failure.
    const family = await load();
    if (!family.ok && (family.dropped || isEmptyAnswer(family.error))) return family;

    const requests = await getSolicitacoesCompartilhamento();
    if (requests.ok) {
      const novaSolicitacao = existeNovaSolicitacao(requests.data.solicitacoesRecebidas);
      dispatch(setCompartilhamento({ novaSolicitacao }));
    }
    return requests;
  });
}

const isEmptyAnswer = ({ status }: { status?: number }) => status !== undefined && status < 300;

function Abas({ solicitacoes, tab }: { solicitacoes: SolicitacoesCompartilhamento; tab?: Aba }) {
  const isHolder = useCartaoUsuario()?.titular;
  const { familia } = useFamilia();
  const own = (
    <Corpo>
      <GerenciamentoMeuCartao solicitacoesCompartilhamento={solicitacoes} />
    </Corpo>
  );
  if (!isHolder || familia.length === 0) return own;

  const tabBadge = solicitacoesDoTipo(solicitacoes.solicitacoesRecebidas, 'TODOS').length > 0;
  return (
    <TabSwitchV2
      backBehavior="none"
      initialRouteName={tab ?? 'titular'}
      screens={[
        { name: 'titular', options: { title: 'Meu cartão virtual' }, children: () => own },
        {
          name: 'dependentes',
          options: { title: 'Meus dependentes', lazy: true },
          initialParams: { tabBadge },
          children: () => (
            <Corpo>
              <GerenciamentoDependentes solicitacoesCompartilhamento={solicitacoes} />
            </Corpo>
          ),
        },
      ]}
      style={styles.tabs}
    />
  );
}

function Corpo({ children }: { children: ReactNode }) {
  const around = useContentStyle(true);
  return <ScrollView contentContainerStyle={[around, styles.blocks]}>{children}</ScrollView>;
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white, flex: 1 },
  tabs: { paddingTop: space.m },
  blocks: { gap: space.l },
});
