import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { usePermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { Icon } from '@/ui/icons/Icon';
import { PressArea } from '@/ui/kit/PressArea';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { useBlockedCards } from '../useBlockedCards';

/** Stands above a blocked card and leads to its unblocking. */
export function CartaoBloqueadoAlert({ cartao }: { cartao: Cartao }) {
  const navigation = useNavigation();
  const isAllowed = usePermission(F.PAGE_DESBLOQUEIO_CARTAO);
  const isBlocked = useAppSelector(({ cartoesBloqueados }) =>
    cartoesBloqueados.includes(cartao.numero ?? ''),
  );
  // Who comes back from the unblocking may have been told so by an old copy.
  useBlockedCards({ isWanted: isBlocked, quiet: true });
  if (!isAllowed || !isBlocked) return null;

  return (
    <PressArea
      onPress={() => navigateToPage(navigation, { page: 'DesbloqueioCartao' })}
      style={styles.box}
    >
      <Icon color={colors.darkRed} name="unlock" size={24} />
      <View style={flex}>
        <Text color={colors.darkRed} weight="bold">
          Cartão bloqueado
        </Text>
        <Text size={11}>Toque aqui para desbloquear</Text>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  box: {
    ...row,
    borderColor: colors.darkRed,
    borderRadius: 12,
    borderWidth: 2,
    gap: space.m,
    marginHorizontal: space.m,
    marginTop: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
});
