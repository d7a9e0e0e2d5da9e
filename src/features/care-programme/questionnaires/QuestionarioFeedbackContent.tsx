/*
 * Shows what an answered questionnaire has led to: feedback, picture, the given answers and, where
 * there is one, a button to an orientation. Right after sending, the outcome comes from
 * `resultado`; when opened later, it comes from the questionnaire's own record. A health profile
 * gets other texts than the rest. Pressing the orientation button sets the state that mounts and
 * opens the modal.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textToLowerFormatter } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { logEvent } from '@/core/reports';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { getImagemUrl } from '../images';
import type { ResultadoQuestionario } from '../questions/records';
import { StepsFormFeedback } from '../questions/StepsFormFeedback';
import { QuestionarioOrientacaoModal } from './QuestionarioOrientacaoModal';
import { getQuestionarioAnswers, PERFIL_SAUDE, type Questionario } from './services';
import { tituloDe } from './texts';
import { questionarios } from './topics';

interface QuestionarioFeedbackContentProps {
  questionario: Questionario;
  /** Of answers that were just sent. What earlier ones had led to doesn't count any more. */
  resultado?: ResultadoQuestionario;
  onClose?: () => void;
}

export function QuestionarioFeedbackContent({
  questionario,
  resultado,
  onClose,
}: QuestionarioFeedbackContentProps) {
  const { id, idAplicacaoPessoa, respondido, tipoQuestionario } = questionario;
  // Text and orientation come from one source together: if `resultado` has no `idOrientacaoSaude`,
  // the questionnaire's older one isn't used and no button appears. The picture differs, as an
  // empty one falls back to the questionnaire's.
  const { feedbackUsuario, idOrientacaoSaude } = resultado ?? questionario;
  const picture = resultado?.pathArquivoImagem || questionario.pathArquivoImagem;
  const isPerfil = tipoQuestionario === PERFIL_SAUDE;
  // Arguments are given only where `respondido` is exactly true and `idAplicacaoPessoa` is
  // present; otherwise false takes their place.
  const answers = useLoad(
    getQuestionarioAnswers,
    respondido === true && idAplicacaoPessoa != null && [id, idAplicacaoPessoa],
    { of: questionarios },
  );
  // Undefined until the first press, so the modal isn't mounted and doesn't load its orientation
  // before. After closing it stays mounted with `isVisible` false, and opening it again uses the
  // same instance.
  const [orientacao, setOrientacao] = useState<'open' | 'closed'>();
  useEffect(() => logEvent('zl_quest_feedback_ir_questionarios'), []);

  function read() {
    logEvent('zl_quest_feedback_ver_orientacao');
    setOrientacao('open');
  }

  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" size={20} weight="bold">
        {tituloDe(questionario)}
      </Text>
      <StepsFormFeedback
        answers={answers}
        buttonLabel={isPerfil ? 'ir para o meu perfil de saúde' : 'ir para os questionários'}
        feedback={textToLowerFormatter(feedbackUsuario) || 'Corvia agradece a sua participação!'}
        feedbackImage={getImagemUrl(picture)}
        infoBoxButton={
          idOrientacaoSaude ? { label: 'ver minha orientação', onPress: read } : undefined
        }
        label={
          isPerfil
            ? 'Você pode modificar as suas respostas ou adicionar informações através do seu perfil de saúde.'
            : 'Conforme suas respostas, trouxemos o resultado do questionário:'
        }
        onClose={onClose}
      />
      {idOrientacaoSaude && orientacao ? (
        <QuestionarioOrientacaoModal
          idOrientacaoSaude={idOrientacaoSaude}
          isVisible={orientacao === 'open'}
          onClose={() => setOrientacao('closed')}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, gap: space.m } });
