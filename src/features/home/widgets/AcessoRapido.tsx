import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { type Routes, useNavigation, useRouteTest } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { useCheckPermissions } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { badgeText } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import { menuIcons as icons } from '@/ui/icons/menuIcons';
import { Badge, nameWithBadge } from '@/ui/kit/Badge';
import { BoxTitle, boxStyle } from '@/ui/kit/Box';
import { Touchable } from '@/ui/kit/Touchable';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

const shortcut = (title: string, page: keyof Routes, code: string, icon: keyof typeof icons) => ({
  title,
  page,
  code,
  Icon: icons[icon],
});

type Shortcut = ReturnType<typeof shortcut>;

const SHORTCUTS = [
  shortcut('Autorizações', 'Autorizacao', F.PAGE_AUTORIZACOES, 'autorizacoes'),
  shortcut('Guia Médico', 'GuiaMedico', F.PAGE_GUIA_MEDICO, 'guiaMedico'),
  shortcut(
    'Consulta Online de urgência',
    'TelessaudeConexa',
    F.FUNC_TELEMEDICINA_HOME,
    'telessaude',
  ),
  shortcut('Agenda Médica', 'AgendaMedica', F.PAGE_AGENDA_MEDICA, 'agendaMedica'),
  shortcut(
    'Extrato de Coparticipação',
    'ExtratoCoparticipacao',
    F.PAGE_EXTRATO_COPARTICIPACAO,
    'extratoCoparticipacao',
  ),
  shortcut('Entre em contato', 'EntreEmContato', F.PAGE_CONTATO, 'entreEmContato'),
  shortcut('Notícias', 'Noticias', F.PAGE_NOTICIA, 'noticias'),
];

const SHOWN = 4;
const GAP = space.m / 1.5;

/** The first of the most used services that the member has. */
export function AcessoRapido() {
  const hasRoute = useRouteTest();
  const isAllowed = useCheckPermissions();
  const shortcuts = SHORTCUTS.filter(({ code, page }) => isAllowed([code]) && hasRoute(page));

  if (shortcuts.length === 0) return null;

  return (
    <View style={WidgetHomeContainer}>
      <BoxTitle titulo="Acesso rápido" />
      <View style={styles.tiles}>
        {shortcuts.slice(0, SHOWN).map((each) => (
          <Tile key={each.page} {...each} />
        ))}
      </View>
    </View>
  );
}

function Tile({ title, page, code, Icon }: Shortcut) {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const count = useAppSelector(({ badge }) => badgeText(badge[code]));

  const open = () => {
    logEvent('acessoRapido_home', { page });
    navigateToPage(navigation, { page });
  };

  return (
    <Touchable
      accessibilityLabel={nameWithBadge(title, count)}
      activeOpacity={0.6}
      onPress={open}
      style={[boxStyle, styles.tile, { width: (width - 2 * space.m - GAP) / 2 }]}
    >
      <View>
        <Icon fill={colors.green} height={26} width={26} />
        <Badge label={Number(count) || count} />
      </View>
      {/* Any larger, "Coparticipação" would break in two on a narrow phone. */}
      <Text look="note" maxFontSizeMultiplier={1.15} style={flex}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: GAP },
  tile: { ...row, gap: space.s, minHeight: 64, padding: space.s },
});
