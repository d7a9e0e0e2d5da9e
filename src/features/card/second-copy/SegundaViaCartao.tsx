import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoadByKey } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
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
import { ItemPedido } from './ItemPedido';
import type { SegundaViaRoutes } from './routes';
import { getListSegundaViaCartao } from './services';
import { takenLate } from './solicitacao';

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
  // The whole record: it is a new one after every request, while `solicitacaoConcluida` stays true.
  const { params } = useRoute();
  const list = useLoadByKey('all', () => getListSegundaViaCartao(), { refresh: params });
  useEffect(() => takenLate.on(list.reload), [list.reload]);
  // The rows from before a failure may lack the request just made, as if that had been lost.
  const current = list.error ? undefined : list.data;
  const sections = current && Object.values(groupBy(current, 'beneficiarioCartao'));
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
      list={{ ...list, data: rows }}
      renderRow={({ pedido, isFirst }) => (
        <>
          {isFirst && <Portador numero={pedido.beneficiarioCartao} />}
          <ItemPedido pedido={pedido} />
        </>
      )}
      rowKey={(_, index) => index}
      title={TITLE}
    />
  );
}

/** Whose requests follow. */
function Portador({ numero }: { numero: Maybe<string> }) {
  const cartao = useCartoes()?.find((each) => each.numero === numero);
  const name = cartao?.nomeSocial || cartao?.nome;
  return (
    <View style={styles.holder}>
      <Avatar color="solid" name={name} size={AVATAR} />
      {cartao && (
        <View style={flex}>
          <Text accessibilityRole="header" look="strong">
            {capitalizeString(name)}
          </Text>
          <CardNumber number={cartao.numero} />
        </View>
      )}
    </View>
  );
}

function ContratoEmpresarial() {
  return (
    <Content title={TITLE}>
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
