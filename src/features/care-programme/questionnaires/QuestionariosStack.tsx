import { createStack } from '@/core/navigation';
import { QuestionarioDetails } from './QuestionarioDetails';
import { QuestionarioFeedback } from './QuestionarioFeedback';
import { QuestionarioQuestions } from './QuestionarioQuestions';
import { Questionarios } from './Questionarios';
import type { QuestionarioRoutes } from './routes';

const Stack = createStack<QuestionarioRoutes>();

export const QuestionariosStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Questionarios} name="Questionarios" />
    <Stack.Screen component={QuestionarioDetails} name="DetalhesQuestionario" />
    <Stack.Screen component={QuestionarioQuestions} name="PerguntasQuestionario" />
    <Stack.Screen component={QuestionarioFeedback} name="FeedbackQuestionario" />
  </Stack.Navigator>
);
