import { ScrollView, StyleSheet, View } from 'react-native';
import { dateUsToDate } from '@/core/format';
import { useLoadByKey } from '@/core/hooks';
import { success } from '@/core/http';
import { useParams } from '@/core/navigation';
import { type CartaParams, useOpenLetter } from '@/core/util/letters';
import { clock } from '@/platform/clock';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Header } from '@/ui/kit/Header';
import { Loading } from '@/ui/kit/Loading';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { Page, TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { getCartaInadimplencia } from './services';

const INVITATION = 'Toque no botão abaixo para visualizar seu aviso.';

/** The deadline is judged once: a letter does not close under the eyes of who reads it at midnight. */
async function loadCarta(id: number | string) {
  const answer = await getCartaInadimplencia(id);
  if (!answer.ok) return answer;
  const deadline = dateUsToDate(answer.data.dataCancelamento).getTime();
  return success({ ...answer.data, canOpen: deadline >= clock.now() });
}

export function CartaInadimplencia() {
  const { id, titulo } = useParams<CartaParams>();
  const contentStyle = useContentStyle(true);

  return (
    <View style={Page}>
      <Header label={titulo || 'Aviso'} type="arrow" />
      <ScrollView contentContainerStyle={contentStyle}>
        {id ? (
          <Letter id={id} />
        ) : (
          <EmptyState text="Procure por ele nas suas notificações" title="Aviso não encontrado" />
        )}
      </ScrollView>
    </View>
  );
}

function Letter({ id }: { id: number | string }) {
  const { data: carta, error, reload } = useLoadByKey(id, loadCarta);
  const [open, isOpening] = useOpenLetter();

  // Only a letter that came may say that the plan is at risk.
  if (error) return <ErrorState error={error} onPressRefresh={reload} />;
  if (!carta) return <Loading size="large" style={flex} />;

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
