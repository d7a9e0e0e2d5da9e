/*
 * Shows one tab of questionnaires in pages, with the health profile's card above them where it
 * applies. `situacao` selects what is requested, which event is logged and whether a notification
 * is followed. A pressed card leads to the details, to the feedback or to a warning, depending on
 * whether it can still be answered.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { type Loaded, usePagedList } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { List } from '@/ui/kit/List';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { space } from '@/ui/theme';
import { useNotified } from '../useNotified';
import { QuestionarioCard } from './QuestionarioCard';
import { QuestionarioPerfilSaudeCard } from './QuestionarioPerfilSaudeCard';
import type { QuestionarioRoutes } from './routes';
import {
  getQuestionarios,
  PAGE_SIZE,
  type Questionario,
  type SituacaoQuestionario,
} from './services';
import { listados } from './topics';

interface QuestionariosListProps {
  situacao: SituacaoQuestionario;
  /**
   * The parent's load, the same for each tab. Its questionnaire may be null or missing, and then
   * there is no card.
   */
  perfil: Loaded<{ questionarioPerfilSaude?: Questionario | null }>;
}

const EVENTS = {
  ABERTOS: 'zl_quest_aba_emaberto_click',
  RESPONDIDOS: 'zl_quest_aba_respondidos_click',
  FINALIZADOS: 'zl_quest_aba_finalizados_click',
};

/** The same one may have been sent twice. */
const idOf = ({ id, idAplicacaoPessoa }: Questionario) => idAplicacaoPessoa ?? id;

/** The questionnaires of one tab. */
export function QuestionariosList({ situacao, perfil }: QuestionariosListProps) {
  const navigation = useNavigation<QuestionarioRoutes>();
  const { notification } = useParams<QuestionarioRoutes, 'Questionarios'>();
  // `idOf` is also the row key below, so list and rows tell entries apart alike. Questionnaire 7
  // sent as 31 and as 32 makes two entries; without `idAplicacaoPessoa`, 7 itself is the key.
  const list = usePagedList(getQuestionarios, [situacao], { of: listados, idOf });
  useEffect(() => logEvent(EVENTS[situacao]), [situacao]);

  // Nobody who turns to another tab wants to be led on from there.
  const notified = situacao === 'ABERTOS' ? notification : undefined;
  useNotified(notified, list.data, PAGE_SIZE, (meant) => {
    // Cleared before moving on, so that the list doesn't still hold the notification when the
    // member comes back to it.
    navigation.setParams({ notification: undefined });
    navigation.navigate('DetalhesQuestionario', meant);
  });

  function open(questionario: Questionario) {
    const { aceitaAlteracaoResposta, respondido } = questionario;
    const isClosed = questionario.situacao === 'FINALIZADOS';
    // Finished and never answered: there is neither a form to open nor a result to show.
    if (isClosed && !respondido)
      return say('warning', 'Esse questionário não está mais disponível');
    // An open questionnaire already answered leads to its details if `aceitaAlteracaoResposta` is
    // true, otherwise to its feedback. A finished one that was answered leads to the feedback
    // whatever that flag says.
    const mayAnswer = !isClosed && (aceitaAlteracaoResposta || !respondido);
    navigation.navigate(mayAnswer ? 'DetalhesQuestionario' : 'FeedbackQuestionario', questionario);
  }

  // A card without `idAplicacaoPessoa` can't be pressed, since the questions and saved answers are
  // loaded by that id.
  return (
    <List
      above={<PerfilSaude perfil={perfil} situacao={situacao} />}
      empty="Nenhum questionário encontrado"
      list={list}
      renderRow={(questionario) => (
        <QuestionarioCard
          onPress={questionario.idAplicacaoPessoa ? () => open(questionario) : undefined}
          questionario={questionario}
        />
      )}
      rowKey={idOf}
      skeleton={<Skeleton blocks={Array(6).fill({ height: 82 })} />}
    />
  );
}

/** The health profile's questionnaire stands above the others, where it belongs. */
function PerfilSaude({ situacao, perfil }: QuestionariosListProps) {
  const navigation = useNavigation<QuestionarioRoutes>();
  const isAllowed = usePermission(FUNCIONALIDADES.ZL_PAGE_PERFIL_SAUDE_QUESTIONARIO);
  // This return has to stay below both hooks, which React needs to run in the same order at each
  // render.
  if (!isAllowed || situacao === 'FINALIZADOS') return null;

  // Leads to the details even where the profile is answered, without the checks that the list's
  // own cards go through.
  function open(questionario: Questionario) {
    logEvent('zl_quest_card_perfSaud');
    navigation.navigate('DetalhesQuestionario', questionario);
  }

  // `Boolean` makes a null or missing `respondido` count as false, which matches ABERTOS. The card
  // therefore stands in one of the two remaining tabs, not in both.
  return (
    <Load block="o questionário do seu perfil de saúde" load={perfil} skeleton={NOTHING}>
      {({ questionarioPerfilSaude: own }) =>
        own && Boolean(own.respondido) === (situacao === 'RESPONDIDOS') ? (
          <QuestionarioPerfilSaudeCard
            containerStyle={styles.perfil}
            onPress={() => open(own)}
            respondido={Boolean(own.respondido)}
          />
        ) : null
      }
    </Load>
  );
}

/** Most members have answered it: its place isn't held. */
const NOTHING = <></>;

const styles = StyleSheet.create({ perfil: { marginBottom: space.m } });
