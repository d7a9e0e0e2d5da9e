import { instantOf, plainCode } from '@/core/format';
import { useNavigation, useParams } from '@/core/navigation';
import { DAY } from '@/core/util/durations';
import { Form } from '@/forms/Form';
import { useComplaint } from '@/forms/useComplaint';
import { Content } from '@/ui/kit/Content';
import type { BuscaContatos } from '../contacts';
import type { ManifestacaoRoutes } from './routes';

const LONGEST = 180;

/** What hinders the search. */
export function validarFiltros({ dataInicio, dataFim }: BuscaContatos) {
  if (!dataInicio) return 'Verifique a Data de Início';
  if (!dataFim) return 'Verifique a Data Final';
  const days = (instantOf(dataFim).getTime() - instantOf(dataInicio).getTime()) / DAY;
  if (days < 0) return 'A Data de Inicio não pode ser maior que a Final';
  if (Math.round(days) > LONGEST) return 'O período de consulta não pode ser superior a 180 dias';
}

export function FiltroManifestacoes() {
  const navigation = useNavigation<ManifestacaoRoutes>();
  const { filtro: former } = useParams<ManifestacaoRoutes, 'FiltroManifestacoes'>();

  const complain = useComplaint();

  function search({ protocolo, ...period }: BuscaContatos) {
    const filtro = { protocolo: protocolo && plainCode(protocolo), ...period };
    const hindrance = validarFiltros(filtro);
    complain(hindrance);
    if (!hindrance) navigation.navigate('Manifestacoes', { filtro });
  }

  return (
    <Content fixedBar title="Pesquisar Manifestações">
      <Form
        campos={[
          { type: 'text', field: 'protocolo', props: { label: 'Protocolo' } },
          {
            type: 'row',
            field: 'periodo',
            columns: [
              { campo: { type: 'date', field: 'dataInicio', props: { label: 'Data início' } } },
              { campo: { type: 'date', field: 'dataFim', props: { label: 'Data fim' } } },
            ],
          },
        ]}
        initialState={{ ...former }}
        onSubmit={search}
        submitButton={{ label: 'Pesquisar', type: 'green' }}
      />
    </Content>
  );
}
