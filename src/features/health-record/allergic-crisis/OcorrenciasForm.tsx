import { type Campo, Form } from '@/forms/Form';
import { ArrowDown } from '@/ui/kit/ArrowDown';
import { Content } from '@/ui/kit/Content';
import { categoriaEAlergia } from '../allergies/categoriaEAlergia';
import { OUTRO } from '../profile/options';

const CAMPOS: Campo[] = [
  ...categoriaEAlergia,
  {
    type: 'text',
    field: 'descricao',
    conditionToRender: ({ valor }) => valor === OUTRO,
    props: { label: 'Descrição', maxLength: 50 },
  },
  {
    type: 'select',
    field: 'reacaoAlergica',
    props: {
      label:
        'Você já precisou de atendimento médico para tratar alguma reação causada por esse tipo de alergia?',
      options: [
        { label: 'Sim', value: 'true' },
        { label: 'Não', value: 'false' },
      ],
      right: <ArrowDown />,
    },
  },
  {
    type: 'textarea',
    field: 'condutaReacao',
    conditionToRender: ({ reacaoAlergica }) => reacaoAlergica === 'true',
    props: { label: 'Qual conduta deve ser tomada em uma nova crise?', numberOfLines: 4 },
  },
  { type: 'textarea', field: 'observacoes', props: { label: 'Observações', numberOfLines: 4 } },
];

/**
 * The form of an allergic crisis that pages of the back end lead to. Nothing takes its answers yet:
 * crises are registered in the list of occurrences.
 */
export const OcorrenciasForm = () => (
  <Content title="Adicionar Crise alérgica">
    <Form campos={CAMPOS} submitButton={{ label: 'SALVAR', type: 'green' }} />
  </Content>
);
