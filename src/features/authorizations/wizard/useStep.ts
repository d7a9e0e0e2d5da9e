import { useNavigation, useParams } from '@/core/navigation';
import type { DadosNovaLiberacao } from './record';
import type { Step, WizardRoutes } from './routes';
import { stepAfter } from './steps';

/**
 * What a step has in hand: the request so far, its place in the footer, and the ways on.
 *
 * `<StepsFooter {...footer} onPress={() => handOn({ fotos })} />`
 */
export function useStep(name: Step) {
  const navigation = useNavigation<WizardRoutes>();
  const received = useParams<DadosNovaLiberacao>();
  const { edit, ...dados } = received;
  const { steps = 0, step = 0 } = dados;

  return {
    dados,
    footer: { steps, selected: edit ? steps : step, label: edit ? 'Salvar' : undefined },
    /** Adds this step's part and opens the next one; a reopened step returns to the confirmation. */
    handOn: (part: DadosNovaLiberacao) =>
      navigation.navigate(stepAfter(name, received), { ...dados, ...part, step: step + 1 }),
    /** Opens an earlier step once more, above this one: leaving it unsaved changes nothing. */
    reopen: (earlier: Step, part?: DadosNovaLiberacao) =>
      navigation.push(earlier, { ...dados, ...part, edit: true }),
  };
}
