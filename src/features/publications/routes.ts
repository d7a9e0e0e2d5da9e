import type { Nested } from '@/core/navigation';
import type { CampanhaInstitucional, TipoLeitura } from './campaigns/services';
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

declare module '@/core/navigation/routes' {
  interface Routes {
    Noticias: Nested<NoticiaRoutes>;
    Campanhas: Nested<CampanhaRoutes>;
  }
}
