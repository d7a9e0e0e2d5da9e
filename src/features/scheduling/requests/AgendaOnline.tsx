/*
 * Lists the requests under way for the chosen card and starts new ones. The load brings the
 * requests of more than one card, and the page filters them itself, so changing the card needs no
 * new request. A row opens the details with the request and the card, and the footer button opens
 * the form with the card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { ListContent } from '@/ui/kit/ListContent';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { AgendaOnlineRoutes } from './routes';
import { SolicitacaoItem } from './SolicitacaoItem';
import { useSolicitacoes } from './useSolicitacoes';

/** The requests of one card, and the start of a new one. */
export function AgendaOnline() {
  const navigation = useNavigation<AgendaOnlineRoutes>();
  // Set when the page is reached after a request was sent; it carries the card to show and an id.
  const { sentFor } = useParams<AgendaOnlineRoutes, 'AgendaOnline'>();
  const [cartao, setCartao] = useState<Cartao>();
  const list = useSolicitacoes();
  const all = list.data?.listEmAndamento ?? [];
  const ofCard = all.filter(({ txNumCarteira }) => txNumCarteira === cartao?.numero);

  // The id serves as key, so a newly sent request remounts the card choice and its initialValue
  // takes effect again. The heading depends on all requests, so it stays when the chosen card has
  // none. Both ways onward do nothing until a card is chosen.
  return (
    <ListContent
      above={
        <View style={styles.above}>
          <UserCardSelect initialValue={sentFor?.cartao} key={sentFor?.id} onChange={setCartao} />
          {all.length > 0 && (
            <Text accessibilityRole="header" look="title">
              Solicitação de agendamentos
            </Text>
          )}
        </View>
      }
      empty="No momento não existem consultas para acompanhar."
      fixedBar
      footer={
        <Button
          borderRadius={false}
          label="SOLICITAR AGENDA"
          onPress={() => cartao && navigation.navigate('SolicitarAgendaForm', { cartao })}
          safeArea
          type="green"
        />
      }
      list={{ ...list, data: list.data && ofCard }}
      renderRow={(consulta) => (
        <SolicitacaoItem
          consulta={consulta}
          onPress={() => cartao && navigation.navigate('AgendaDetails', { consulta, cartao })}
          texts={list.data ?? {}}
        />
      )}
      rowKey={(consulta, index) => consulta.cdInternoAtendimento ?? index}
      title="AGENDA ONLINE"
    />
  );
}

const styles = StyleSheet.create({ above: { gap: space.m, marginBottom: space.m } });
