import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { useSending } from '@/forms/attachments/useSending';
import { type Campo, Form, type Renewable } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { LoadToChange } from '@/forms/LoadToChange';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { getNomeAlergia, OUTRO } from '../profile/options';
import type { AlergiaPerfilSaude } from '../profile/records';
import type { AtributosPerfilSaudeRoutes } from '../profile/routes';
import {
  buscarAlergia,
  editarAtributosPerfilSaudeAlergias,
  insereTodosAtributosPerfilSaudeAlergias,
  type NovaAlergia,
} from '../profile/services';
import { perfilSaude } from '../profile/topics';
import { RespostasSalvas } from '../RespostasSalvas';
import { categoriaEAlergia } from './categoriaEAlergia';
import { nomeDe } from './nomeDe';

const CAMPOS: Campo[] = [
  ...categoriaEAlergia,
  {
    type: 'text',
    field: 'descricaoOutro',
    conditionToRender: ({ valor }) => valor === OUTRO,
    props: { label: 'Qual?', maxLength: 150 },
  },
  {
    type: 'radio-capsule-custom',
    field: { name: 'reacaoAlergica', required: true },
    props: {
      label:
        'Já precisou de um atendimento médico para tratar alguma reação causada por esse tipo de alergia?',
      options: [
        { label: 'Sim', value: 'sim' },
        { label: 'Não', value: 'nao' },
      ],
    },
  },
  {
    // Somebody else may have to read all of it at a glance.
    type: 'textarea',
    field: 'condutaReacao',
    conditionToRender: ({ reacaoAlergica }) => reacaoAlergica === 'sim',
    props: { label: 'Qual conduta deve ser tomada em uma crise?', numberOfLines: 4 },
  },
  { type: 'textarea', field: 'observacoes', props: { label: 'Observações', numberOfLines: 4 } },
];

/** Adds an allergy, or changes the one that it was opened with. */
export function AlergiasForm() {
  const { atributos } = useParams<AtributosPerfilSaudeRoutes, 'alergiasForm'>();
  const alergia = useLoad(buscarAlergia, atributos && [atributos.id], {
    of: perfilSaude,
    given: atributos,
  });

  return (
    <Content title="Alergias">
      {atributos ? (
        <LoadToChange
          gone="Esta alergia não está mais na sua lista"
          load={alergia}
          read={(data) => <AlergiaSalva alergia={data} />}
        >
          {(data) => <Alergia alergia={data} load={alergia} />}
        </LoadToChange>
      ) : (
        <Alergia />
      )}
    </Content>
  );
}

const AlergiaSalva = ({ alergia }: { alergia: AlergiaPerfilSaude }) => (
  <View style={styles.saved}>
    <Text accessibilityRole="header" look="heading" weight="bold">
      {nomeDe(alergia)}
    </Text>
    <RespostasSalvas campos={CAMPOS} respostas={alergia} />
  </View>
);

function Alergia({ alergia, load }: { alergia?: AlergiaPerfilSaude; load?: Renewable }) {
  const navigation = useNavigation<AtributosPerfilSaudeRoutes>();

  const create = (values: NovaAlergia) =>
    alergia
      ? editarAtributosPerfilSaudeAlergias({
          ...values,
          id: alergia.id,
          desc: getNomeAlergia(values.valor) || values.desc,
        })
      : insereTodosAtributosPerfilSaudeAlergias(values);

  const { send, isSafe, uploader } = useSending({
    create,
    taken: () => say('success', 'Salvo com sucesso!'),
    done: () => navigation.navigate('alergias'),
  });

  return (
    <Form
      campos={CAMPOS}
      initialState={alergia}
      load={load}
      onSubmit={(values) => {
        logEvent('zl_perfSaud_alerg_salvar');
        return send(values as NovaAlergia);
      }}
      submitButton={{ label: 'salvar', type: 'green' }}
      together={['valor', 'descricaoOutro']}
    >
      <LeaveForm isSafe={isSafe} />
      {uploader}
    </Form>
  );
}

const styles = StyleSheet.create({ saved: { gap: space.m } });
