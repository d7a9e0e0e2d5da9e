import { useState } from 'react';
import { useLoad, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { type Campo, Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { LoadToChange } from '../LoadToChange';
import { getNomeAlergia, OUTRO } from '../profile/options';
import type { AlergiaPerfilSaude } from '../profile/records';
import type { AtributosPerfilSaudeRoutes } from '../profile/routes';
import {
  buscarAlergia,
  editarAtributosPerfilSaudeAlergias,
  insereTodosAtributosPerfilSaudeAlergias,
  type NovaAlergia,
} from '../profile/services';
import { categoriaEAlergia } from './categoriaEAlergia';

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
    type: 'text',
    field: 'condutaReacao',
    conditionToRender: ({ reacaoAlergica }) => reacaoAlergica === 'sim',
    props: { label: 'Qual conduta deve ser tomada em uma crise?' },
  },
  { type: 'textarea', field: 'observacoes', props: { label: 'Observações', numberOfLines: 4 } },
];

/** Adds an allergy, or changes the one that it was opened with. */
export function AlergiasForm() {
  const { atributos, isFresh } =
    useParams<NonNullable<AtributosPerfilSaudeRoutes['alergiasForm']>>();
  const alergia = useLoad(buscarAlergia, atributos && [atributos.id], {
    given: isFresh ? atributos : undefined,
  });

  return (
    <Content title="Alergias">
      {atributos ? (
        <LoadToChange load={alergia} seen={atributos}>
          {(data, canChange) => {
            if (!data)
              return <EmptyState text="" title="Esta alergia não está mais na sua lista" />;
            return canChange ? (
              <Alergia alergia={data} />
            ) : (
              <Form campos={CAMPOS} initialState={data} />
            );
          }}
        </LoadToChange>
      ) : (
        <Alergia />
      )}
    </Content>
  );
}

function Alergia({ alergia }: { alergia?: AlergiaPerfilSaude }) {
  const navigation = useNavigation<AtributosPerfilSaudeRoutes>();
  const [isSaved, setSaved] = useState(false);

  const send = (values: NovaAlergia) =>
    alergia
      ? editarAtributosPerfilSaudeAlergias({
          ...values,
          id: alergia.id,
          desc: getNomeAlergia(values.valor) || values.desc,
        })
      : insereTodosAtributosPerfilSaudeAlergias(values);

  const [save, isSaving] = usePress(send, {
    taken() {
      setSaved(true);
      say('success', 'Salvo com sucesso!');
    },
    done: () => navigation.navigate('alergias'),
  });

  return (
    <Form
      campos={CAMPOS}
      initialState={alergia}
      onSubmit={(values) => {
        logEvent('zl_perfSaud_alerg_salvar');
        return save(values as NovaAlergia);
      }}
      submitButton={{ label: 'salvar', type: 'green' }}
    >
      <LeaveForm isSafe={isSaving || isSaved} />
    </Form>
  );
}
