import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useSingular } from '@/core/slices';
import { Box } from '@/ui/kit/Box';
import { usePermissaoAcesso } from '../audience';
import { type Entrada, Entradas } from '../components/Entradas';
import { ListaConfiguracoesBeneficiario } from '../permissions/ListaConfiguracoesBeneficiario';
import { AtivarPilotoReconhecimentoFacial } from './AtivarPilotoReconhecimentoFacial';

const ACESSO: Entrada = {
  titulo: 'Permitir acesso às informações',
  subtitulo: 'Permita seu grupo familiar visualizar seus dados e informações.',
  page: 'PermitirAcesso',
};

const OTHERS: Entrada[] = [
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
      {hasAccess && <Entradas list={[ACESSO]} />}
      {hasSettings && <ListaConfiguracoesBeneficiario borderTop={hasAccess} />}
      {hasPilot && <AtivarPilotoReconhecimentoFacial borderTop={hasAccess || hasSettings} />}
      <Entradas borderTop={hasAccess || hasSettings || hasPilot} list={OTHERS} />
    </Box>
  );
}
