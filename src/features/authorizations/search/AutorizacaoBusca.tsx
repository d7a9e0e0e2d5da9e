import { DIGITS } from '@/core/config';
import { useNavigation, useParams } from '@/core/navigation';
import { useSingular } from '@/core/slices';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import type { AutorizacaoRoutes, FiltroAutorizacao } from '../routes';
import { getListOptionPeriodo, getListOptionSituacao, labelFor, optionFor } from './options';

export function AutorizacaoBusca() {
  const navigation = useNavigation<AutorizacaoRoutes>();
  const { filtro: former } = useParams<AutorizacaoRoutes, 'AutorizacaoBusca'>();
  const situacoes = getListOptionSituacao(useSingular());
  const periodos = getListOptionPeriodo();

  function search({ protocolo, numero, situacao, quantDias }: FiltroAutorizacao) {
    const filtro = {
      protocolo: protocolo || undefined,
      numero: numero || undefined,
      situacao: situacao || undefined,
      situacaoDescricao: labelFor(situacoes, situacao, former?.situacaoDescricao),
      quantDias: quantDias || undefined,
      quantDiasDescricao: labelFor(periodos, quantDias, former?.quantDiasDescricao),
    };
    navigation.navigate('Autorizacao', { filtro });
  }

  return (
    <Content title="Pesquisar autorizações">
      <Form
        campos={[
          {
            type: 'number',
            field: 'protocolo',
            props: { label: 'Protocolo', mask: DIGITS, maxLength: 50 },
          },
          {
            type: 'number',
            field: 'numero',
            props: { label: 'Código da autorização', mask: DIGITS, maxLength: 50 },
          },
          { type: 'select', field: 'situacao', props: { label: 'Situação', options: situacoes } },
          { type: 'select', field: 'quantDias', props: { label: 'Período', options: periodos } },
        ]}
        initialState={{
          ...former,
          situacao: optionFor(situacoes, former?.situacao)?.value ?? former?.situacao,
        }}
        onSubmit={search}
        submitButton={{ label: 'BUSCAR', type: 'green' }}
      />
    </Content>
  );
}
