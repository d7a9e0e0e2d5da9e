import { useEffect, useEffectEvent } from 'react';
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { PublicationPage, withPicture } from '../content/PublicationPage';
import { useAllUnlessNamed } from '../content/useAllUnlessNamed';
import type { CampanhaRoutes } from '../routes';
import {
  avaliarCampanha,
  compartilhamentoCampanha,
  getCampanhaInstitucional,
  postLeituraCampanha,
  tiposLeitura,
} from './services';

const load = async (id: number | string) => withPicture(await getCampanhaInstitucional(id, 0));

export function DetalhesCampanha() {
  const params = useParams<CampanhaRoutes, 'DetalhesCampanha'>();
  const { idBanner, campanha, tipoLeitura = tiposLeitura.outrasCampanhas } = params;
  const id = campanha?.id ?? params.id;
  const page = useLoad(load, id != null && [id]);
  useAllUnlessNamed(id, 'Campanhas');

  const record = useEffectEvent(() => {
    if (id != null) void postLeituraCampanha({ id, tipo: tipoLeitura, idBanner });
  });
  useEffect(() => record(), []);

  return (
    <PublicationPage
      countShare={compartilhamentoCampanha}
      evaluate={avaliarCampanha}
      failure="Não foi possível carregar a campanha."
      html={page.data?.texto}
      kind="CAMPANHA"
      page={page}
      title={campanha?.nome || page.data?.nome}
    />
  );
}
