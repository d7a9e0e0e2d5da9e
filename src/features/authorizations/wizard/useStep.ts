import { useState } from 'react';
import { useNavigation, useParams } from '@/core/navigation';
import { changeOf, type Part } from '@/forms/draft';
import type { LiberacaoGuiaRoutes, Step } from '../routes';
import { useSolicitacao } from './draft';
import type { DadosNovaLiberacao } from './record';
import { stepsOf } from './steps';

/**
 * What a step has in hand: the request so far, the way to write to it as the member types, its
 * place in the footer, and the ways on.
 *
 * `<StepsFooter {...footer} onPress={() => handOn({ solicitante })} />`
 */
export function useStep(name: Step) {
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  const { edit = false } = useParams<LiberacaoGuiaRoutes, Step>();
  const draft = useSolicitacao();
  // Reopened from the summary, a step keeps its changes back: left unsaved, it has changed nothing.
  const [changes, setChanges] = useState<DadosNovaLiberacao>({});
  const dados = { ...draft.data, ...changes };
  const steps = stepsOf(dados);
  const position = steps.indexOf(name) + 1;

  return {
    dados,
    edit,
    put: edit
      ? (part: Part<DadosNovaLiberacao>) =>
          setChanges((before) => ({ ...before, ...changeOf({ ...draft.data, ...before }, part) }))
      : draft.put,
    footer: {
      steps: steps.length,
      selected: edit ? steps.length : position,
      label: edit ? 'Salvar' : undefined,
    },
    /** Adds what the button confirms and opens the next step; a reopened one saves and returns. */
    handOn(part: DadosNovaLiberacao = {}) {
      draft.put({ ...changes, ...part });
      navigation.navigate((!edit && steps[position]) || 'FormConfirmacao');
    },
  };
}
