import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { Box } from '@/ui/kit/Box';
import { Content } from '@/ui/kit/Content';
import { type Entrada, Entradas } from '../components/Entradas';

const TERMS: Entrada[] = [
  { titulo: 'Termos de consentimento', page: 'TermosLGPD', permissions: [F.PAGE_TERMOS_LGPD] },
  { titulo: 'Política de privacidade', page: 'PoliticaPrivacidade' },
];

export const ConfiguracoesTermos = () => (
  <Content title="Termos">
    <Box marginVertical={false}>
      <Entradas list={TERMS} />
    </Box>
  </Content>
);
