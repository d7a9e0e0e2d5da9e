import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useSingular } from '@/core/slices';
import { Box } from '@/ui/kit/Box';
import { ListaConfiguracoesBeneficiario } from '../access/ListaConfiguracoesBeneficiario';
import { usePermissaoAcesso } from '../audience';
import { type PageRow, PageRows } from '../components/PageRows';
import { AtivarPilotoReconhecimentoFacial } from './AtivarPilotoReconhecimentoFacial';

const ACESSO: PageRow = {
  titulo: 'Permitir acesso às informações',
  subtitulo: 'Permita seu grupo familiar visualizar seus dados e informações.',
  page: 'PermitirAcesso',
};

const OTHERS: PageRow[] = [
  {
    titulo: 'Resultado de exames e atendimentos',
    subtitulo: 'Veja seus exames, consultas e mais.',
    page: 'Res',
    permissions: [F.FUNC_RES_INTERALL],
  },
  { titulo: 'Termos', page: 'ConfiguracoesTermos' },
];

export function BoxPermissoes() {
  const { exibirPermissaoAcesso: hasAccess, exibirConfigBeneficiario: hasSettings } =
    usePermissaoAcesso();
  const hasPilot = Boolean(useSingular()?.permitirBeneficiarioPilotoPositivacao);

  return (
    <Box titulo="Permissões e Termos">
      {hasAccess && <PageRows list={[ACESSO]} />}
      {hasSettings && <ListaConfiguracoesBeneficiario borderTop={hasAccess} />}
      {hasPilot && <AtivarPilotoReconhecimentoFacial borderTop={hasAccess || hasSettings} />}
      <PageRows borderTop={hasAccess || hasSettings || hasPilot} list={OTHERS} />
    </Box>
  );
}
