/*
 * Loads the fixed prices of the card picked at the top and offers the ways to simulate other
 * procedures for it. One screen serves two flows: `custo` changes the titles, decides whether a
 * plan without co-payment is turned away, and travels on with the card to the next screens.
 * Picking another card changes the load's argument, and with it the prices and the buttons.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import { Load } from '@/ui/kit/Load';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { usePull } from '@/ui/kit/usePull';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { BoxedRows, Nothing, Pair, Section } from '../procedures/parts';
import { ProcedimentoName, Waiting } from './parts';
import type { SimulacaoRoutes } from './routes';
import { getSimularCoparticipacao, type Preestabelecidos } from './services';
import { priceOf } from './texts';

/** The fixed prices of one card, and the two ways to simulate others. */
export function SimularCoparticipacao() {
  // A notification's data come as parameters too, all of them texts.
  const custo = useParams<SimulacaoRoutes, 'SimularCoparticipacao'>().custo === true;
  // Undefined until the select reports a card; until then nothing is requested and no buttons are
  // shown.
  const [user, setUser] = useState<Cartao>();
  const load = useLoad(getSimularCoparticipacao, user?.numero && [user.numero]);
  const { data, error } = load;
  // Costs need no more than an outcome, so even a failed price list leaves the buttons usable.
  // Co-payments need the plan's yes: `possuiCoparticipacao` false, missing or not loaded hides
  // them.
  const maySimulate = custo ? Boolean(data || error) : data?.possuiCoparticipacao;

  return (
    <HeaderPage
      refreshControl={usePull(load)}
      title={custo ? 'SIMULAR CUSTOS' : 'SIMULAR COPARTICIPAÇÃO'}
    >
      <UserCardSelect onChange={setUser} />
      <Load load={load} skeleton={<Waiting heights={[200]} />}>
        {(prices) => <Prices custo={custo} of={prices} />}
      </Load>
      {user && maySimulate && <Ways custo={custo} user={user} />}
      {data && !custo && (
        <Section title="O que é coparticipação?">
          <Text>
            Coparticipação é o valor pago pelos beneficiários, devidamente acordado em contrato, a
            título de participação nos custos dos procedimentos realizados.
          </Text>
        </Section>
      )}
    </HeaderPage>
  );
}

/**
 * An answer without a price list still shows the section's title, with no box beneath it.
 */
function Prices({ of, custo }: { of: Preestabelecidos; custo: boolean }) {
  // Holds for the co-payment flow only. In the cost flow a plan without co-payment is an ordinary
  // case and its prices are shown.
  if (!custo && !of.possuiCoparticipacao)
    return <Nothing text="Seu plano não possui Coparticipação" />;

  return (
    <Section title={custo ? 'Custos por procedimento' : 'Coparticipação por procedimento'}>
      {of.preestabelecidos && (
        <BoxedRows>
          {of.preestabelecidos.map((procedimento, index) => (
            <Pair key={procedimento.evento ?? index} value={priceOf(procedimento)}>
              <ProcedimentoName of={procedimento} />
            </Pair>
          ))}
        </BoxedRows>
      )}
    </Section>
  );
}

/**
 * Takes a card that is surely set, since the caller renders it only when `user` exists; both next
 * screens require one.
 */
function Ways({ user, custo }: { user: Cartao; custo: boolean }) {
  const { navigate } = useNavigation<SimulacaoRoutes>();
  return (
    <View style={styles.buttons}>
      <Button
        label="GUIAS LIBERADAS"
        onPress={() => navigate('GuiasLiberadasSimularCoparticipacao', { user, custo })}
        type="green"
      />
      <Button
        label="OUTROS PROCEDIMENTOS"
        onPress={() => navigate('OutrosProcedimentosSimularCoparticipacao', { user, custo })}
        type="green"
      />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: space.m } });
