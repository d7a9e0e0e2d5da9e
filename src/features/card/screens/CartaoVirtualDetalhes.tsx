import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { useCartaoUsuario } from '@/core/slices';
import { Header } from '@/ui/kit/Header';
import { Page } from '@/ui/styleGuide';
import { colors, fonts } from '@/ui/theme';
import type { CartaoTabs, CartaoVirtualRoutes } from '../routes';
import { GerarToken } from '../token/GerarToken';
import { MeuCartao } from './MeuCartao';

const Tabs = createMaterialTopTabNavigator<CartaoTabs>();

/** One card: its two sides and its token. */
export function CartaoVirtualDetalhes() {
  const own = useCartaoUsuario();
  const { cartao = own } = useParams<CartaoVirtualRoutes['DetalhesCartaoVirtual']>();

  return (
    <View style={Page}>
      <Header label="Cartão Virtual" type="arrow" />
      {cartao && (
        // Tabs keep the card they were opened with: another one gets its own.
        <Tabs.Navigator key={cartao.numero} screenOptions={look}>
          <Tabs.Screen component={MeuCartao} initialParams={{ cartao }} name="Meu cartão" />
          <Tabs.Screen component={GerarToken} initialParams={{ cartao }} name="QRCode/Token" />
        </Tabs.Navigator>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.white,
    borderBottomColor: colors.lightGray,
    borderBottomWidth: 1,
    boxShadow: 'none',
    elevation: 0,
  },
  indicator: { backgroundColor: colors.darkPurple, marginHorizontal: 'auto', width: '68%' },
  label: { fontFamily: fonts.corviaSans, fontSize: 16, textTransform: 'none' },
  scene: { backgroundColor: colors.white },
});

const look = {
  sceneStyle: styles.scene,
  tabBarActiveTintColor: colors.purple,
  tabBarInactiveTintColor: colors.black,
  tabBarIndicatorStyle: styles.indicator,
  tabBarLabelStyle: styles.label,
  tabBarPressColor: colors.transparent,
  tabBarStyle: styles.bar,
};
