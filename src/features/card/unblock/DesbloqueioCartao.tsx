import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useInView, useLoadByKey, usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ErrorState } from '@/ui/kit/ErrorState';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ItemCartaoBloqueado } from './ItemCartaoBloqueado';
import { loadBlockedCards } from './loadBlockedCards';
import { ModalDesbloqueio } from './ModalDesbloqueio';
import { ResultadoDesbloqueio, tellUnblocked } from './ResultadoDesbloqueio';
import { type CartaoBloqueado, getDesbloqueioConfig, type RespostaDesbloqueio } from './services';
import { useNextSteps } from './useNextSteps';

/** The member's blocked cards, each to be unblocked in the way that the cooperative prescribes. */
export function DesbloqueioCartao() {
  const navigation = useNavigation();
  const isInView = useInView();
  const openNextSteps = useNextSteps();
  const asksForFace = usePermission(F.FUNC_DESBLOQUEIO_POSITIVACAO);
  const isEnrolled = useAppSelector(({ positivacao }) => positivacao.cadastroRealizado);
  const [selected, select] = useState<CartaoBloqueado>();
  const [unblocked, setUnblocked] = useState<RespostaDesbloqueio>();
  const closeSheet = () => select(undefined);

  const { data, error, isLoading, reload } = useLoadByKey('bloqueados', () => loadBlockedCards(), {
    onReturn: true,
  });
  // While they are asked anew, one of the former rows is probably not blocked any more.
  const rows = isLoading ? undefined : (data ?? []);

  const [send, isSending] = usePress(getDesbloqueioConfig, {
    taken({ desbloqueio }) {
      closeSheet();
      if (isInView() || !desbloqueio?.cartaoDesbloqueado) return;
      tellUnblocked();
      void reload();
    },
    // Another screen would cover the dialog, so whatever else is due waits for it.
    done: (resposta) =>
      resposta.desbloqueio?.cartaoDesbloqueado ? setUnblocked(resposta) : openNextSteps(resposta),
    undo: closeSheet,
  });

  function goOn() {
    void reload();
    if (unblocked) openNextSteps(unblocked);
  }

  function unblock(cartao: CartaoBloqueado) {
    const numero = cartao.numero ?? '';
    if (!asksForFace) return send(numero);
    closeSheet();
    navigation.navigate('DesbloqueioPositivacao', {
      screen: isEnrolled ? 'IntroPositivar' : 'IntroFotoDocumento',
      cartao: { ...cartao, numero },
    });
  }

  return (
    <>
      <ListContent
        above={
          rows?.length ? (
            <Text look="instruction" style={styles.instruction}>
              Toque no cartão que deseja desbloquear.
            </Text>
          ) : null
        }
        empty={
          data ? (
            <EmptyState text="" title="No momento não existem cartões para desbloqueio." />
          ) : (
            <ErrorState
              error={error}
              onPressRefresh={reload}
              text="Não foi possível carregar seus cartões bloqueados."
            />
          )
        }
        list={{ data: rows, error: undefined, isLoading, reload }}
        renderRow={(cartao) => (
          <ItemCartaoBloqueado cartao={cartao} onPress={() => select(cartao)} />
        )}
        rowKey={({ numero }, index) => numero ?? index}
        title="DESBLOQUEIO DE CARTÃO"
      />
      <ModalDesbloqueio
        cartao={selected}
        isSending={isSending}
        onClose={closeSheet}
        onUnblock={unblock}
      />
      <ResultadoDesbloqueio onClosed={goOn} result={unblocked?.desbloqueio} />
    </>
  );
}

const styles = StyleSheet.create({ instruction: { marginBottom: space.m } });
