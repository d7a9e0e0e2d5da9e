import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Header } from '@/ui/kit/Header';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import type { CartaoTabs, CartaoVirtualRoutes } from '../routes';
import { useIsGone } from '../sharing/temporaryCards';
import { GerarToken } from '../token/GerarToken';
import { MeuCartao } from './MeuCartao';

const Tabs = createMaterialTopTabNavigator<CartaoTabs>();

/** One card: its two sides and its token. */
export function CartaoVirtualDetalhes() {
  const { cartao } = useParams<CartaoVirtualRoutes, 'DetalhesCartaoVirtual'>();
  // Left to measure themselves, the tabs have no width at first, and their labels wrap.
  const tabBarItemStyle = { width: useWindowDimensions().width / 2 };
  const isGone = useIsGone(cartao);

  return (
    <View style={Page}>
      <Header label="Cartão Virtual" type="arrow" />
      {isGone ? (
        <EmptyState text="Seu acesso a este cartão terminou" title="Cartão indisponível" />
      ) : (
        // Tabs keep the card they were opened with: another one gets its own.
        <Tabs.Navigator
          key={cartao.numero}
          screenOptions={({ route }) => ({
            ...look,
            tabBarAccessibilityLabel: route.name,
            tabBarItemStyle,
          })}
        >
          <Tabs.Screen component={MeuCartao} initialParams={{ cartao }} name="Meu cartão" />
          <Tabs.Screen component={GerarToken} initialParams={{ cartao }} name="QRCode/Token" />
        </Tabs.Navigator>
      )}
    </View>
  );
}

interface TabLabelProps {
  color: string;
  /** The tab's name. */
  children: string;
}

/**
 * Two of them share the width of the screen, whatever the phone's text size. Each is drawn once in
 * either colour, so screen readers get the tab's label instead.
 */
const TabLabel = ({ color, children }: TabLabelProps) => (
  <Text aria-hidden color={color} look="lead" numberOfLines={1} maxFontSizeMultiplier={1.2}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.white,
    borderBottomColor: colors.lightGray,
    borderBottomWidth: 1,
    boxShadow: 'none',
    elevation: 0,
  },
  indicator: { backgroundColor: colors.darkPurple, marginHorizontal: 'auto', width: '68%' },
  scene: { backgroundColor: colors.white },
});

const look = {
  sceneStyle: styles.scene,
  tabBarActiveTintColor: colors.purple,
  tabBarInactiveTintColor: colors.black,
  tabBarIndicatorStyle: styles.indicator,
  tabBarLabel: TabLabel,
  tabBarPressColor: colors.transparent,
  tabBarStyle: styles.bar,
};
