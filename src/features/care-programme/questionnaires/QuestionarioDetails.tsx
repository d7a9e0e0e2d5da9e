/*
 * Shows a questionnaire's description with a button that leads to its questions. The route's
 * parameters are the questionnaire itself, and the same record is passed on, so this screen loads
 * nothing.
 */
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { Description } from '../Description';
import { getImagemUrl } from '../images';
import type { QuestionarioRoutes } from './routes';
import { envioDe, tituloDe } from './texts';

export function QuestionarioDetails() {
  const navigation = useNavigation<QuestionarioRoutes>();
  const questionario = useParams<QuestionarioRoutes, 'DetalhesQuestionario'>();
  const { descricao, dtVigenciaInicio, nomeSingular, pathArquivoImagem } = questionario;

  function answer() {
    logEvent('zl_quest_responder_quest');
    navigation.navigate('PerguntasQuestionario', questionario);
  }

  // The image gets its subtitle only where both `nomeSingular` and `dtVigenciaInicio` are filled.
  return (
    <Description
      button={{ label: 'responder', onPress: answer, type: 'green' }}
      image={getImagemUrl(pathArquivoImagem)}
      imageSubtitle={nomeSingular && dtVigenciaInicio && envioDe(questionario)}
      subtitle={tituloDe(questionario)}
      text={descricao}
      title="Questionário"
    />
  );
}
