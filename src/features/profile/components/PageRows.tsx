import { type RoutesWith, useNavigation, useRouteTest } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { useCheckPermissions } from '@/core/permissions';
import { BoxItem } from '@/ui/kit/BoxItem';
import type { PerfilRoutes } from '../routes';

export interface PageRow {
  titulo: string;
  subtitulo?: string;
  page: keyof RoutesWith<PerfilRoutes>;
  params?: object;
  /** The member needs all of these features. */
  permissions?: string[];
  hidden?: boolean;
}

interface PageRowsProps {
  list: PageRow[];
  /** Another row of the box stands above the first. */
  borderTop?: boolean;
}

/** Rows of a box that lead to a page: those that this member may open, and that exist. */
export function PageRows({ list, borderTop = false }: PageRowsProps) {
  const navigation = useNavigation();
  const hasRoute = useRouteTest();
  const isAllowed = useCheckPermissions();

  return list
    .filter(({ hidden, page, permissions }) => !hidden && isAllowed(permissions) && hasRoute(page))
    .map(({ titulo, subtitulo, page, params }, index) => (
      <BoxItem
        borderTop={borderTop || index > 0}
        key={page}
        onPress={() => navigateToPage(navigation, { page }, params)}
        subtitulo={subtitulo}
        titulo={titulo}
      />
    ));
}
