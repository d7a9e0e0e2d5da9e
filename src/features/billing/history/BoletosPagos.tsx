import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useCartaoUsuario, useUsuario } from '@/core/slices';
import { Icon } from '@/ui/icons/Icon';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Touchable } from '@/ui/kit/Touchable';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { reais } from '../boleto';
import { contractOf } from '../pending/contracts';
import type { BoletosRoutes, OfContrato } from '../routes';
import { type Boleto, getBoletosPagos } from '../services';

/** Three columns leave no room for more: an amount or a date would be cut. */
const MOST_ENLARGED = 1.2;

export function BoletosPagos() {
  const cartao = useUsuario()?.cartao;
  const own = { numero: useCartaoUsuario()?.contrato };
  const { contrato } = useParams<BoletosRoutes, 'BoletosPagos'>();
  const isByContract = usePermission(F.FUNC_BOLETOS_EXIBIR_CONTRATOS_2VIA);
  const paid = useLoad(getBoletosPagos, cartao && [cartao]);
  // They are of all contracts, whichever led here; a notification names none.
  const expected = contrato || own.numero || undefined;
  const isMixed = isByContract && paid.data?.some((boleto) => contractOf(boleto, own) !== expected);

  return (
    <ListContent
      empty={
        <Text look="instruction" style={TextCenter}>
          Nenhum pagamento encontrado
        </Text>
      }
      list={paid}
      renderRow={(boleto) => (
        <PaidBill boleto={boleto} contrato={isMixed ? contractOf(boleto, own) : undefined} />
      )}
      rowKey={(_, index) => index}
      separators
      skeleton={<BoletosPagosLoading />}
      title="Histórico de pagamentos"
    />
  );
}

const BoletosPagosLoading = () => <Skeleton blocks={Array(3).fill({ height: 42 })} />;

function PaidBill({ boleto, contrato }: { boleto: Boleto } & OfContrato) {
  const navigation = useNavigation<BoletosRoutes>();
  const open = () => navigation.navigate('DetalhesBoletos', { boleto, boletosPagos: true });
  const column = { maxFontSizeMultiplier: MOST_ENLARGED, style: flex };

  return (
    <Touchable onPress={open} style={styles.bill}>
      <View style={flex}>
        <View style={styles.columns}>
          <Text {...column} look="label">
            {reais(boleto.valor)}
          </Text>
          <Text {...column} look="detail" numberOfLines={1}>
            {boleto.vencimento}
          </Text>
          <Text {...column} look="detail">
            {boleto.situacaoDesc}
          </Text>
        </View>
        {contrato ? (
          <Text look="caption" maxFontSizeMultiplier={MOST_ENLARGED}>
            Contrato: {contrato}
          </Text>
        ) : null}
      </View>
      <Icon color={colors.green} name="thin-arrow-right" size={10} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bill: { ...row, paddingVertical: space.m },
  columns: { ...row, gap: space.s },
});
