import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Header } from '@/ui/kit/Header';
import { Loading } from '@/ui/kit/Loading';
import { Page } from '@/ui/styleGuide';
import { flex, space } from '@/ui/theme';
import { NotLoaded } from '../debit-account/NotLoaded';
import { FormDebito } from './FormDebito';
import { ModalCancelarDebito } from './ModalCancelarDebito';
import { isInForce } from './registro';
import { StatusDebito } from './StatusDebito';
import { useDebitoAutomatico } from './useDebitoAutomatico';

const NOT_LOADED = 'Não foi possível carregar os dados do débito automático';
const MAY_BE_OLD = `${NOT_LOADED}. O que aparece abaixo pode estar desatualizado.`;

/** Asks for the bills to be debited from an account, follows the request, and takes it back. */
export function DebitoAutomatico() {
  const { data, error, retry, isRetrying, request, isSaving, cancel, isCancelling } =
    useDebitoAutomatico();
  const [isAsking, setAsking] = useState(false);
  // A cancellation must not overtake an update that is on its way.
  const ask = () => setAsking(!isSaving);

  return (
    <View style={Page}>
      <Header label="Débito Automático" type="arrow" />
      {data ? (
        <>
          {(error || isRetrying) && (
            <NotLoaded
              isRetrying={isRetrying}
              onRetry={retry}
              style={styles.warning}
              text={MAY_BE_OLD}
            />
          )}
          {data.habilitado && !isInForce(data) ? (
            <StatusDebito onCancel={ask} registro={data} />
          ) : (
            <FormDebito onCancel={ask} onSubmit={request} registro={data} />
          )}
          <ModalCancelarDebito
            isInForce={isInForce(data)}
            isSending={isCancelling}
            isVisible={isAsking}
            onClose={() => setAsking(false)}
            onConfirm={() => cancel().then(() => setAsking(false))}
          />
        </>
      ) : error ? (
        <ScrollView contentContainerStyle={styles.failure}>
          <ErrorState error={error} onPressRefresh={retry} text={NOT_LOADED} />
        </ScrollView>
      ) : (
        <Loading size="large" style={flex} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  warning: { margin: space.m },
  failure: { flexGrow: 1, paddingTop: space.m },
});
