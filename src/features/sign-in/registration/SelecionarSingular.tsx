import { usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { getCartoesSingular } from '../services';
import { FormSelecionarSingular, type SingularEscolhida } from './FormSelecionarSingular';
import type { CadastroRoutes } from './routes';

/** The person is no member of the cooperative. */
const NO_MEMBER = 'SEG-29';

export function SelecionarSingular() {
  const navigation = useNavigation<CadastroRoutes>();
  const params = useParams<CadastroRoutes['SelecionarSingular']>();
  const { cpf } = params;

  const [search, isSearching] = usePress(
    ({ singular, localizacao }: SingularEscolhida) =>
      getCartoesSingular(cpf, singular.codigo, localizacao),
    {
      done({ cartoes }, { singular }) {
        const carteirinhas = cartoes ?? [];
        const [first, another] = carteirinhas;
        if (another) return navigation.navigate('Carteirinhas', { ...params, carteirinhas });
        // Without a card on file the person completes its number from the first digits on.
        const cartao = first?.numero ?? singular.codigo;
        navigation.navigate('ConfirmarDados', { cpf, cartao, singular });
      },
      failed({ code }, { singular }) {
        if (code === NO_MEMBER) navigation.navigate('CadastroVisitante', { cpf, singular });
      },
    },
  );

  return (
    <Content title="Criar nova conta">
      <Text look="instruction" style={{ marginBottom: space.m }}>
        Você pode pesquisar por nome ou informar os 4 primeiros números da sua carteirinha
      </Text>
      <FormSelecionarSingular loading={isSearching} onSubmit={search} />
    </Content>
  );
}
