import { StyleSheet, View } from 'react-native';
import { useLoad, useOnce } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { useUsuario } from '@/core/slices';
import { Load } from '@/ui/kit/Load';
import { Loading } from '@/ui/kit/Loading';
import { PressArea } from '@/ui/kit/PressArea';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { BoletosRoutes, Notified, OfContrato } from '../routes';
import { boletos } from '../topics';
import { ofContrato } from './ofContrato';
import { getSituacaoDebitoAutomatico, hasRequest, type SituacaoDebitoAutomatico } from './services';
import { lookOf } from './situacoes';

const NOTHING = <></>;

/**
 * Above the bills of who pays by direct debit: the way to another account, or to the request for
 * one. The notification of an answer leads on to it.
 */
export function BoletosHeaderFormaPagamento({ contrato, notification }: Notified & OfContrato) {
  const navigation = useNavigation<BoletosRoutes>();
  const cartao = useUsuario()?.cartao ?? '';
  const load = useLoad(getSituacaoDebitoAutomatico, cartao && [cartao], { of: boletos });
  const { data, isLoading } = load;
  const situacao = hasRequest(data) ? data : undefined;
  const look = lookOf(situacao);

  const openDetails = (request: SituacaoDebitoAutomatico) =>
    navigation.navigate('DetalhesFormaPagamento', { situacao: request, cartao, contrato });
  useOnce(
    notification?.page === 'FaturaAlteracaoConta' ? notification : undefined,
    () => situacao && openDetails(situacao),
    situacao !== undefined,
  );

  function open() {
    if (situacao) openDetails(situacao);
    else navigation.navigate('FormaPagamento', { cartao, contrato });
  }

  return (
    <>
      <PressArea disabled={isLoading} onPress={open} style={styles.header}>
        <View style={flex}>
          <Text look="caption">Forma de pagamento{ofContrato(contrato)}</Text>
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
      {/* The way to the form stays open, whatever became of the load. */}
      <Load block="a alteração da conta de débito" load={load} skeleton={NOTHING}>
        {() => NOTHING}
      </Load>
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
  state: { ...row, gap: space.s, marginTop: space.xs },
  square: { borderRadius: 3, height: 10, width: 10 },
});
