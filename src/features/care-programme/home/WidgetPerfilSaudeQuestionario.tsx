import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { quietly } from '@/core/http';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { QuestionarioPerfilSaudeCard } from '../questionnaires/QuestionarioPerfilSaudeCard';
import { getQuestionarioPerfilDeSaude } from '../questionnaires/services';
import { questionarios } from '../questionnaires/topics';

/** Nobody has asked for it: the home does without. */
const getPerfil = () => quietly(getQuestionarioPerfilDeSaude);

/** Invites to the questionnaire of the health profile, until it is answered. */
export function WidgetPerfilSaudeQuestionario() {
  const navigation = useNavigation();
  const isAllowed = usePermission(FUNCIONALIDADES.ZL_PAGE_PERFIL_SAUDE_QUESTIONARIO);
  const canOpen = useCanOpen('Questionarios');
  const { data } = useLoad(getPerfil, isAllowed && canOpen && [], {
    of: questionarios,
    isShared: true,
  });
  const questionario = data?.questionarioPerfilSaude;
  if (!questionario || questionario.respondido) return null;

  const open = () => {
    logEvent('zl_home_card_quest_perfSaud');
    navigation.navigate('Questionarios', { screen: 'DetalhesQuestionario', params: questionario });
  };

  return (
    <QuestionarioPerfilSaudeCard
      containerStyle={WidgetHomeContainer}
      onPress={open}
      respondido={false}
    />
  );
}
