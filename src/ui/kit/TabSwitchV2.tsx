import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { type ComponentProps, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { colors, row, space } from '../theme';
import { Pressable } from './Pressable';

const Tabs = createMaterialTopTabNavigator();

type NavigatorProps = Omit<ComponentProps<typeof Tabs.Navigator>, 'children' | 'tabBar'>;

export interface TabSwitchV2Props extends NavigatorProps {
  screens: ComponentProps<typeof Tabs.Screen>[];
}

/** Sections that are routes of their own, changed by a swipe or by the bar above them. */
export function TabSwitchV2({ screens, ...navigator }: TabSwitchV2Props) {
  return (
    <Tabs.Navigator
      screenOptions={{ sceneStyle: styles.scene }}
      {...navigator}
      tabBar={(bar) => <TabBar {...bar} screens={screens} />}
    >
      {screens.map((screen) => (
        <Tabs.Screen key={screen.name} {...screen} />
      ))}
    </Tabs.Navigator>
  );
}

function TabBar({
  state,
  descriptors,
  navigation,
  position,
  screens,
}: MaterialTopTabBarProps & Pick<TabSwitchV2Props, 'screens'>) {
  const [width, setWidth] = useState(0);
  const tabWidth = width / state.routes.length;
  // An interpolation needs two points, also for a single tab.
  const last = Math.max(1, state.routes.length - 1);
  const translateX = position.interpolate({
    inputRange: [0, last],
    outputRange: [0, last * tabWidth],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.bar} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Animated.View style={[styles.indicator, { width: tabWidth, transform: [{ translateX }] }]}>
        <View style={styles.indicatorFill} />
      </Animated.View>
      {state.routes.map((route, index) => {
        const focused = index === state.index;
        const { options } = descriptors[route.key] ?? {};

        function press() {
          const event = navigation.emit({
            type: 'tabPress',
            target: route.key,
            canPreventDefault: true,
          });
          if (!focused && !event.defaultPrevented) navigation.navigate(route.name, route.params);
        }

        return (
          <Pressable
            key={route.key}
            accessibilityLabel={options?.tabBarAccessibilityLabel}
            accessibilityRole="button"
            accessibilityState={{ selected: focused }}
            aria-current={focused}
            hitSlop={{ top: 2, bottom: 12 }}
            onPress={press}
            style={styles.tab}
            testID={options?.tabBarButtonTestID}
          >
            <Text
              color={focused ? colors.green : colors.gray}
              look="note"
              maxFontSizeMultiplier={1.2}
              numberOfLines={1}
              style={styles.title}
              weight="semibold"
            >
              {options?.title ?? route.name}
            </Text>
            {/* A route takes its initial parameters once, but the badge may go or come. */}
            {hasBadge({ ...route.params, ...screens[index]?.initialParams }) && (
              <View style={styles.badge} />
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

function hasBadge(params?: object): boolean {
  return params !== undefined && 'tabBadge' in params && params.tabBadge === true;
}

const styles = StyleSheet.create({
  scene: { backgroundColor: colors.white, paddingTop: space.m / 1.5 },
  bar: {
    ...row,
    marginHorizontal: space.m,
    padding: space.xxs,
    borderRadius: 8,
    backgroundColor: colors.lightGray3,
    // The tabs' touch areas reach over the section below.
    zIndex: 1,
  },
  indicator: { position: 'absolute', top: 0, bottom: 0, left: 0, padding: space.xxs },
  indicatorFill: { flex: 1, borderRadius: 8, backgroundColor: colors.white },
  tab: {
    flex: 1,
    ...row,
    justifyContent: 'center',
    paddingHorizontal: space.s,
    paddingVertical: space.m / 2.5,
  },
  title: { flexShrink: 1 },
  badge: {
    width: 8,
    height: 8,
    borderRadius: 8,
    backgroundColor: colors.red,
    transform: [{ translateX: -2 }, { translateY: -6 }],
  },
});
