import type { Maybe } from '@/core/maybe';
import { attachmentsOf, unread } from './photos/guidePhotos';
import type { DadosNovaLiberacao, SingularCidade, TipoSolicitacaoAutorizacao } from './record';
import { readsGuide } from './switches';

/** The photo flow is offered beside the automated one. */
export const fluxoAlternativo = (tipo: Maybe<TipoSolicitacaoAutorizacao>) =>
  tipo?.automatizado === null;

export const fluxoAutomatizado = (tipo: Maybe<TipoSolicitacaoAutorizacao>) =>
  tipo?.automatizado === true || fluxoAlternativo(tipo);

/** What is decided on the first step, and all others follow from. */
export type Start = Pick<
  DadosNovaLiberacao,
  'cidade' | 'singular' | 'tipoSolicitacao' | 'automatizado'
>;

/** What has to be asked anew when a request starts in that city, unit and flow. */
export function resetParams(dados: DadosNovaLiberacao, start: Start): DadosNovaLiberacao {
  const isSameUnit = start.singular?.codigoSingular === dados.singular?.codigoSingular;
  const keepsPlace = isSameUnit && start.cidade?.ibge === dados.cidade?.ibge;
  const keepsProcedures = isSameUnit && start.automatizado === dados.automatizado;
  return {
    ...(!keepsPlace && { localRealizacao: undefined, filtro: undefined }),
    ...(!keepsProcedures && {
      procedimentos: undefined,
      indicacaoClinica: undefined,
      // Their reading finds the procedures once more.
      fotosGuia: dados.fotosGuia?.map(unread),
    }),
    ...(!isSameUnit && photosFor(start.singular, dados)),
  };
}

/** Another unit gets the photos too, and has yet to read them. */
function photosFor(singular: SingularCidade | undefined, dados: DadosNovaLiberacao) {
  const photos = attachmentsOf(dados).map(unread);
  return readsGuide(singular?.cardapios)
    ? { fotosGuia: photos, fotos: undefined }
    : { fotosGuia: undefined, fotos: photos };
}
