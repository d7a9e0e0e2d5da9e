import type { Step } from '../routes';
import type { DadosNovaLiberacao } from './record';
import { readsGuide, verificaLocalRealizacao } from './switches';

/** The steps of a request after the choice of its city, in their order. */
export function stepsOf({ singular, automatizado = false }: DadosNovaLiberacao): Step[] {
  const cardapios = singular?.cardapios;
  const isAsked: Record<Step, boolean> = {
    FormDadosProfissional: true,
    FormLocalRealizacao: verificaLocalRealizacao(cardapios),
    FormAnexosGuias: readsGuide(cardapios),
    FormProcedimentos: automatizado,
    // A request by photo needs one step with photos, not two.
    FormAnexos: automatizado || !readsGuide(cardapios),
    FormConfirmacao: true,
  };
  return (Object.keys(isAsked) as Step[]).filter((step) => isAsked[step]);
}
