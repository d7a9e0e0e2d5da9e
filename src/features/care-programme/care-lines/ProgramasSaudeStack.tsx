import { createStack } from '@/core/navigation';
import { ProgramaSaudeDetails } from './ProgramaSaudeDetails';
import { ProgramaSaudeForm } from './ProgramaSaudeForm';
import { ProgramaSaudeInvite } from './ProgramaSaudeInvite';
import { ProgramaSaudeInviteRefused } from './ProgramaSaudeInviteRefused';
import { ProgramaSaudeTermInvite } from './ProgramaSaudeTermInvite';
import { ProgramaSaudeThank } from './ProgramaSaudeThank';
import { ProgramasSaude } from './ProgramasSaude';
import type { ProgramasSaudeRoutes } from './routes';

const Stack = createStack<ProgramasSaudeRoutes>();

export const ProgramasSaudeStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ProgramasSaude} name="ProgramasSaude" />
    <Stack.Screen component={ProgramaSaudeDetails} name="DetalhesProgramaSaude" />
    <Stack.Screen component={ProgramaSaudeForm} name="QuestionarioProgramaSaude" />
    <Stack.Screen component={ProgramaSaudeInvite} name="ConviteProgramaSaude" />
    <Stack.Screen component={ProgramaSaudeInviteRefused} name="ConviteRecusadoProgramaSaude" />
    <Stack.Screen component={ProgramaSaudeThank} name="AgradecimentoProgramaSaude" />
    <Stack.Screen component={ProgramaSaudeTermInvite} name="ConviteTermoAceite" />
  </Stack.Navigator>
);
