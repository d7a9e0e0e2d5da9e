/*
 * Puts the feedback content on a page of its own. It passes no `resultado`, so the outcome is read
 * from the questionnaire in the route.
 */
import { useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { QuestionarioFeedbackContent } from './QuestionarioFeedbackContent';
import type { QuestionarioRoutes } from './routes';

/** What an answered questionnaire has led to. */
export function QuestionarioFeedback() {
  const questionario = useParams<QuestionarioRoutes, 'FeedbackQuestionario'>();
  return (
    <Content title="Questionário">
      <QuestionarioFeedbackContent questionario={questionario} />
    </Content>
  );
}
