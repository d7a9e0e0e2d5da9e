import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { useUsuario } from '@/core/slices';
import { Loading } from '@/ui/kit/Loading';
import { PressArea } from '@/ui/kit/PressArea';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { BoletosRoutes, Notified } from '../routes';
import { NotLoaded } from './NotLoaded';
import { lookOf } from './situacoes';
import { useSituacaoConta } from './useSituacaoConta';

/** Above the bills of who pays by direct debit: the way to another account, or to the request for one. */
export function BoletosHeaderFormaPagamento({ notification }: Notified) {
  const navigation = useNavigation<BoletosRoutes>();
  const cartao = useUsuario()?.cartao ?? '';
  const { situacao, error, isLoading, reload } = useSituacaoConta(
    cartao || undefined,
    notification,
  );
  const look = lookOf(situacao);

  function open() {
    if (situacao) navigation.navigate('DetalhesFormaPagamento', { situacao, cartao });
    else navigation.navigate('FormaPagamento', { cartao });
  }

  return (
    <>
      <PressArea disabled={isLoading} onPress={open} style={styles.header}>
        <View style={flex}>
          <Text look="caption">Forma de pagamento</Text>
          <Text look="label">Débito em conta</Text>
          {look && (
            <View style={styles.state}>
              <View style={[styles.square, { backgroundColor: look.square }]} />
              <Text look="detail" style={flex}>
                {look.text}
              </Text>
            </View>
          )}
        </View>
        {isLoading ? (
          <Loading color={colors.green} />
        ) : (
          <Text color={colors.green} look="label">
            {situacao ? 'Visualizar' : 'Alterar'}
          </Text>
        )}
      </PressArea>
      {error && (
        <NotLoaded
          onRetry={reload}
          style={styles.failure}
          text="Não foi possível consultar se há uma alteração bancária"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    ...row,
    borderBottomColor: colors.lightGray3,
    borderBottomWidth: 1,
    gap: space.m,
    marginBottom: space.m,
    paddingBottom: space.m,
  },
  failure: { marginBottom: space.m },
  state: { ...row, gap: space.s, marginTop: space.xs },
  square: { borderRadius: 3, height: 10, width: 10 },
});
