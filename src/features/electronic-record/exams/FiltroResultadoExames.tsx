/*
 * Asks for a card, a period and optional narrowing, then opens the list of results with them. The
 * options for type and place are loaded for the current card, and camposOf turns them into form
 * fields once they are there. On submit the days are compacted and travel with the card as route
 * parameters; the search itself is made by the screens that receive them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { compactDay } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { useCartaoUsuario } from '@/core/slices';
import { type Campo, Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { flex, space } from '@/ui/theme';
import { useTextScale } from '@/ui/useTextScale';
import type { ResultadoExamesRoutes } from './routes';
import { buscarOpcoes, type LocalExecucao, type TipoExame } from './services';

/** Whose exams, and of which days. */
export function FiltroResultadoExames() {
  const navigation = useNavigation<ResultadoExamesRoutes>();
  // The member's card is only the starting value: after the first render the state changes through
  // the card select alone.
  const [cartao, setCartao] = useState(useCartaoUsuario());
  // The card number is the argument of the load, so another card brings its own types and places.
  // Without a number there is no argument list to load with.
  const opcoes = useLoad(buscarOpcoes, cartao?.numero && [cartao.numero]);
  const hasRoomForIcon = useTextScale() <= LARGEST_WITH_ICON;

  return (
    <Content scroll={!opcoes.isLoading} title="Resultado de Exames">
      <UserCardSelect onChange={setCartao} />
      <Load load={opcoes} skeleton={<FiltroLoading />}>
        {({ tipos, locais }) => (
          <Form
            campos={camposOf(tipos, locais, hasRoomForIcon)}
            onSubmit={({ dataInicial, dataFinal, ...escolhas }) => {
              // The form can be drawn while no card is chosen, and the next screens read
              // cartao.numero without a check.
              if (!cartao) return;
              // The other choices pass through under their field names, so renaming a field in
              // camposOf also changes the filter.
              const filtro = {
                ...escolhas,
                dataInicial: compactDay(dataInicial),
                dataFinal: compactDay(dataFinal),
              };
              // The filter stays in the parameters because the detail screen repeats this search
              // to renew its request.
              navigation.navigate('ListaResultadoExames', { cartao, filtro });
            }}
            submitButton={{ label: 'Buscar', type: 'green' }}
          />
        )}
      </Load>
    </Content>
  );
}

/** In larger texts a day fills its half of the row, and the calendar icon would cover it. */
const LARGEST_WITH_ICON = 1.25;

/** A list that could not be loaded has no field, and the search does without it. */
const camposOf = (
  tipos: TipoExame[] | undefined,
  locais: LocalExecucao[] | undefined,
  hasRoomForIcon: boolean,
) => {
  // Undefined leaves the field its own icon, while false takes it away. At a text scale of 1.25
  // the icon is still there; at 1.3 it is gone.
  const right = hasRoomForIcon ? undefined : false;
  // The const assertion keeps the field names as literal types, and satisfies checks the shape
  // without widening them.
  return [
    {
      type: 'row',
      field: 'periodo',
      columns: [
        {
          campo: {
            type: 'date',
            field: { name: 'dataInicial', required: true },
            props: { label: 'Realizado', right },
          },
        },
        {
          campo: {
            type: 'date',
            field: { name: 'dataFinal', required: true },
            props: { label: 'Até', right },
          },
        },
      ],
    },
    {
      type: 'select',
      field: { name: 'tipo', required: tipos?.length ? 'whenShown' : false },
      // An empty list differs from a missing one: undefined hides the field, while an empty list
      // shows it but doesn't require a choice.
      conditionToRender: () => tipos !== undefined,
      props: {
        label: 'Tipo de exame',
        options: tipos?.map(({ codigo, descricao }) => ({ value: codigo, label: descricao ?? '' })),
      },
    },
    {
      type: 'select',
      field: 'local',
      // Hidden when its list is undefined, like the type, but optional even when there are places
      // to choose from.
      conditionToRender: () => locais !== undefined,
      props: {
        label: 'Execução',
        options: locais?.map(({ codigo, nome }) => ({ value: codigo, label: nome ?? '' })),
      },
    },
  ] as const satisfies Campo[];
};

const LABEL = { height: 18, width: '50%' } as const;
const FIELD = { height: 40 };

/**
 * Follows the layout of the form, two days side by side and two selects below, so that little
 * moves when the fields appear.
 */
const FiltroLoading = () => (
  <View style={styles.skeleton}>
    <View style={styles.row}>
      {['Realizado', 'Até'].map((field) => (
        <View key={field} style={flex}>
          <Skeleton blocks={[LABEL, FIELD]} />
        </View>
      ))}
    </View>
    <Skeleton blocks={[{ ...LABEL, width: '30%' }, FIELD, { ...LABEL, width: '30%' }, FIELD]} />
  </View>
);

const styles = StyleSheet.create({
  skeleton: { gap: space.m },
  row: { flexDirection: 'row', gap: space.m },
});
