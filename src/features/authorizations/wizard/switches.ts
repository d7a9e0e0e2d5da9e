import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { SingularCidade } from './record';

type Cardapios = SingularCidade['cardapios'];

/** These are switches of the unit that serves the city: the member's rights have no say in them. */
const isOn = (code: string) => (cardapios: Cardapios) =>
  cardapios?.some(({ nome, ativado }) => nome === code && ativado) ?? false;

export const verificaLocalRealizacao = isOn(F.FUNC_SOLICITACOES_LOCAL_REALIZACAO);
export const verificaLeituraProcedimentosGuiaOCR = isOn(F.FUNC_SOLICITACOES_LEITURA_GUIA_OCR);
export const verificaRemoverFotosInvalidas = isOn(F.FUNC_SOLICITACOES_REMOVER_FOTOS_INVALIDAS);
export const verificaGuiaFacil = isOn(F.PAGE_GUIA_FACIL);

/** The unit has photos of the guide read, for either reason. */
export const readsGuide = (cardapios: Cardapios) =>
  verificaLeituraProcedimentosGuiaOCR(cardapios) || verificaRemoverFotosInvalidas(cardapios);
