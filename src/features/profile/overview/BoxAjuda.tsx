import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { Box } from '@/ui/kit/Box';
import { type PageRow, PageRows } from '../components/PageRows';

const HELP: PageRow[] = [
  {
    titulo: 'Perguntas frequentes',
    subtitulo: 'Principais dúvidas sobre os serviços Corvia.',
    page: 'PerguntasFrequentes',
    permissions: [F.PAGE_PERGUNTAS_FREQUENTES],
  },
  { titulo: 'Dicas sobre o aplicativo', page: 'Tour' },
  {
    titulo: 'Contato com a Corvia',
    subtitulo: 'Para dúvidas ou problemas com os serviços da Corvia.',
    page: 'EntreEmContato',
    permissions: [F.PAGE_CONTATO],
  },
  {
    titulo: 'Suporte do aplicativo',
    subtitulo: 'Problemas com o aplicativo.',
    page: 'Suporte',
    params: { error: null, errorString: '' },
    permissions: [F.PAGE_CONTATO, F.PAGE_SUPORTE],
  },
];

export const BoxAjuda = () => (
  <Box titulo="Precisa de ajuda?">
    <PageRows list={HELP} />
  </Box>
);
