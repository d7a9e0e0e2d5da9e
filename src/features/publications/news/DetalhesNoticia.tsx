import { useLoadByKey } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { PublicationPage, withPicture } from '../content/PublicationPage';
import { type NoticiaRoutes, subjectOf } from '../routes';
import { avaliarNoticia, compartilhamentoNoticia, getNoticia } from './services';
import { countUnread } from './unread';

export function DetalhesNoticia() {
  const { id, idBanner, noticia } = useParams<NoticiaRoutes['DetalhesNoticia']>();
  const subject = subjectOf(id, noticia);

  const page = useLoadByKey(subject.id, async (asked) => {
    const read = await getNoticia(asked, idBanner);
    void countUnread();
    return withPicture(read);
  });

  return (
    <PublicationPage
      countShare={compartilhamentoNoticia}
      evaluate={avaliarNoticia}
      failure="Não foi possível carregar a notícia."
      html={page.data?.mensagem}
      kind="Notícias"
      page={page}
      title={subject.listed?.titulo ?? page.data?.titulo}
    />
  );
}
