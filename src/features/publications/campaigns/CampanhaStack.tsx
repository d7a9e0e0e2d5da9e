import { createStack } from '@/core/navigation';
import type { CampanhaRoutes } from '../routes';
import { Campanhas } from './Campanhas';
import { DetalhesCampanha } from './DetalhesCampanha';

const Stack = createStack<CampanhaRoutes>();

export const CampanhaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Campanhas} name="Campanhas" />
    <Stack.Screen component={DetalhesCampanha} name="DetalhesCampanha" />
  </Stack.Navigator>
);
