import { ScrollView, StyleSheet, View } from 'react-native';
import { dateUsToDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { type Outcome, success } from '@/core/http';
import { useParams } from '@/core/navigation';
import { type Carta, type CartaParams, useOpenLetter } from '@/core/util/letters';
import { clock } from '@/platform/clock';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Header } from '@/ui/kit/Header';
import { Load } from '@/ui/kit/Load';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { Page, TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { getCartaInadimplencia } from './services';

const INVITATION = 'Toque no botão abaixo para visualizar seu aviso.';

interface CartaAberta extends Carta {
  /** Its deadline had not passed when it was loaded. */
  canOpen: boolean;
}

/** The deadline is judged once: a letter does not close under the eyes of who reads it at midnight. */
async function loadCarta(id: number | string): Promise<Outcome<CartaAberta>> {
  const answer = await getCartaInadimplencia(id);
  if (!answer.ok) return answer;
  const deadline = dateUsToDate(answer.data.dataCancelamento).getTime();
  return success({ ...answer.data, canOpen: deadline >= clock.now() });
}

export function CartaInadimplencia() {
  const { id, titulo } = useParams<CartaParams>();
  const load = useLoad(loadCarta, !!id && [id]);
  const contentStyle = useContentStyle(true);

  return (
    <View style={Page}>
      <Header label={titulo || 'Aviso'} type="arrow" />
      <ScrollView contentContainerStyle={contentStyle}>
        {id ? (
          <Load load={load}>{(carta) => <Letter carta={carta} />}</Load>
        ) : (
          <EmptyState text="Procure por ele nas suas notificações" title="Aviso não encontrado" />
        )}
      </ScrollView>
    </View>
  );
}

function Letter({ carta }: { carta: CartaAberta }) {
  const [open, isOpening] = useOpenLetter();
  const message = carta.mensagem || (carta.canOpen && INVITATION);

  return (
    <View style={styles.letter}>
      {message ? (
        <Text look="lead" style={TextCenter}>
          {message}
        </Text>
      ) : null}
      {carta.canOpen ? (
        <Button
          label="ABRIR PDF"
          loading={isOpening}
          onPress={() => open(carta.url)}
          type="green"
        />
      ) : (
        <View style={styles.warning}>
          <Text accessibilityRole="header" color={colors.darkRed} look="heading" style={TextCenter}>
            Data da leitura da carta foi ultrapassada
          </Text>
          <Text style={TextCenter}>
            Seu plano poderá ser cancelado. Favor entrar em contato com a sua Corvia.
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  letter: { gap: space.xl, paddingTop: space.m },
  warning: {
    backgroundColor: `${colors.darkRed}14`,
    borderRadius: 8,
    gap: space.s,
    padding: space.m,
  },
});
