import { useRef } from 'react';
import { useLoadByKey } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { PublicationPage, withPicture } from '../content/PublicationPage';
import { type CampanhaRoutes, subjectOf } from '../routes';
import {
  avaliarCampanha,
  compartilhamentoCampanha,
  getCampanhaInstitucional,
  postLeituraCampanha,
  tiposLeitura,
} from './services';

export function DetalhesCampanha() {
  const { id, idBanner, campanha, tipoLeitura } = useParams<CampanhaRoutes['DetalhesCampanha']>();
  const subject = subjectOf(id, campanha);
  const recorded = useRef<number | string>(undefined);

  /** A second try at loading it is no second reading. */
  async function record(read: number | string) {
    if (recorded.current === read) return;
    const tipo = tipoLeitura ?? tiposLeitura.outrasCampanhas;
    const reading = await postLeituraCampanha({ id: read, tipo, idBanner });
    if (reading.ok) recorded.current = read;
  }

  const page = useLoadByKey(subject.id, async (asked) => {
    const loaded = await withPicture(await getCampanhaInstitucional(asked, 0));
    void record(asked);
    return loaded;
  });

  return (
    <PublicationPage
      countShare={compartilhamentoCampanha}
      evaluate={avaliarCampanha}
      failure="Não foi possível carregar a campanha."
      html={page.data?.texto}
      kind="CAMPANHA"
      page={page}
      title={subject.listed?.nome ?? page.data?.nome}
    />
  );
}
