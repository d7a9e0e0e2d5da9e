import type { Nested } from '@/core/navigation';
import type { CampanhaInstitucional, TipoLeitura } from './campaigns/services';
import type { Publication } from './content/publication';
import type { Noticia } from './news/services';

/** How banners and notifications name what they open. Lists hand over the record instead. */
interface Named {
  id?: number | string;
  idBanner?: number | string;
}

export type NoticiaRoutes = {
  Noticias: undefined;
  DetalhesNoticia: (Named & { noticia?: Noticia }) | undefined;
};

export type CampanhaRoutes = {
  Campanhas: undefined;
  DetalhesCampanha:
    | (Named & { campanha?: CampanhaInstitucional; tipoLeitura?: TipoLeitura })
    | undefined;
};

/** A page that is open already keeps its parameters: whoever hands it a record takes these away. */
export const UNNAMED: Named = { id: undefined, idBanner: undefined };

/** What a page is to show: the record of a list, unless a notification has named another since. */
export const subjectOf = <Item extends Publication>(id: Named['id'], record: Item | undefined) =>
  id == null ? { id: record?.id ?? -1, listed: record } : { id };

declare module '@/core/navigation/routes' {
  interface Routes {
    Noticias: Nested<NoticiaRoutes>;
    Campanhas: Nested<CampanhaRoutes>;
  }
}
