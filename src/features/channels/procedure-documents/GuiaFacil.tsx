/*
 * Takes a search text and leads to the page of results, which does the request itself from the
 * route's params. A submitted search is also put into the store, from where the lower part of the
 * page offers it again. The cooperative's code travels through the params alone and never enters
 * the store.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Form } from '@/forms/Form';
import { Box } from '@/ui/kit/Box';
import { BoxItem } from '@/ui/kit/BoxItem';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import { Link } from '@/ui/kit/Link';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { GuiaFacilRoutes } from './routes';
import { type Busca, limparBusca, setBusca } from './slice';
import { TITLE } from './texts';

/** Asks for procedures, to show which documents each of them needs. */
export function GuiaFacil() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<GuiaFacilRoutes>();
  const { codigoSingular } = useParams<GuiaFacilRoutes, 'GuiaFacil'>();

  // Runs only once the form accepts the required field, so an empty text is neither searched nor
  // remembered.
  function search(busca: Busca) {
    // The text goes on as it was typed, commas and punctuation included; codes are stripped of
    // theirs only when the request is built.
    navigation.navigate('GuiaFacilResultado', { ...busca, codigoSingular });
    dispatch(setBusca(busca));
  }

  return (
    <HeaderPage title={TITLE}>
      <View style={styles.intro}>
        <Text>Confira a documentação mínima exigida para análise de cada procedimento.</Text>
        <Text look="instruction">
          Insira abaixo o código ou descrição do exame/procedimento indicado na guia médica
        </Text>
      </View>
      <View style={styles.section}>
        <Text accessibilityRole="header" look="title">
          O que você procura?
        </Text>
        <Form
          campos={[
            {
              type: 'text',
              field: { name: 'search', required: true },
              props: { accessibilityLabel: 'O que você procura?', returnKeyType: 'search' },
            },
          ]}
          onSubmit={search}
          submitButton={{ label: 'Buscar' }}
        >
          <Text look="caption" style={styles.hint}>
            Separe sua busca por vírgula
          </Text>
        </Form>
      </View>
      <BuscasRecentes />
    </HeaderPage>
  );
}

/**
 * Offers the remembered search for another go, and a link that clears it. Pressing it passes the
 * text alone, so such a search goes out without a codigoSingular, even if the first one had it.
 */
function BuscasRecentes() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<GuiaFacilRoutes>();
  // Holds one entry at most, since setBusca replaces the list. That is why the text can serve as
  // the key below.
  const buscas = useAppSelector(({ guiaFacil }) => guiaFacil.buscasRecentes);
  // Has to stay below the hooks, which must run in the same order on every render. With nothing
  // remembered the heading goes too.
  if (buscas.length === 0) return null;

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" look="title" style={flex}>
          Buscas recentes
        </Text>
        <Link
          config={{ color: colors.green }}
          label="Limpar"
          onPress={() => dispatch(limparBusca())}
        />
      </View>
      <Box marginVertical={false}>
        {buscas.map(({ search }) => (
          <BoxItem
            borderTop={false}
            key={search}
            onPress={() => navigation.navigate('GuiaFacilResultado', { search })}
            titulo={search}
          />
        ))}
      </Box>
    </View>
  );
}

/**
 * The negative margin of the hint draws it up by space.s towards what stands above it.
 */
const styles = StyleSheet.create({
  intro: { gap: space.s },
  section: { gap: space.s },
  heading: { ...row, gap: space.m },
  hint: { marginTop: -space.s },
});
