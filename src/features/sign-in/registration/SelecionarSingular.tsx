/*
 * Looks for the person's card at a chosen cooperative, and turns to the visitor's form when that
 * cooperative answers that they are no member. Other refusals change nothing here.
 */
import { useNavigation, useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { OF_ANOTHER_CARD, useCadastro } from './draft';
import { FormSelecionarSingular } from './FormSelecionarSingular';
import type { CadastroRoutes } from './routes';
import { useSingularSearch } from './useCartaoSearch';

/** The person is no member of the cooperative. */
const NO_MEMBER = 'SEG-29';

export function SelecionarSingular() {
  const navigation = useNavigation<CadastroRoutes>();
  const pessoa = useParams<CadastroRoutes, 'SelecionarSingular'>();
  const { put } = useCadastro();

  const [search, isSearching] = useSingularSearch(pessoa, ({ code }, { singular }) => {
    if (code !== NO_MEMBER) return;
    // A card kept from before survives only if it begins with the chosen code. With
    // 09010000000010013 in the draft and 0902 chosen, cartao becomes 0902 and validity, network,
    // plan and mother's name are cleared, while the name stays. No card at all takes the same
    // path.
    put(({ dados }) => {
      const isOfIt = dados?.cartao?.startsWith(singular.codigo);
      const card = isOfIt ? {} : { cartao: singular.codigo, ...OF_ANOTHER_CARD };
      return { dados: { ...dados, cpf: pessoa.cpf, singular, ...card } };
    });
    navigation.navigate('CadastroVisitante');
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
