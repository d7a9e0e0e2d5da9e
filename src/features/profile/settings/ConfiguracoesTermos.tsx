/*
 * Lists the pages with legal texts; the list is constant, so it stands outside the component.
 */
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { Box } from '@/ui/kit/Box';
import { Content } from '@/ui/kit/Content';
import { type PageRow, PageRows } from '../components/PageRows';

/**
 * The consent row names a permission, while the privacy policy has none.
 */
const TERMS: PageRow[] = [
  { titulo: 'Termos de consentimento', page: 'TermosLGPD', permissions: [F.PAGE_TERMOS_LGPD] },
  { titulo: 'Política de privacidade', page: 'PoliticaPrivacidade' },
];

export const ConfiguracoesTermos = () => (
  <Content title="Termos">
    <Box marginVertical={false}>
      <PageRows list={TERMS} />
    </Box>
  </Content>
);
