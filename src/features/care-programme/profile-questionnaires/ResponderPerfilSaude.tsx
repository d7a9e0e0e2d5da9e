/*
 * Opens one health profile questionnaire for answering in steps. It begins with the record that
 * the list handed over, looks the same one up again through `renew`, and feeds title, questions
 * and saved answers to the form from one record.
 */
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { useParams } from '@/core/navigation';
import { useGoBack } from '@/ui/kit/useGoBack';
import { tituloDe } from '../questionnaires/texts';
import { StepsForm } from '../questions/StepsForm';
import type { PerfilSaudeRoutes } from './routes';
import {
  getQuestionarioPerfilSaude,
  postEnviarRespostasPerfilSaude,
  type QuestionarioPerfilSaude,
} from './services';
import { perfisSaude } from './topics';

/** With the answers that it has by now. */
async function renew(opened: QuestionarioPerfilSaude) {
  // Fetches the list and picks the entry with the same `id`. If that entry or the list itself is
  // missing, the opened record stands in; a failed request stays a failure.
  const now = await getQuestionarioPerfilSaude();
  return now.ok ? success(now.data.list?.find(({ id }) => id === opened.id) ?? opened) : now;
}

export function ResponderPerfilSaude() {
  const { questionario: opened } = useParams<PerfilSaudeRoutes, 'ResponderPerfilSaude'>();
  const load = useLoad(renew, [opened], { of: perfisSaude, given: opened });
  // Without loaded data the record from the route is used, so the form has its title and questions
  // meanwhile.
  const { data: questionario = opened } = load;
  return (
    <StepsForm
      feedback={{
        type: 'modal',
        modalText: 'Você poderá refazer o questionário sempre que achar necessário.',
      }}
      isVibo
      load={load}
      onClose={useGoBack()}
      onSubmit={postEnviarRespostasPerfilSaude}
      perguntas={questionario.perguntas}
      questionario={questionario}
      respostas={questionario.respostas}
      title={tituloDe(questionario)}
    />
  );
}
