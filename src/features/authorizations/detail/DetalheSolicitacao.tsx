import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { Content } from '@/ui/kit/Content';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import { space } from '@/ui/theme';
import type { EventoAutorizacao } from '../records';
import type { AutorizacaoRoutes } from '../routes';
import { hasMensagens } from '../situations/item';
import { AvisoSituacao } from './AvisoSituacao';
import { DetalheAcompanhamento } from './DetalheAcompanhamento';
import { DetalheInformacoes } from './DetalheInformacoes';
import { HeaderSituacao } from './HeaderSituacao';

const TABS = ['Informações', 'Acompanhamento'];

/** A request, an authorization or both, as the list of either stack handed them over. */
export function DetalheSolicitacao() {
  const { item } = useParams<AutorizacaoRoutes['AutorizacaoDetail']>();
  const hasTabs = usePermission(F.FUNC_AUTORIZACOES_HISTORICO) || hasMensagens(item);
  const [eventos, setEventos] = useState<EventoAutorizacao[]>();
  const informacoes = <DetalheInformacoes item={item} onLoadEventos={setEventos} />;

  return (
    <Content title={item.autorizacao ? 'Detalhe da autorização' : 'Detalhe da solicitação'}>
      <View style={styles.top}>
        <HeaderSituacao item={item} />
        <AvisoSituacao eventos={eventos} item={item} />
      </View>
      {hasTabs ? (
        <TabSwitch contentStyle={styles.tab} options={TABS}>
          {informacoes}
          <DetalheAcompanhamento item={item} />
        </TabSwitch>
      ) : (
        informacoes
      )}
    </Content>
  );
}

const styles = StyleSheet.create({
  top: { gap: space.m, marginBottom: space.m },
  // As tall as what it holds: the page scrolls.
  tab: { flexBasis: 'auto', flexGrow: 0, flexShrink: 0, paddingTop: space.l },
});
