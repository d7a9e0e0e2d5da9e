import { StyleSheet, View } from 'react-native';
import { dateUsToDate } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { type Outcome, success } from '@/core/http';
import { useParams } from '@/core/navigation';
import type { Carta } from '@/core/util/letters';
import { clock } from '@/platform/clock';
import { Letter, LetterPage } from '@/ui/kit/LetterPage';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { CartaInadimplenciaRoutes } from './routes';
import { getCartaInadimplencia } from './services';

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
  const params = useParams<CartaInadimplenciaRoutes, 'CartaInadimplencia'>();
  const load = useLoad(loadCarta, !!params.id && [params.id], { isBegun: true });

  return (
    <LetterPage load={load} params={params}>
      {({ canOpen, mensagem, url }) =>
        canOpen ? <Letter mensagem={mensagem} url={url} /> : <Lapsed mensagem={mensagem} />
      }
    </LetterPage>
  );
}

const Lapsed = ({ mensagem }: Pick<Carta, 'mensagem'>) => (
  <View style={styles.letter}>
    {mensagem ? (
      <Text look="lead" style={TextCenter}>
        {mensagem}
      </Text>
    ) : null}
    <View style={styles.warning}>
      <Text accessibilityRole="header" color={colors.darkRed} look="heading" style={TextCenter}>
        Data da leitura da carta foi ultrapassada
      </Text>
      <Text style={TextCenter}>
        Seu plano poderá ser cancelado. Favor entrar em contato com a sua Corvia.
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  letter: { gap: space.xl, paddingTop: space.m },
  warning: {
    backgroundColor: `${colors.darkRed}14`,
    borderRadius: 8,
    gap: space.s,
    padding: space.m,
  },
});
