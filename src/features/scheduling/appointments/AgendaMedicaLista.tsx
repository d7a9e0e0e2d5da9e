import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsCovered, useLoadByKey } from '@/core/hooks';
import { success } from '@/core/http';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { clock } from '@/platform/clock';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ListContent } from '@/ui/kit/ListContent';
import { Periodo } from '@/ui/kit/Periodo';
import { Skeleton } from '@/ui/kit/Skeleton';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { useTeleatendimento } from '../teleconsultation/useTeleatendimento';
import { AgendaMedicaListaItem } from './AgendaMedicaListaItem';
import { AgendamentosAntigos } from './AgendamentosAntigos';
import { type Agendamento, filtrarAgendamentos } from './agendamento';
import type { AgendaMedicaRoutes } from './routes';
import { getHistoricoAgendamento } from './services';

/** The card and month in view. Changes made on later screens count once the member is back. */
function useEscolha(hoje: Date) {
  const { refresh, agendado } = useParams<AgendaMedicaRoutes['AgendaMedica']>();
  const isCovered = useIsCovered();
  const [cartao, setCartao] = useState<Cartao>();
  const [mes, setMes] = useState(hoje);
  const [seen, setSeen] = useState(refresh);

  if (!isCovered && seen !== refresh) {
    setSeen(refresh);
    if (agendado) {
      setCartao(agendado.cartao);
      setMes(new Date(agendado.inicio));
    }
  }
  return { cartao, setCartao, mes, setMes, refresh: seen };
}

export function AgendaMedicaLista() {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const { atendimentoOutraCidade } = useParams<AgendaMedicaRoutes['AgendaMedica']>();
  const { abrirSalaTeleatendimento } = useTeleatendimento();
  const { bottom } = useSafeAreaInsets();
  const [hoje] = useState(clock.date);
  const { cartao, setCartao, mes, setMes, refresh } = useEscolha(hoje);

  const numero = cartao?.numero;
  const singular = atendimentoOutraCidade?.cidade.codigoSingular ?? numero?.slice(0, 4);
  // `refresh` is part of the key: what was cancelled must not stand there while the list loads.
  const agendamentos = useLoadByKey(cartao && [numero, singular, refresh].join(), async () =>
    numero ? getHistoricoAgendamento(numero, { singular }) : success<Agendamento[]>([]),
  );
  const { historico, antigos } = filtrarAgendamentos(agendamentos.data, mes);

  function abrir(agendamento: Agendamento) {
    if (cartao)
      navigation.navigate('AgendaDetails', { agendamento, cartao, atendimentoOutraCidade });
  }

  function agendar() {
    if (cartao) navigation.navigate('AgendaForm', { cartao, atendimentoOutraCidade });
  }

  return (
    <ListContent
      above={
        <>
          <UserCardSelect initialValue={cartao} key={refresh} onChange={setCartao} />
          <View style={styles.period}>
            <Text accessibilityRole="header" look="heading">
              Agendamentos
            </Text>
            <Periodo
              maxDate={new Date(hoje.getFullYear() + 1, 0)}
              minDate={new Date(hoje.getFullYear() - 3, 0)}
              onChange={setMes}
              value={mes}
            />
          </View>
        </>
      }
      below={
        antigos.length > 0 && <AgendamentosAntigos agendamentos={antigos} onPressItem={abrir} />
      }
      empty={<EmptyState text="No momento não existe agendamento confirmado para acompanhar." />}
      footer={
        <View style={[styles.footer, { paddingBottom: space.m + bottom }]}>
          <Button label="Agendar consulta" onPress={agendar} type="green" />
        </View>
      }
      list={{ ...agendamentos, data: agendamentos.data && historico }}
      renderRow={(agendamento) => (
        <AgendaMedicaListaItem
          agendamento={agendamento}
          onPress={abrir}
          onPressIrParaConsulta={() => abrirSalaTeleatendimento(agendamento, cartao)}
        />
      )}
      rowKey={({ atendimentoId }) => atendimentoId}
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
  footer: {
    backgroundColor: colors.white,
    borderTopColor: colors.lightGray3,
    borderTopWidth: 1,
    padding: space.m,
  },
});
