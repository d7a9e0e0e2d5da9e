import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { instantOf } from '@/core/format';
import { useLoad, useToday } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ListContent } from '@/ui/kit/ListContent';
import { Periodo } from '@/ui/kit/Periodo';
import { Skeleton } from '@/ui/kit/Skeleton';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { row, space } from '@/ui/theme';
import { useTeleatendimento } from '../teleconsultation/useTeleatendimento';
import { agendamentos } from '../topics';
import { AgendaMedicaListaItem } from './AgendaMedicaListaItem';
import { AgendamentosAntigos } from './AgendamentosAntigos';
import { type Agendamento, filtrarAgendamentos, keyOf } from './agendamento';
import { historicoOf } from './outraCidade';
import type { AgendaMedicaRoutes } from './routes';
import { getHistoricoAgendamento } from './services';
import { useMes } from './useMes';

export function AgendaMedicaLista() {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const { agendado, atendimentoOutraCidade } = useParams<AgendaMedicaRoutes, 'AgendaMedica'>();
  const { abrirSalaTeleatendimento, isOpening } = useTeleatendimento();
  const today = instantOf(useToday());
  const [cartao, setCartao] = useState<Cartao>();

  const list = useLoad(
    getHistoricoAgendamento,
    cartao && [cartao.numero, { singular: historicoOf(cartao, atendimentoOutraCidade) }],
    { of: agendamentos },
  );
  // What was just cancelled must not stand there until the list is here anew.
  const known = list.isLoading && list.isOutdated ? undefined : list.data;
  const { mes, choose } = useMes(cartao, list, agendado);
  const { historico, antigos } = filtrarAgendamentos(known, mes);

  function open(agendamento: Agendamento) {
    if (cartao)
      navigation.navigate('AgendaDetails', { agendamento, cartao, atendimentoOutraCidade });
  }

  function book() {
    if (cartao) navigation.navigate('AgendaForm', { cartao, atendimentoOutraCidade });
  }

  return (
    <ListContent
      above={
        <>
          <UserCardSelect initialValue={agendado?.cartao} key={agendado?.id} onChange={setCartao} />
          <View style={styles.period}>
            <Text accessibilityRole="header" look="heading">
              Agendamentos
            </Text>
            <Periodo
              maxDate={new Date(today.getFullYear() + 1, 0)}
              minDate={new Date(today.getFullYear() - 3, 0)}
              onChange={choose}
              value={mes}
            />
          </View>
        </>
      }
      below={
        antigos.length > 0 && <AgendamentosAntigos agendamentos={antigos} onPressItem={open} />
      }
      empty={<EmptyState text="No momento não existe agendamento confirmado para acompanhar." />}
      footer={
        <Button
          borderRadius={false}
          label="Agendar consulta"
          onPress={book}
          safeArea
          type="green"
        />
      }
      list={{ ...list, data: known && historico }}
      renderRow={(agendamento) => (
        <AgendaMedicaListaItem
          agendamento={agendamento}
          isOpening={isOpening}
          onPress={open}
          onPressIrParaConsulta={() => abrirSalaTeleatendimento(agendamento, cartao)}
        />
      )}
      rowKey={keyOf}
      skeleton={<ListaLoading />}
      title="Agenda Médica"
    />
  );
}

const ListaLoading = () => (
  <Skeleton
    blocks={[{ height: 20, width: '33%' }, { height: 100 }, { height: 100 }, { height: 100 }]}
  />
);

const styles = StyleSheet.create({
  period: { ...row, flexWrap: 'wrap', justifyContent: 'space-between', marginVertical: space.s },
});
