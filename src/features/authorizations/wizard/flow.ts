import type { Maybe } from '@/core/maybe';
import type {
  DadosNovaLiberacao,
  LeituraGuia,
  SingularCidade,
  TipoSolicitacaoAutorizacao,
} from './record';
import { verificaLeituraProcedimentosGuiaOCR, verificaRemoverFotosInvalidas } from './switches';

/** The photo flow is offered beside the automated one. */
export const fluxoAlternativo = (tipo: Maybe<TipoSolicitacaoAutorizacao>) =>
  tipo?.automatizado === null;

export const fluxoAutomatizado = (tipo: Maybe<TipoSolicitacaoAutorizacao>) =>
  tipo?.automatizado === true || fluxoAlternativo(tipo);

/** What still holds in another city or unit: the professional and the photos, among others. */
export function resetParams(dados: DadosNovaLiberacao): DadosNovaLiberacao {
  const { procedimentos, indicacaoClinica, localRealizacao, filtro, refresh, ...kept } = dados;
  return kept;
}

/** Judges what was read on a photo by what the unit asks of it. */
export const validarGuiaOCR =
  (cardapios: SingularCidade['cardapios']) =>
  (leitura: Maybe<LeituraGuia>): LeituraGuia => {
    const lacksText = verificaRemoverFotosInvalidas(cardapios) && !leitura?.texto;
    const lacksProcedures =
      verificaLeituraProcedimentosGuiaOCR(cardapios) && !leitura?.procedimentos?.length;
    return { ...leitura, arquivoValido: !lacksText && !lacksProcedures };
  };
