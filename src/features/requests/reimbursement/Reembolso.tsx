import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { groupByDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { useCartaoUsuario } from '@/core/slices';
import { Button } from '@/ui/kit/Button';
import { DayHeading } from '@/ui/kit/DayHeading';
import { ListContent } from '@/ui/kit/ListContent';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { usePedido } from './draft';
import { ModalSituacoes } from './ModalSituacoes';
import type { Solicitacao } from './records';
import type { ReembolsoRoutes } from './routes';
import { SolicitacaoItem } from './SolicitacaoItem';
import { listarReembolso } from './services';
import { reembolsos } from './topics';

/** The requests of one card, and the start of a new one. */
export function Reembolso() {
  const navigation = useNavigation<ReembolsoRoutes>();
  const { sentFor } = useParams<ReembolsoRoutes, 'Reembolso'>();
  const draft = usePedido();
  const [cartao, setCartao] = useState(useCartaoUsuario());
  const [showsHelp, setShowsHelp] = useState(false);
  const list = useLoad(listarReembolso, [cartao?.numero], { of: reembolsos });

  function begin() {
    draft.begin({ cartao });
    navigation.navigate('SolicitacaoReembolsoAceite');
  }

  /** One that doesn't say whom it is for stands in that person's list. */
  function open(listed: Solicitacao) {
    const beneficiario = listed.beneficiario || cartao?.numero;
    const solicitacao = { ...listed, beneficiario };
    navigation.navigate('SolicitacaoReembolsoDetails', { solicitacao });
  }

  return (
    <>
      <ListContent
        above={
          <>
            <UserCardSelect initialValue={sentFor?.cartao} onChange={setCartao} />
            <View style={styles.help}>
              <Text look="instruction" style={flex}>
                O que significa cada retorno?
              </Text>
              <Button label="Entender" onPress={() => setShowsHelp(true)} type="lightGreenSmall" />
            </View>
          </>
        }
        empty="No momento não existem solicitações pendentes para acompanhar."
        fixedBar
        footer={
          <Button
            borderRadius={false}
            label="SOLICITAR REEMBOLSO"
            onPress={begin}
            safeArea
            type="green"
          />
        }
        // What was just sent stands at its top.
        key={sentFor?.id}
        list={{ ...list, data: list.data && groupByDate(list.data, 'dataSolicitacao') }}
        renderRow={({ showDate, ...solicitacao }) => (
          <>
            <View style={showDate && styles.day}>
              <DayHeading date={solicitacao.dataSolicitacao} first showDate={showDate} />
            </View>
            <SolicitacaoItem onPress={() => open(solicitacao)} solicitacao={solicitacao} />
          </>
        )}
        rowKey={({ protocolo }, index) => protocolo || index}
        title="REEMBOLSO"
      />
      <ModalSituacoes onClose={() => setShowsHelp(false)} visible={showsHelp} />
    </>
  );
}

const styles = StyleSheet.create({
  help: { ...row, gap: space.m },
  day: { marginBottom: space.s },
});
