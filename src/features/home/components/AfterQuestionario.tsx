import { useInView, useOnce } from '@/core/hooks';
import { type Routes, useNavigation, useParams, useRouteTest } from '@/core/navigation';
import { clock } from '@/platform/clock';

/** Lets the member see that they are back at the home. */
const REST = 500;

/** Leads on from the end of a questionnaire to where such are kept. Draws nothing. */
export function AfterQuestionario() {
  const navigation = useNavigation<Record<string, object | undefined>>();
  const hasRoute = useRouteTest();
  const isInView = useInView();
  const { enterQuestionario, enterPerfilSaude } = useParams<Routes, 'Home'>();

  useOnce(enterQuestionario ?? enterPerfilSaude, () => {
    const page = enterQuestionario ? 'Questionarios' : 'PerfilSaudeMenu';
    navigation.setParams({ enterQuestionario: undefined, enterPerfilSaude: undefined });
    clock.after(REST, () => isInView() && hasRoute(page) && navigation.navigate(page));
  });
  return null;
}
