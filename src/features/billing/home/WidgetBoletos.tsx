import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { useUsuario } from '@/core/slices';
import { Box } from '@/ui/kit/Box';
import { Load } from '@/ui/kit/Load';
import { Loading } from '@/ui/kit/Loading';
import { ReloadNote } from '@/ui/kit/ReloadNote';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { type Boleto, BoletoSituacao, getBoletosPendentes } from '../services';
import { boletos } from '../topics';
import { WidgetBoletosItem } from './WidgetBoletosItem';

const NOT_LOADED = 'Não foi possível carregar os dados de boleto.';

/** Who has no card number has no bills. */
const getBills = async (cartao: Maybe<string>) =>
  cartao ? getBoletosPendentes(cartao, true) : success([]);

const isOverdue = ({ situacao }: Boleto) => situacao === BoletoSituacao.VENCIDO;

/** The member's overdue bills on the home, and the way to all others. */
export function WidgetBoletos() {
  const isAllowed = usePermission(FUNCIONALIDADES.PAGE_BOLETOS);
  const canOpen = useCanOpen('Boletos');
  return isAllowed && canOpen ? <Bills /> : null;
}

function Bills() {
  const navigation = useNavigation();
  const cartao = useUsuario()?.cartao;
  const bills = useLoad(getBills, [cartao], { of: boletos, showsFailure: true });

  const pay = (boleto: Boleto) => {
    logEvent('boletos_home_pagar');
    navigation.navigate('Boletos', { screen: 'PagarFatura', params: { boleto } });
  };
  const openAll = () => {
    logEvent('boletos_home_verFaturas');
    navigation.navigate('Boletos');
  };

  return (
    <Box titulo="Boletos">
      <Load
        failure={(retry) => <ReloadNote onPress={retry} text={NOT_LOADED} />}
        load={bills}
        skeleton={<Loading style={styles.line} />}
      >
        {(all) => (
          <>
            {all.filter(isOverdue).map((boleto, index) => (
              // Not every bill has a barcode to be known by.
              <WidgetBoletosItem dados={boleto} key={String(index)} onPress={() => pay(boleto)} />
            ))}
            <Touchable accessibilityRole="link" onPress={openAll} style={styles.line}>
              <Text color={colors.green} look="note" style={styles.centred} weight="semibold">
                VER MINHAS FATURAS
              </Text>
            </Touchable>
          </>
        )}
      </Load>
    </Box>
  );
}

const styles = StyleSheet.create({
  line: { justifyContent: 'center', minHeight: 48, paddingVertical: space.s },
  centred: { textAlign: 'center' },
});
