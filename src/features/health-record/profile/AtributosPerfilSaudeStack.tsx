import { createStack } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { Alergias } from '../allergies/Alergias';
import { AlergiasForm } from '../allergies/AlergiasForm';
import { AtributosPerfilSaude } from './AtributosPerfilSaude';
import { FORMULARIOS } from './formularios';
import type { ChaveSecao } from './records';
import type { AtributosPerfilSaudeRoutes } from './routes';
import { Secao } from './Secao';

const Stack = createStack<AtributosPerfilSaudeRoutes>();

const Secoes = () => (
  <Content title="Perfil de saúde">
    <AtributosPerfilSaude />
  </Content>
);

/** The health profile's sections, each a screen by its own name. */
export const AtributosPerfilSaudeStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Secoes} name="AtributosPerfilSaude" />
    {(Object.keys(FORMULARIOS) as ChaveSecao[]).map((secao) => (
      <Stack.Screen key={secao} name={secao}>
        {() => <Secao secao={secao} />}
      </Stack.Screen>
    ))}
    <Stack.Screen component={Alergias} name="alergias" />
    <Stack.Screen component={AlergiasForm} name="alergiasForm" />
  </Stack.Navigator>
);
