import { useParams } from '@/core/navigation';
import { useGoBack } from '@/ui/kit/useGoBack';
import { tituloDe } from '../questionnaires/texts';
import { StepsForm } from '../questions/StepsForm';
import type { PerfilSaudeRoutes } from './routes';
import { postEnviarRespostasPerfilSaude } from './services';

export function ResponderPerfilSaude() {
  const { questionario } = useParams<PerfilSaudeRoutes, 'ResponderPerfilSaude'>();
  return (
    <StepsForm
      feedback={{
        type: 'modal',
        modalText: 'Você poderá refazer o questionário sempre que achar necessário.',
      }}
      isVibo
      onClose={useGoBack()}
      onSubmit={postEnviarRespostasPerfilSaude}
      perguntas={questionario.perguntas}
      questionario={questionario}
      respostas={questionario.respostas}
      title={tituloDe(questionario)}
    />
  );
}
