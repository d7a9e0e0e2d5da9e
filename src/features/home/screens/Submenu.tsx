import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Routes, useNavigation, useParams } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { useAppSelector } from '@/core/store';
import { TextInput } from '@/forms/TextInput';
import { Icon } from '@/ui/icons/Icon';
import { Content } from '@/ui/kit/Content';
import { TitleStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { Cells } from '../grid/Cells';
import { Item } from '../grid/Item';
import { searchMenu } from '../grid/search';
import { pressServicoExterno } from '../grid/servicoExterno';
import { useServicos } from '../grid/useServicos';
import { VoiceSearch } from '../grid/VoiceSearch';
import { getBadgeNumberSubMenu } from '../menu/badges';
import type { MenuGroup, SubMenuItem } from '../menu/menu';

/** Every service that the member may use, or one group of them; the search looks in all. */
export function Submenu() {
  const { item, value = '', buscar } = useParams<Routes, 'HomeSubmenu'>();
  const [search, setSearch] = useState(value);
  const all = useServicos();
  const groups = search
    ? searchMenu(all, search)
    : all.filter(({ name }) => !item || name === item.name);
  const nothing = groups.length === 0 ? 'Nenhum item encontrado' : undefined;
  const live = useLiveRegion(nothing);

  return (
    <Content
      header={
        <View style={styles.search}>
          <TextInput
            autoFocus={buscar}
            left={<Icon color={colors.green} name="search" size={18} style={styles.magnifier} />}
            onChange={(text) => setSearch(String(text))}
            placeholder="Pesquisar"
            placeholderTextColor={colors.grayLight}
            right={<VoiceSearch onText={setSearch} />}
            value={search}
          />
        </View>
      }
      title={item?.label || 'Serviços'}
    >
      {groups.map((group) => (
        <Group group={group} hasTitle={Boolean(search || !item?.label)} key={group.name} />
      ))}
      <View {...live}>{nothing && <Text style={styles.none}>{nothing}</Text>}</View>
    </Content>
  );
}

function Group({ group, hasTitle }: { group: MenuGroup; hasTitle: boolean }) {
  const navigation = useNavigation();
  const badge = useAppSelector((state) => state.badge);

  async function open({ page, pageScreen, mayOpen }: SubMenuItem) {
    if (mayOpen && !(await mayOpen())) return;
    navigateToPage(navigation, { page }, pageScreen ? { screen: pageScreen } : undefined);
  }

  return (
    <View style={styles.group}>
      {hasTitle && (
        <Text accessibilityRole="header" style={[TitleStyleGuide, styles.title]}>
          {group.label}
        </Text>
      )}
      <Cells>
        {group.submenu.map((item) => (
          <Item
            badge={getBadgeNumberSubMenu(item, badge)}
            image={item.image}
            key={item.page + item.label}
            label={item.label}
            onPress={() => void open(item)}
          />
        ))}
        {group.externos?.map((servico) => (
          <Item
            key={servico.id}
            label={servico.titulo}
            onPress={() => pressServicoExterno(servico, navigation)}
          />
        ))}
      </Cells>
    </View>
  );
}

const styles = StyleSheet.create({
  search: { paddingBottom: space.m, paddingHorizontal: space.m },
  magnifier: { marginRight: 10 },
  group: { marginBottom: space.m },
  title: { marginBottom: space.m },
  none: { marginTop: space.xl, textAlign: 'center' },
});
