import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { useNavigation, useRouteTest } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { useCheckPermissions, usePermission } from '@/core/permissions';
import { MenuTile } from '@/ui/kit/MenuTile';
import { rgba } from '@/ui/rgba';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { tileWidth } from '@/ui/tileWidth';
import { useTextScale } from '@/ui/useTextScale';
import { linhasCuidado } from '../care-lines/topics';
import { orientacoes } from '../orientations/topics';
import { questionarios } from '../questionnaires/topics';
import { MENU_MINHA_SAUDE } from './menu';
import { getAlertas, getNotificacoesZelora } from './services';
import { WidgetLinhaCuidado } from './WidgetLinhaCuidado';
import { WidgetQuestionario } from './WidgetQuestionario';

/** The care programme on the home: the ways into it, and what waits there for an answer. */
export const MinhaSaude = () => (
  <>
    <Menu />
    <Alertas />
  </>
);

/** Whose changes the home hears of at once; all else is renewed on the way back to it. */
const WAITING = [questionarios, linhasCuidado];
const COUNTED = [...WAITING, orientacoes];

function Menu() {
  const navigation = useNavigation();
  const hasRoute = useRouteTest();
  const isAllowed = useCheckPermissions();
  const window = useWindowDimensions();
  const textScale = useTextScale();
  const entries = MENU_MINHA_SAUDE.filter(
    ({ page, permissions }) => isAllowed(permissions) && hasRoute(page),
  );
  const counts = useLoad(getNotificacoesZelora, entries.length > 0 && [], {
    of: COUNTED,
    isShared: true,
  });
  if (entries.length === 0) return null;

  const width = tileWidth(TILE * textScale, { width: window.width, count: entries.length });
  return (
    <View style={[WidgetHomeContainer, styles.panel]}>
      <Text accessibilityRole="header" look="heading">
        Vizar ezave
      </Text>
      <ScrollView
        contentContainerStyle={styles.tiles}
        horizontal
        showsHorizontalScrollIndicator={false}
      >
        {entries.map(({ counter, image, label, page }) => (
          <MenuTile
            badge={(counter && counts.data?.[counter]) ?? undefined}
            iconStyle={styles.icon}
            image={image}
            key={page}
            label={label}
            onPress={() => navigateToPage(navigation, { page })}
            style={{ width }}
          />
        ))}
      </ScrollView>
    </View>
  );
}

function Alertas() {
  const isAllowed = usePermission(FUNCIONALIDADES.ZL_PAGE_PERFIL_SAUDE_QUESTIONARIO);
  const hasRoute = useRouteTest();
  const alertas = useLoad(getAlertas, isAllowed && [], { of: WAITING, isShared: true });
  const { questionarioPerfilSaude: perfil, outrosQuestionariosPendentes: outros } =
    alertas.data?.questionarios ?? {};

  return (
    <>
      {hasRoute('Questionarios') && <WidgetQuestionario questionario={perfil ?? outros ?? []} />}
      {hasRoute('ProgramasSaude') && <WidgetLinhaCuidado convites={alertas.data?.convites ?? []} />}
    </>
  );
}

/** Has room for "Questionários" at the phone's usual size of texts. */
const TILE = 83;

const styles = StyleSheet.create({
  panel: {
    backgroundColor: rgba(colors.zelora.secondaryBrown, 0.2),
    borderRadius: 15,
    borderBottomRightRadius: 0,
    gap: space.m,
    // From one edge of the screen to the other.
    marginHorizontal: -space.m,
    paddingLeft: space.m,
    paddingVertical: space.m,
  },
  // A count reaches above its tile.
  tiles: { paddingRight: space.m, paddingTop: space.xs },
  icon: { backgroundColor: colors.zelora.orange },
});
