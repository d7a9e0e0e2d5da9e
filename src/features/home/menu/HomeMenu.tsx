import type { ComponentType } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import type { BadgeValue } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import { Icon } from '@/ui/icons/Icon';
import { Badge, nameWithBadge } from '@/ui/kit/Badge';
import { Touchable } from '@/ui/kit/Touchable';
import { hitSlop, WidgetHomeContainer } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { getBadgeNumberMenu } from './badges';
import type { MenuGroup, SubMenuItem } from './menu';
import { useMenu } from './useMenu';

/** How many groups stand on the home; the services grid has them all. */
const SHOWN = 4;

const ALL = 'Ver Mais';

/** The first groups of the services menu, and the way to the others. */
export function HomeMenu() {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const groups = useMenu().slice(0, SHOWN);
  const labels = [...groups.map(({ label }) => label), ALL];
  const labelSize = fittingSize(labels, (width - space.xl) / labels.length);

  const open = ({ label, name, externos }: MenuGroup) => {
    logEvent('menu_home', { label });
    navigation.navigate('HomeSubmenu', { item: { label, name, ...(externos && { externos }) } });
  };
  const openAll = () => {
    logEvent('menu_home_verMais');
    navigation.navigate('HomeSubmenu', undefined);
  };

  return (
    <View style={[WidgetHomeContainer, styles.menu]}>
      {groups.map((group) => (
        <Item
          // A group without a picture of its own has that of its first service.
          item={{ ...group, image: group.image ?? group.submenu[0]?.image }}
          key={group.name}
          labelSize={labelSize}
          onPress={() => open(group)}
          style={styles.column}
        />
      ))}
      <Touchable
        activeOpacity={0.6}
        hitSlop={hitSlop}
        onPress={openAll}
        style={[styles.tile, styles.column]}
      >
        <View style={[styles.icon, styles.more]}>
          <Icon color={colors.green} name="plus" size={15} />
        </View>
        <Text allowFontScaling={false} size={labelSize} style={[styles.label, styles.moreLabel]}>
          {ALL}
        </Text>
      </Touchable>
    </View>
  );
}

const LABEL_SIZE = 13;

/** Average width of a letter, as a part of the text's size. */
const LETTER = 0.54;

/** The size at which every word fits its column: a long one neither breaks nor meets its neighbour. */
function fittingSize(labels: string[], column: number) {
  const longest = Math.max(
    ...labels
      .join(' ')
      .split(' ')
      .map(({ length }) => length),
  );
  return Math.min(LABEL_SIZE, column / (longest * LETTER));
}

export interface ItemProps {
  item: {
    label: string;
    image?: ComponentType<SvgProps>;
    submenu?: Pick<SubMenuItem, 'permissions'>[];
  };
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  /** Shown in place of the item's own count. */
  itemBadge?: BadgeValue;
  labelSize?: number;
}

/** One tile of the home: an icon with its count over its name. */
export function Item({
  item,
  onPress,
  style,
  iconStyle,
  itemBadge,
  labelSize = LABEL_SIZE,
}: ItemProps) {
  const { label, image: Image, submenu = [] } = item;
  const count = useAppSelector(({ badge }) => getBadgeNumberMenu({ submenu }, badge));
  const shown = itemBadge || count;

  return (
    <Touchable
      accessibilityLabel={nameWithBadge(label, shown)}
      activeOpacity={0.6}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[styles.tile, style]}
    >
      <View style={[styles.icon, iconStyle]}>
        {Image && <Image fill={colors.white} height={24} width={24} />}
        <Badge label={shown} />
      </View>
      <Text allowFontScaling={false} size={labelSize} style={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  menu: { flexDirection: 'row' },
  column: { flex: 1 },
  tile: { alignItems: 'center' },
  icon: {
    alignItems: 'center',
    backgroundColor: colors.green,
    borderRadius: 12,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
  label: { lineHeight: 16, marginTop: space.s, textAlign: 'center' },
  more: { backgroundColor: colors.lightGreen, borderRadius: 20 },
  moreLabel: { width: 40 },
});
