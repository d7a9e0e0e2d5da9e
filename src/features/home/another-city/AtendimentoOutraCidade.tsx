import { useState } from 'react';
import { useLoad } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { type Cidade, cidades } from '@/forms/cities/cidades';
import { Form } from '@/forms/Form';
import { Button } from '@/ui/kit/Button';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Loading } from '@/ui/kit/Loading';
import type { AtendimentoOutraCidadeRoutes } from './routes';
import { getIbgesIntercambio, getLocaisAtendimento } from './services';

/** Where the member wants to be seen, and by which cooperative. */
export const AtendimentoOutraCidade = () => (
  <LoadContent load={useLoad(getIbgesIntercambio, [])} title="Atendimento">
    {(served) => {
      const ibges = served.cidades?.map(Number);
      return <Choices list={cidades.filter(({ ibge }) => ibges?.includes(ibge))} />;
    }}
  </LoadContent>
);

const inWords = ({ nome, uf }: Cidade) => `${nome} - ${uf}`;

function Choices({ list }: { list: Cidade[] }) {
  const navigation = useNavigation<AtendimentoOutraCidadeRoutes>();
  const [ibge, setIbge] = useState<number>();
  const locais = useLoad(getLocaisAtendimento, ibge !== undefined && [ibge]);
  const options = locais.data?.singulares?.map(({ codigo, nome }) => ({
    value: codigo,
    label: nome ?? '',
  }));

  return (
    <Form
      campos={[
        {
          type: 'search',
          field: { name: 'cidade', required: true },
          props: { label: 'Onde quero ser atendido', list, search: 'nome', valueFormat: inWords },
          onChange: (cidade) => setIbge(cidade.ibge),
          clears: ['local'],
        },
        {
          type: 'select',
          field: { name: 'local', required: true },
          props: {
            label: 'Local de atendimento',
            options,
            disabled: !options?.length,
            right: locais.isLoading ? <Loading /> : undefined,
          },
        },
        {
          type: 'component',
          field: 'semLocais',
          props: locais.error ? (
            <Button label="Tentar novamente" onPress={locais.reload} type="lightGreen" />
          ) : (
            <HelperMessage margin={false} text="Não há locais de atendimento nesta cidade." />
          ),
          conditionToRender: () => ibge !== undefined && !locais.isLoading && !options?.length,
        },
      ]}
      onSubmit={({ cidade, local }) =>
        navigation.navigate('AtendimentoMenu', { filtro: { cidade, local } })
      }
      submitButton={{ label: 'Próximo' }}
    />
  );
}
