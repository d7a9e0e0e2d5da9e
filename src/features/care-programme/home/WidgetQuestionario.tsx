import { useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { svgIcons } from '@/ui/icons/svgIcons';
import { CollapsibleCard } from '@/ui/kit/CollapsibleCard';
import type { Questionario } from '../questionnaires/services';
import { tituloDe } from '../questionnaires/texts';
import { AlertRow } from './AlertRow';
import { HomeAlert } from './HomeAlert';

/** Questionnaires that wait for the member's answers: the one that comes first, or all of them. */
export function WidgetQuestionario({
  questionario,
}: {
  questionario: Questionario | Questionario[];
}) {
  const navigation = useNavigation();
  const [isCollapsed, setCollapsed] = useState(true);
  if (Array.isArray(questionario) && questionario.length === 0) return null;

  function open(chosen: Questionario) {
    logEvent('zl_quest_home_card');
    navigation.navigate('Questionarios', { screen: 'DetalhesQuestionario', params: chosen });
  }

  return (
    <HomeAlert
      Icon={svgIcons.CoracaoCheck}
      text="Respondendo os questionários, você nos ajuda à personalizar ainda mais o seu cuidado!"
      title="Vamos traçar seu perfil de saúde?"
    >
      {Array.isArray(questionario) ? (
        <CollapsibleCard
          collapsed={isCollapsed}
          setCollapsed={setCollapsed}
          title="Questionários pendentes"
        >
          {questionario.map((each, index) => (
            <AlertRow
              isFirst={index === 0}
              key={each.idAplicacaoPessoa ?? each.id}
              onPress={() => open(each)}
              text={tituloDe(each)}
            />
          ))}
        </CollapsibleCard>
      ) : (
        <AlertRow
          mark={<svgIcons.NotificationQuestionario />}
          onPress={() => open(questionario)}
          text="Você tem 1 novo questionário"
        />
      )}
    </HomeAlert>
  );
}
