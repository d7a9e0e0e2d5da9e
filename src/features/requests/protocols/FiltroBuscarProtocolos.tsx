import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { Form } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { Load } from '@/ui/kit/Load';
import type { Motivo, Opcao } from './records';
import type { FiltroProtocolo, ProtocoloRoutes } from './routes';
import { getFiltrosBusca } from './services';

const TITLE = 'PESQUISAR PROTOCOLOS';

/** A whole date and its icon need so much room beside another one; large texts leave less. */
const WIDE = 320;

/** A select without options can't be opened. */
const choiceOf = <Choice extends Opcao>(list: Maybe<Choice[]>) => ({
  options: (list ?? []).map((value) => ({ label: value.descricao ?? '', value })),
  disabled: !list?.length,
});

export function FiltroBuscarProtocolos() {
  const navigation = useNavigation<ProtocoloRoutes>();
  const { filtro = {} } = useParams<ProtocoloRoutes, 'FiltroBuscarProtocolos'>();
  const hasReasons = usePermission(F.FUNC_CONSULTA_PROTOCOLOS_BUSCA_MOTIVO_CATEGORIA);
  const options = useLoad(getFiltrosBusca, hasReasons && []);
  const [categorias, setCategorias] = useState(filtro.motivo?.categorias);

  const { tipos, motivos } = options.data ?? {
    tipos: filtro.tipo && [filtro.tipo],
    motivos: filtro.motivo && [filtro.motivo],
  };
  const { width, fontScale } = useWindowDimensions();
  const format = width / fontScale < WIDE ? 'DD/MM/YY' : undefined;
  const conditionToRender = () => hasReasons;

  // A second try for the options leaves the form and its entries where they are.
  const [isReady, setReady] = useState(false);
  if (!isReady && !options.isLoading) setReady(true);
  const optionsWait = (
    <Load block="os tipos e motivos" load={options}>
      {() => null}
    </Load>
  );

  if (!isReady)
    return (
      <Content fixedBar title={TITLE}>
        {optionsWait}
      </Content>
    );
  return (
    <Content fixedBar title={TITLE}>
      <Form
        campos={[
          { type: 'protocolo', field: 'protocolo', props: { label: 'Protocolo' } },
          {
            type: 'row',
            field: 'periodo',
            columns: [
              {
                campo: {
                  type: 'date',
                  field: 'dataInicio',
                  props: { label: 'Data de ínicio', format },
                },
              },
              { campo: { type: 'date', field: 'dataFim', props: { label: 'Data final', format } } },
            ],
          },
          {
            type: 'select',
            field: 'tipo',
            conditionToRender,
            props: { ...choiceOf(tipos), label: 'Tipo de protocolo' },
          },
          {
            type: 'select',
            field: 'motivo',
            conditionToRender,
            props: { ...choiceOf(motivos), label: 'Motivo' },
            onChange: (motivo: Motivo) => setCategorias(motivo.categorias),
            clears: ['categoria'],
          },
          {
            type: 'select',
            field: 'categoria',
            conditionToRender,
            props: {
              ...choiceOf(categorias),
              label: 'Categoria',
              placeHolder: categorias?.length ? undefined : 'Selecione um motivo acima',
            },
          },
        ]}
        initialState={{ ...filtro }}
        onSubmit={(next: FiltroProtocolo) => navigation.navigate('Protocolos', { filtro: next })}
        submitButton={{ label: 'Pesquisar', type: 'green' }}
      >
        {optionsWait}
      </Form>
    </Content>
  );
}
