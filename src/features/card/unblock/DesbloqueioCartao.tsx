import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useInView, useLoad, usePress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useFaceCheck } from '@/features/identity';
import { afterDialog } from '@/ui/kit/dialogs';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { CartaoDesbloqueado, tellUnblocked } from './CartaoDesbloqueado';
import { ItemCartaoBloqueado } from './ItemCartaoBloqueado';
import { blockings, loadBlockedCards } from './loadBlockedCards';
import { ModalDesbloqueio } from './ModalDesbloqueio';
import {
  type CartaoBloqueado,
  getDesbloqueioConfig,
  isUnblocked,
  type RespostaDesbloqueio,
} from './services';
import { useNextSteps } from './useNextSteps';

/** The member's blocked cards, each to be unblocked in the way that the cooperative prescribes. */
export function DesbloqueioCartao() {
  const navigation = useNavigation();
  const isInView = useInView();
  const openNextSteps = useNextSteps();
  const asksForFace = usePermission(F.FUNC_DESBLOQUEIO_POSITIVACAO);
  const list = useLoad(loadBlockedCards, [], { of: blockings, isShared: true });
  const [selected, select] = useState<CartaoBloqueado>();
  const [unblocked, setUnblocked] = useState<RespostaDesbloqueio>();
  const closeSheet = () => select(undefined);

  const [send, isSending] = usePress(getDesbloqueioConfig, {
    taken(resposta, card) {
      closeSheet();
      if (isUnblocked(resposta))
        list.update((cards) => cards.filter(({ numero }) => numero !== card));
      if (!isInView() && isUnblocked(resposta)) tellUnblocked();
    },
    // Another screen would cover the dialog, so whatever else is due waits for it.
    done: (resposta) => (isUnblocked(resposta) ? setUnblocked(resposta) : openNextSteps(resposta)),
    undo: closeSheet,
  });

  const [checkFace] = useFaceCheck((screen, cartao: CartaoBloqueado & { numero: string }) => {
    closeSheet();
    afterDialog(() => navigation.navigate('DesbloqueioPositivacao', { screen, cartao }));
  });

  function unblock(cartao: CartaoBloqueado) {
    const numero = cartao.numero ?? '';
    return asksForFace ? checkFace({ ...cartao, numero }) : send(numero);
  }

  return (
    <>
      <ListContent
        above={
          list.data?.length ? (
            <Text look="instruction" style={styles.instruction}>
              Toque no cartão que deseja desbloquear.
            </Text>
          ) : null
        }
        empty="No momento não existem cartões para desbloqueio."
        failure={{ text: 'Não foi possível carregar seus cartões bloqueados.' }}
        fixedBar
        list={list}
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
      <CartaoDesbloqueado
        desbloqueio={unblocked?.desbloqueio}
        next={() => unblocked && openNextSteps(unblocked)}
        onClose={() => setUnblocked(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({ instruction: { marginBottom: space.m } });
