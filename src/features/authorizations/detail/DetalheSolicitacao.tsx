/*
 * Loads and shows the detail of one item, starting from the copy that the list passed in. The
 * outer component keeps that item fresh and picks the title; the inner one loads the procedures,
 * works out what the member may see and spreads the content over tabs when there is something to
 * follow. Both loads are tied to the same topic, so a change announced there concerns the item and
 * its procedures alike.
 */
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useParams } from '@/core/navigation';
import { useCheckPermissions, usePermission } from '@/core/permissions';
import { LoadContent } from '@/ui/kit/LoadContent';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import { space } from '@/ui/theme';
import type { EventoAutorizacao, ItemSolicitacao } from '../records';
import type { AutorizacaoRoutes } from '../routes';
import { getListEvento } from '../services';
import { PERMITE_VISUALIZAR_PROCEDIMENTOS } from '../situations/autorizacao';
import { hasMensagens } from '../situations/item';
import { guias } from '../topics';
import { DetalheAcompanhamento } from './DetalheAcompanhamento';
import { DetalheInformacoes } from './DetalheInformacoes';
import { getItem } from './getItem';
import { HeaderSituacao } from './HeaderSituacao';
import { SituacaoNotice } from './SituacaoNotice';

/**
 * In the order of the children given to TabSwitch below; the two have to change together.
 */
const TABS = ['Informações', 'Acompanhamento'];

/**
 * Without both numbers there is nothing to ask for, so it succeeds with an empty list and makes no
 * request.
 */
const getEventos = async (numero: Maybe<string>, cartao: Maybe<string>) =>
  numero && cartao ? getListEvento(numero, cartao) : success<EventoAutorizacao[]>([]);

/**
 * A request, an authorization or both, as the list of either stack handed them over. What changes
 * them leads back to that list.
 */
export function DetalheSolicitacao() {
  // The item handed over serves as the given value and as the fallback for the title, so the title
  // can be chosen before fresh data is there.
  const { item: opened } = useParams<AutorizacaoRoutes, 'AutorizacaoDetail'>();
  const load = useLoad(getItem, [opened], { of: guias, given: opened });
  const { autorizacao } = load.data ?? opened;

  return (
    <LoadContent
      load={load}
      title={autorizacao ? 'Detalhe da autorização' : 'Detalhe da solicitação'}
    >
      {(item) => <Detalhe item={item} />}
    </LoadContent>
  );
}

/**
 * Kept apart from the loading component because its hooks need an item, which exists only once
 * LoadContent renders its child.
 */
function Detalhe({ item }: { item: ItemSolicitacao }) {
  const { autorizacao } = item;
  const hasTabs = usePermission(F.FUNC_AUTORIZACOES_HISTORICO) || hasMensagens(item);
  const showsEventos = PERMITE_VISUALIZAR_PROCEDIMENTOS(autorizacao, true, useCheckPermissions());
  // Passing false in place of the arguments holds the load back where the procedures aren't to be
  // shown, while the hook itself still runs on each render, as React requires.
  const eventos = useLoad(
    getEventos,
    showsEventos && [autorizacao?.autorizacao, autorizacao?.numeroCartao],
    { of: guias },
  );
  // Built once and placed either in the first tab or straight on the page, so both layouts show
  // the same content.
  const informacoes = (
    <DetalheInformacoes eventos={showsEventos ? eventos : undefined} item={item} />
  );

  return (
    <>
      <View style={styles.top}>
        <HeaderSituacao item={item} />
        <SituacaoNotice
          eventos={eventos.data ?? (eventos.isLoading ? undefined : [])}
          item={item}
        />
      </View>
      {hasTabs ? (
        <TabSwitch contentStyle={styles.tab} options={TABS}>
          {informacoes}
          <DetalheAcompanhamento item={item} />
        </TabSwitch>
      ) : (
        informacoes
      )}
    </>
  );
}

const styles = StyleSheet.create({
  top: { gap: space.m, marginBottom: space.m },
  // As tall as what it holds: the page scrolls.
  tab: { flexBasis: 'auto', flexGrow: 0, flexShrink: 0, paddingTop: space.l },
});
