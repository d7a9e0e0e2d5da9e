/*
 * Draws a row of tiles for the first groups of the filtered menu, and a last tile that leads to
 * the full grid. Each tile's badge adds up the counters of its group's services from the badge
 * state. A press logs an event and then opens `HomeSubmenu`, with the chosen group in the params
 * or with none.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { useAppSelector } from '@/core/store';
import { fittingSize } from '@/ui/fittingSize';
import { Icon } from '@/ui/icons/Icon';
import { MenuTile } from '@/ui/kit/MenuTile';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { colors, space } from '@/ui/theme';
import { getBadgeNumberMenu } from './badges';
import type { MenuGroup } from './menu';
import { useMenu } from './useMenu';

/** How many groups stand on the home; the services grid has them all. */
const SHOWN = 4;

const ALL = 'Ver Mais';

/** The first groups of the services menu, and the way to the others. */
export function HomeMenu() {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const badge = useAppSelector((state) => state.badge);
  const groups = useMenu().slice(0, SHOWN);
  // The last tile's label is measured too, for it shares the row.
  const labels = [...groups.map(({ label }) => label), ALL];
  // One size for all tiles, so that they look alike. Four groups make five columns; a member with
  // two groups has three, each a third of the width left after `space.xl`.
  const labelSize = fittingSize(labels, (width - space.xl) / labels.length, LABEL_SIZE);

  const open = ({ label, name, externos }: MenuGroup) => {
    logEvent('menu_home', { label });
    // The items stay out of the params: the grid gets the group's label, its name and, if there
    // are any, its external services.
    navigation.navigate('HomeSubmenu', { item: { label, name, ...(externos && { externos }) } });
  };
  const openAll = () => {
    logEvent('menu_home_verMais');
    navigation.navigate('HomeSubmenu', undefined);
  };

  return (
    <View style={[WidgetHomeContainer, styles.menu]}>
      {groups.map((group) => (
        <MenuTile
          badge={getBadgeNumberMenu(group, badge)}
          // A group without a picture of its own has that of its first service.
          image={group.image ?? group.submenu[0]?.image}
          key={group.name}
          label={group.label}
          labelSize={labelSize}
          onPress={() => open(group)}
          style={styles.column}
        />
      ))}
      <MenuTile
        iconStyle={styles.more}
        label={ALL}
        labelSize={labelSize}
        labelStyle={styles.moreLabel}
        onPress={openAll}
        style={styles.column}
      >
        <Icon color={colors.green} name="plus" size={15} />
      </MenuTile>
    </View>
  );
}

/**
 * Stands below the component, which reads it only when it renders, after the module has run.
 */
const LABEL_SIZE = 13;

const styles = StyleSheet.create({
  menu: { flexDirection: 'row' },
  column: { flex: 1 },
  more: { backgroundColor: colors.lightGreen, borderRadius: 20 },
  moreLabel: { width: 40 },
});
