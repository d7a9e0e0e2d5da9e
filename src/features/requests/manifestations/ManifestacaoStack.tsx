import { createStack } from '@/core/navigation';
import { FiltroManifestacoes } from './FiltroManifestacoes';
import { Manifestacoes } from './Manifestacoes';
import { ManifestacoesDetalhes } from './ManifestacoesDetalhes';
import type { ManifestacaoRoutes } from './routes';

const Stack = createStack<ManifestacaoRoutes>();

export const ManifestacaoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Manifestacoes} name="Manifestacoes" />
    <Stack.Screen component={ManifestacoesDetalhes} name="DetalhesManifestacao" />
    <Stack.Screen component={FiltroManifestacoes} name="FiltroManifestacoes" />
  </Stack.Navigator>
);
