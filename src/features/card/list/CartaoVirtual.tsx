import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useBackPress } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useCartoes } from '@/core/slices';
import { AvaliarModal } from '@/features/review';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Link } from '@/ui/kit/Link';
import { usePull } from '@/ui/kit/usePull';
import { colors, space } from '@/ui/theme';
import type { CartaoVirtualRoutes } from '../routes';
import { useBlockedCards } from '../useBlockedCards';
import { useHeldCards } from '../useHeldCards';
import { CartaoRow } from './CartaoRow';
import { ConfirmRemoval } from './ConfirmRemoval';

/** Every card of the login. They are on the phone, so they show without signal too. */
export function CartaoVirtual() {
  const navigation = useNavigation<CartaoVirtualRoutes>();
  const cartoes = useCartoes() ?? [];
  const canChange = usePermission(F.FUNC_CARTAO_ADICIONAL);
  const solicitar = usePermission(F.FUNC_CARTAO_ADICIONAL_SOLICITACAO);
  const [isRemoving, setRemoving] = useState(false);
  const [toRemove, setToRemove] = useState<Cartao>();
  const stopRemoving = () => setRemoving(false);
  useBlockedCards();
  const pull = usePull(useHeldCards());

  return (
    <Content
      fixedBar
      footer={
        canChange && (
          <Button
            borderRadius={false}
            label={isRemoving ? 'Cancelar' : 'Adicionar cartão virtual'}
            onPress={
              isRemoving
                ? stopRemoving
                : () => navigation.navigate('AdicionarCartaoVirtual', { solicitar })
            }
            safeArea
            type={isRemoving ? 'cancel' : 'green'}
          />
        )
      }
      refreshControl={pull}
      title="Cartão Virtual"
    >
      {cartoes.length === 0 && (
        <EmptyState text="Não há um cartão virtual nesta conta" title="Nenhum cartão" />
      )}
      {cartoes.map((cartao) => (
        <CartaoRow
          cartao={cartao}
          isRemoving={isRemoving}
          key={cartao.numero}
          onOpen={() => navigation.navigate('DetalhesCartaoVirtual', { cartao })}
          onRemove={canChange ? () => setToRemove(cartao) : undefined}
        />
      ))}
      {canChange && !isRemoving && cartoes.some(({ adicional }) => adicional) && (
        <Link
          config={{ color: colors.red }}
          label="Remover cartões"
          onPress={() => setRemoving(true)}
          style={styles.link}
        />
      )}
      {isRemoving && <BackKey onPress={stopRemoving} />}
      <ConfirmRemoval
        cartao={toRemove}
        onClose={() => setToRemove(undefined)}
        onRemoved={stopRemoving}
      />
      <AvaliarModal funcionalidade={F.PAGE_CARTAO_VIRTUAL} />
    </Content>
  );
}

/** Has the phone's back key for as long as it is drawn. */
function BackKey({ onPress }: { onPress: () => void }) {
  useBackPress(onPress);
  return null;
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', marginTop: space.s },
});
