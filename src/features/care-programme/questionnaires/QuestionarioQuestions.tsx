/*
 * Leads a member through a questionnaire's questions, sends the answers and shows the outcome as
 * the form's last page. Questions and saved answers are loaded by the two ids in the route's
 * record. `send` posts the answers, takes the details out of the history, announces the points and
 * returns the data for the feedback page, whose button calls `leave`.
 */
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { announcePoints } from '@/features/points';
import { clock } from '@/platform/clock';
import type { EnvioQuestionario } from '../questions/records';
import { StepsForm } from '../questions/StepsForm';
import { QuestionarioFeedbackContent } from './QuestionarioFeedbackContent';
import type { QuestionarioRoutes } from './routes';
import { getQuestionarioQuestionsAndAnswers, PERFIL_SAUDE, replyQuestionario } from './services';

export function QuestionarioQuestions() {
  const navigation = useNavigation<QuestionarioRoutes>();
  const questionario = useParams<QuestionarioRoutes, 'PerguntasQuestionario'>();
  const { id, idAplicacaoPessoa, tipoQuestionario } = questionario;
  // Without `idAplicacaoPessoa` false is passed instead of arguments, and the form below gets no
  // `load` either. Both places test for null, so a zero would count as present.
  const load = useLoad(
    getQuestionarioQuestionsAndAnswers,
    idAplicacaoPessoa != null && [id, idAplicacaoPessoa],
  );

  async function send(envio: EnvioQuestionario) {
    const answer = await replyQuestionario(questionario, envio);
    // A failure returns before the history is touched, so the way back to the details remains.
    if (!answer.ok) return answer;
    // The way back doesn't lead to what asks for these answers.
    const state = navigation.getState();
    // From Questionarios, DetalhesQuestionario and PerguntasQuestionario two routes remain, and
    // the index becomes 1, still this screen. The old index, 2, would point past the end.
    const routes = state.routes.filter(({ name }) => name !== 'DetalhesQuestionario');
    navigation.reset({ ...state, index: routes.length - 1, routes });
    announcePoints(answer.data.gamificacao);
    return success({ data: answer.data });
  }

  /** To where such questionnaires are kept; the home leads on to it. */
  function leave() {
    // The time gives the home a different value at each leaving, where a plain true would look the
    // same as before.
    if (tipoQuestionario === PERFIL_SAUDE)
      return navigation.navigate('Home', { enterPerfilSaude: clock.now() });
    if (tipoQuestionario) return navigation.navigate('Home', { enterQuestionario: clock.now() });
    // Who came from the home has no list below yet, but this questionnaire.
    const [first] = navigation.getState().routes;
    if (first?.name === 'Questionarios') navigation.popToTop();
    else navigation.reset({ index: 0, routes: [{ name: 'Questionarios' }] });
  }

  return (
    <StepsForm
      feedback={{
        type: 'page',
        page: (resultado) => (
          <QuestionarioFeedbackContent
            onClose={leave}
            questionario={questionario}
            resultado={resultado}
          />
        ),
      }}
      load={idAplicacaoPessoa == null ? undefined : load}
      onClose={() => navigation.goBack()}
      onSubmit={send}
      perguntas={load.data?.perguntas}
      previousButton
      questionario={load.data?.perguntas}
      respostas={load.data?.respostas}
      title="Questionários"
    />
  );
}
