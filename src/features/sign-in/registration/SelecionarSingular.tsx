import { useNavigation, useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { FormSelecionarSingular } from './FormSelecionarSingular';
import type { CadastroRoutes } from './routes';
import { useBuscaSingular } from './useBuscaCartao';

/** The person is no member of the cooperative. */
const NO_MEMBER = 'SEG-29';

export function SelecionarSingular() {
  const navigation = useNavigation<CadastroRoutes>();
  const params = useParams<CadastroRoutes['SelecionarSingular']>();
  const { cpf } = params;

  const [search, isSearching] = useBuscaSingular(params, ({ code }, { singular }) => {
    if (code === NO_MEMBER) navigation.navigate('CadastroVisitante', { cpf, singular });
  });

  return (
    <Content title="Criar nova conta">
      <Text look="instruction" style={{ marginBottom: space.m }}>
        Você pode pesquisar por nome ou informar os 4 primeiros números da sua carteirinha
      </Text>
      <FormSelecionarSingular loading={isSearching} onSubmit={search} />
    </Content>
  );
}
