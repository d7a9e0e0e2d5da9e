import { useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { FormSelecionarSingular, useSingularSearch } from '@/features/sign-in/registration';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { MulticontratoRoutes } from '../../routes';

export function SelecionarSingularContrato() {
  const [search, isSearching] = useSingularSearch(
    useParams<MulticontratoRoutes, 'SelecionarSingular'>(),
  );

  return (
    <Content title="Cadastrar contrato">
      <Text look="instruction" style={{ marginBottom: space.m }}>
        Você pode pesquisar por nome ou informar os 4 primeiros números da sua carteirinha
      </Text>
      <FormSelecionarSingular
        loading={isSearching}
        onSubmit={(escolha) => {
          logEvent('multicontratos_add_singular_continuar');
          return search(escolha);
        }}
      />
    </Content>
  );
}
