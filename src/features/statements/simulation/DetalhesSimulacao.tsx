/*
 * Shows the result of a simulation, reached in two ways. A released guide brings its number and is
 * simulated here, on load; a list of the member's own procedures arrives already simulated in
 * `detalhe`. Both end in the same rows and total, and `custo` is carried along only to choose the
 * words of the shared text.
 */
import { StyleSheet, View } from 'react-native';
import { formatReais } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { share } from '@/features/directory/address';
import { CircleButton } from '@/ui/kit/CircleButton';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { Load } from '@/ui/kit/Load';
import { usePull } from '@/ui/kit/usePull';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { ForWhom, lineAbove, Nothing, Rows } from '../procedures/parts';
import { ProcedimentoName, Waiting } from './parts';
import type { SimulacaoRoutes } from './routes';
import {
  getDetalhesSimulacaoGuiaLiberada,
  type ProcedimentoComValor,
  type Simulacao,
} from './services';
import { GUIAS_TITLE, OUTROS_TITLE, priceOf, sharingOf } from './texts';

/**
 * Serves both a failed request and an answer without procedures, so the two look alike to the
 * member.
 */
const NOT_LOADED = 'Não foi possível carregar a simulação.';

/** The amounts as the back end has reckoned them: the app adds and multiplies nothing. */
export function DetalhesSimulacao() {
  const { user, custo, guia, detalhe } = useParams<SimulacaoRoutes, 'DetalhesSimulacao'>();
  // Undefined when the screen was opened with a finished simulation, and possibly also for a guide
  // that came without its number.
  const numero = guia?.autorizacao;
  // A number makes the arguments and leaves `given` undefined, so the request goes out. Without
  // one the arguments are falsy and `given` stands in for the answer: the finished simulation, or
  // {} for a guide without a number, which has no `eventos` and so shows the failure text instead
  // of waiting forever.
  const load = useLoad(getDetalhesSimulacaoGuiaLiberada, numero && [user.numero, numero], {
    // A guide without a number can't be simulated.
    given: numero ? undefined : (detalhe ?? {}),
  });

  return (
    <HeaderPage refreshControl={usePull(load)} title={detalhe ? OUTROS_TITLE : GUIAS_TITLE}>
      <Load failure={{ title: NOT_LOADED }} load={load} skeleton={<Waiting />}>
        {(simulacao) =>
          simulacao.eventos?.length ? (
            <View style={styles.result}>
              {detalhe ? (
                <ForWhom user={user} />
              ) : (
                <Text accessibilityRole="header" look="heading">
                  Procedimentos da guia liberada
                </Text>
              )}
              <Rows>
                {simulacao.eventos.map((procedimento, index) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: a guide may list a code twice
                  <Evento key={index} of={procedimento} />
                ))}
              </Rows>
              <Total custo={custo} of={simulacao} />
            </View>
          ) : (
            <Nothing text={NOT_LOADED} />
          )
        }
      </Load>
    </HeaderPage>
  );
}

/**
 * `accessible` makes a screen reader take code, quantity and price as one element. A quantity of 0
 * or none leaves the place after its label blank.
 */
const Evento = ({ of }: { of: ProcedimentoComValor }) => (
  <View accessible style={styles.procedure}>
    <ProcedimentoName of={of} />
    <View style={styles.amounts}>
      <Text>Quantidade: {of.qtde || ''}</Text>
      <Text look="strong">Valor: {priceOf(of)}</Text>
    </View>
  </View>
);

/**
 * The total is the back end's own figure and may differ from the sum of the rows; a missing one
 * reads R$ 0,00. The share button passes on the whole simulation, not just this sum.
 */
const Total = ({ of, custo }: { of: Simulacao; custo: boolean }) => (
  <View style={[lineAbove, styles.total]}>
    <View style={styles.sum}>
      <InfoDestaque label="Total da simulação" styles={flex} value={formatReais(of.valorTotal)} />
      <CircleButton
        backgroundColor={colors.white}
        borderColor={colors.green}
        icon="share-alt"
        onPress={() => share(sharingOf(of, custo))}
        size={38}
      />
    </View>
    {of.mensagem ? (
      <Text look="caption" style={TextCenter}>
        {of.mensagem}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  result: { gap: space.xs },
  procedure: { gap: space.s, paddingVertical: space.xs },
  amounts: { ...row, columnGap: space.m, flexWrap: 'wrap', justifyContent: 'space-between' },
  total: { gap: space.m, paddingTop: space.m },
  sum: { ...row, gap: space.m },
});
