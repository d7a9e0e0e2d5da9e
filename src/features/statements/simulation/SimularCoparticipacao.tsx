import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoadByKey } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { ErrorState } from '@/ui/kit/ErrorState';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { Nada, Pagina, Par, Quadro, Secao } from '../procedures/parts';
import { Carregando, NomeProcedimento } from './parts';
import type { SimulacaoRoutes } from './routes';
import { getSimularCoparticipacao, type Preestabelecidos } from './services';
import { priceOf } from './texts';

/** The fixed prices of one card, and the two ways to simulate others. */
export function SimularCoparticipacao() {
  // A notification's data come as parameters too, all of them texts.
  const custo = useParams<SimulacaoRoutes['SimularCoparticipacao']>().custo === true;
  const [user, setUser] = useState<Cartao>();
  const { data, error, reload } = useLoadByKey(user?.numero || undefined, getSimularCoparticipacao);
  const maySimulate = custo ? Boolean(data || error) : data?.possuiCoparticipacao;

  return (
    <Pagina title={custo ? 'SIMULAR CUSTOS' : 'SIMULAR COPARTICIPAÇÃO'}>
      <UserCardSelect onChange={setUser} />
      {!data && !error && <Carregando heights={[200]} />}
      {error && <ErrorState error={error} onPressRefresh={() => reload()} />}
      {data && <Precos custo={custo} of={data} />}
      {user && maySimulate && <Caminhos custo={custo} user={user} />}
      {data && !custo && (
        <Secao title="O que é coparticipação?">
          <Text>
            Coparticipação é o valor pago pelos beneficiários, devidamente acordado em contrato, a
            título de participação nos custos dos procedimentos realizados.
          </Text>
        </Secao>
      )}
    </Pagina>
  );
}

function Precos({ of, custo }: { of: Preestabelecidos; custo: boolean }) {
  if (!custo && !of.possuiCoparticipacao)
    return <Nada text="Seu plano não possui Coparticipação" />;

  return (
    <Secao title={custo ? 'Custos por procedimento' : 'Coparticipação por procedimento'}>
      {of.preestabelecidos && (
        <Quadro>
          {of.preestabelecidos.map((procedimento, index) => (
            <Par key={procedimento.evento ?? index} value={priceOf(procedimento)}>
              <NomeProcedimento of={procedimento} />
            </Par>
          ))}
        </Quadro>
      )}
    </Secao>
  );
}

function Caminhos({ user, custo }: { user: Cartao; custo: boolean }) {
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
