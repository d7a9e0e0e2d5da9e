import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useCartaoUsuario, useCartoes } from '@/core/slices';
import { groupBy } from '@/core/util/lists';
import { Icon } from '@/ui/icons/Icon';
import { Avatar } from '@/ui/kit/Avatar';
import { Button } from '@/ui/kit/Button';
import { CardNumber } from '@/ui/kit/CardNumber';
import { Content } from '@/ui/kit/Content';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { segundasVias } from '../topics';
import { ItemPedido } from './ItemPedido';
import type { SegundaViaRoutes } from './routes';
import { getListSegundaViaCartao } from './services';

const TITLE = 'SEGUNDA VIA DO CARTÃO';

const PESSOA_JURIDICA = 1;
const COLETIVO_EMPRESARIAL = 3;

/** Under a company's contract it is the company that asks, unless the cooperative says otherwise. */
function useMayAsk() {
  const cartao = useCartaoUsuario();
  const isOpenToCompanies = usePermission(F.FUNC_SEGUNDA_VIA_CARTAO_PJ);
  if (cartao?.tipoContratante === PESSOA_JURIDICA) return isOpenToCompanies;
  return Number(cartao?.contratacao) !== COLETIVO_EMPRESARIAL;
}

export function SegundaViaCartao() {
  return useMayAsk() ? <Pedidos /> : <ContratoEmpresarial />;
}

function Pedidos() {
  const navigation = useNavigation<SegundaViaRoutes>();
  const list = useLoad(getListSegundaViaCartao, [], { of: segundasVias });
  const sections = list.data && Object.values(groupBy(list.data, 'beneficiarioCartao'));
  const rows = sections?.flatMap((pedidos) =>
    pedidos.map((pedido, place) => ({ pedido, isFirst: place === 0 })),
  );

  return (
    <ListContent
      above={
        <View style={styles.above}>
          <Text look="instruction">
            Em caso de perda ou extravio do seu cartão você pode solicitar uma segunda via
          </Text>
          <Button
            label="SOLICITAR"
            onPress={() => navigation.navigate('SegundaViaCartaoForm')}
            type="green"
          />
          <Text accessibilityRole="header" look="heading" style={styles.heading}>
            Pedidos de segunda via do cartão
          </Text>
        </View>
      }
      empty={
        <Text look="caption" style={styles.empty}>
          No momento não existem solicitações pendentes para acompanhar.
        </Text>
      }
      fixedBar
      list={{ ...list, data: rows }}
      renderRow={({ pedido, isFirst }) => (
        <>
          {isFirst && <Holder numero={pedido.beneficiarioCartao} />}
          <ItemPedido pedido={pedido} />
        </>
      )}
      rowKey={(_, index) => index}
      title={TITLE}
    />
  );
}

/** Whose requests follow. */
function Holder({ numero }: { numero: Maybe<string> }) {
  const cartao = useCartoes()?.find((each) => each.numero === numero);
  const name = nameOf(cartao);
  return (
    <View style={styles.holder}>
      <Avatar color="solid" name={name} size={AVATAR} />
      {cartao && (
        <View style={flex}>
          <Text accessibilityRole="header" look="strong">
            {name}
          </Text>
          <CardNumber number={cartao.numero} />
        </View>
      )}
    </View>
  );
}

function ContratoEmpresarial() {
  return (
    <Content fixedBar title={TITLE}>
      <View style={styles.notice}>
        <Icon color={colors.green} name="credit-card" size={28} />
        <Text style={flex}>
          O tipo de contrato do cartão é empresarial, entre em contato com o seu RH para solicitar
          uma segunda via de cartão.
        </Text>
      </View>
    </Content>
  );
}

const AVATAR = { width: 38, height: 38 };

const styles = StyleSheet.create({
  above: { gap: space.m, marginBottom: space.m },
  heading: { marginTop: space.m },
  holder: { ...row, gap: space.m, marginBottom: space.s },
  empty: { padding: space.l, textAlign: 'center' },
  notice: { ...row, gap: space.m },
});
