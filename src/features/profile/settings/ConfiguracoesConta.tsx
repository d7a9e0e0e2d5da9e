/*
 * Lists the account settings as rows that lead to other pages, with the biometric switch set
 * between two lists because it acts in place and may render nothing.
 */
import { capitalizeString } from '@/core/format';
import { useSingular } from '@/core/slices';
import { socialProviders } from '@/features/sign-in';
import { Box } from '@/ui/kit/Box';
import { Content } from '@/ui/kit/Content';
import { PageRows } from '../components/PageRows';
import { Biometria } from './Biometria';

export function ConfiguracoesConta() {
  // While the cooperative's record is not loaded this is undefined, and the identity row stays
  // hidden as it does for false.
  const checksFaces = useSingular()?.verificacaoReconhecimentoFacial;
  // Names are joined into one title: Google and Facebook read "Habilitar login com
  // Google/Facebook".
  const providers = socialProviders().map((provider) => capitalizeString(provider));

  return (
    <Content title="Configurações de conta">
      <Box marginVertical={false}>
        <PageRows
          list={[
            {
              titulo: 'Confirmação de identidade',
              page: 'ConfirmacaoIdentidade',
              hidden: !checksFaces,
            },
            { titulo: 'Alterar e-mail', page: 'AlterarEmail' },
            { titulo: 'Alterar senha', page: 'AlterarSenha' },
            { titulo: `Habilitar login com ${providers.join('/')}`, page: 'RedeSocial' },
          ]}
        />
        <Biometria />
        <PageRows
          borderTop
          list={[{ titulo: 'Excluir conta do aplicativo', page: 'ExclusaoConta' }]}
        />
      </Box>
    </Content>
  );
}
