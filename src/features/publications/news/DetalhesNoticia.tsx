import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { PublicationPage, withPicture } from '../content/PublicationPage';
import { useAllUnlessNamed } from '../content/useAllUnlessNamed';
import type { NoticiaRoutes } from '../routes';
import { avaliarNoticia, compartilhamentoNoticia, getNoticia } from './services';

const load = async (id: number | string, idBanner?: number | string) =>
  withPicture(await getNoticia(id, idBanner));

export function DetalhesNoticia() {
  const { idBanner, noticia, ...params } = useParams<NoticiaRoutes, 'DetalhesNoticia'>();
  const id = noticia?.id ?? params.id;
  const page = useLoad(load, id != null && [id, idBanner]);
  useAllUnlessNamed(id, 'Noticias');

  return (
    <PublicationPage
      countShare={compartilhamentoNoticia}
      evaluate={avaliarNoticia}
      failure="Não foi possível carregar a notícia."
      html={page.data?.mensagem}
      kind="Notícias"
      page={page}
      title={noticia?.titulo || page.data?.titulo}
    />
  );
}
