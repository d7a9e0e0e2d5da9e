import type { DadosNovaLiberacao } from './record';
import type { Step } from './routes';
import {
  verificaLeituraProcedimentosGuiaOCR,
  verificaLocalRealizacao,
  verificaRemoverFotosInvalidas,
} from './switches';

/** The steps of a request after the choice of its city, in their order. */
export function stepsOf({ singular, automatizado = false }: DadosNovaLiberacao): Step[] {
  const cardapios = singular?.cardapios;
  const readsGuide =
    verificaLeituraProcedimentosGuiaOCR(cardapios) || verificaRemoverFotosInvalidas(cardapios);

  const isAsked: Record<Step, boolean> = {
    FormDadosProfissional: true,
    FormLocalRealizacao: verificaLocalRealizacao(cardapios),
    FormAnexosGuias: readsGuide,
    FormProcedimentos: automatizado,
    // A request by photo needs one step with photos, not two.
    FormAnexos: automatizado || !readsGuide,
    FormConfirmacao: true,
  };
  return (Object.keys(isAsked) as Step[]).filter((step) => isAsked[step]);
}

export function stepAfter(step: Step, dados: DadosNovaLiberacao): Step {
  const steps = stepsOf(dados);
  return (!dados.edit && steps[steps.indexOf(step) + 1]) || 'FormConfirmacao';
}
