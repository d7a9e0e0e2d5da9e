import type { Maybe } from '@/core/maybe';
import {
  convertAndNavigateToPage,
  hasPage,
  type Navigator,
  navigateToPage,
} from '@/core/navigation/pages';
import { type CampanhaInstitucional, postLeituraCampanha, type TipoLeitura } from './services';

/** One that points to a page which this app doesn't have would mislead. */
export const isOffered = (
  { tipo, tela }: CampanhaInstitucional,
  hasRoute: (route: string) => boolean,
) => tipo !== 1 || !tela || hasPage(tela, hasRoute);

/** Opens a campaign: its own page, which records the reading itself, or the screen it points to. */
export function onPressCampanha(
  campanha: Maybe<CampanhaInstitucional>,
  navigation: Navigator,
  tipoLeitura: TipoLeitura,
  isOutsideStack = false,
) {
  if (campanha?.tipo === 0) {
    const stack = isOutsideStack ? 'Campanhas' : undefined;
    navigateToPage(navigation, { stack, page: 'DetalhesCampanha' }, { campanha, tipoLeitura });
  } else if (campanha?.tipo === 1 && campanha.id && campanha.tela) {
    void postLeituraCampanha({ id: campanha.id, tipo: tipoLeitura });
    convertAndNavigateToPage(navigation, campanha.tela);
  }
}
