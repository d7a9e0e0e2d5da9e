import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { groupByDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { useCartaoUsuario } from '@/core/slices';
import { Button } from '@/ui/kit/Button';
import { DayHeading } from '@/ui/kit/DayHeading';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { space } from '@/ui/theme';
import { readDay } from '../dates';
import { groupItem } from '../items';
import type { Autorizacao } from '../records';
import type { AutorizacaoRoutes, FiltroAutorizacao } from '../routes';
import { AutorizacaoFiltro } from '../search/AutorizacaoFiltro';
import { getBuscaAutorizacoes, getListAutorizacoes } from '../services';
import { IS_PENDENTE } from '../situations/autorizacao';
import { guias } from '../topics';
import { AutorizacaoItem } from './AutorizacaoItem';
import { ModalSituacoes } from './ModalSituacoes';
import { useOpenNotified } from './useOpenNotified';

const formatList = (list: Autorizacao[]) =>
  groupByDate(
    list.map((autorizacao) => ({ autorizacao, date: readDay(autorizacao.dataSolicitacao) })),
    'date',
  );

const getAutorizacoes = (cartao: string, filtro: FiltroAutorizacao | undefined) =>
  filtro ? getBuscaAutorizacoes(cartao, filtro) : getListAutorizacoes(cartao);

export function AutorizacaoList() {
  const navigation = useNavigation<AutorizacaoRoutes>();
  const { filtro, notification } = useParams<AutorizacaoRoutes, 'Autorizacao'>();
  const [cartao, setCartao] = useState(useCartaoUsuario());
  const [showsHelp, setShowsHelp] = useState(false);

  const numero = cartao?.numero ?? '';
  const ofCard = useLoad(getAutorizacoes, numero && [numero, filtro], { of: guias });

  /** By the `cartoes` it names the patient, for who came by a notification has chosen no card. */
  function open(autorizacao: Autorizacao, cartoes?: Maybe<Cartao[]>) {
    if (IS_PENDENTE(autorizacao.situacao))
      navigation.navigate('AutorizacaoPendenciaList', { autorizacao });
    else navigation.navigate('AutorizacaoDetail', { item: groupItem({ autorizacao }, cartoes) });
  }
  const { list, letGo } = useOpenNotified(notification, ofCard, open);
  const found = numero ? list.data : [];

  const none = filtro
    ? 'Nenhuma autorização encontrada'
    : 'No momento não existem Autorizações para acompanhar';
  const search = filtro ? (
    <AutorizacaoFiltro
      filtro={filtro}
      onPressLimpar={() => navigation.setParams({ filtro: undefined })}
    />
  ) : (
    <Button
      label="Pesquisar Autorizações"
      onPress={() => {
        letGo();
        navigation.navigate('AutorizacaoBusca', { filtro: undefined });
      }}
      type="green"
    />
  );

  return (
    <>
      <ListContent
        above={
          <View style={styles.above}>
            <UserCardSelect onChange={setCartao} onOpen={letGo} />
            {numero && (found || !list.error) ? search : null}
          </View>
        }
        empty={numero ? none : 'Nenhum cartão encontrado'}
        list={{ ...list, data: found && formatList(found) }}
        renderRow={({ autorizacao, ...day }, index) => (
          <>
            <DayHeading {...day} first={index === 0} />
            <AutorizacaoItem autorizacao={autorizacao} onPress={open} />
          </>
        )}
        right={[{ icon: 'info-outline', onPress: () => setShowsHelp(true) }]}
        rowKey={({ autorizacao }, index) =>
          autorizacao.autorizacao || autorizacao.protocolo || index
        }
        skeleton={<AutorizacaoLoading />}
        title="Autorizações"
      />
      <ModalSituacoes onClose={() => setShowsHelp(false)} visible={showsHelp} />
    </>
  );
}

const ROW = { height: 80 };

const AutorizacaoLoading = () => (
  <View style={styles.skeleton}>
    <Skeleton blocks={[{ height: 18, width: '40%' }, ROW, ROW, ROW]} />
  </View>
);

const styles = StyleSheet.create({
  above: { gap: space.xs, marginBottom: space.s },
  skeleton: { marginTop: space.m },
});
