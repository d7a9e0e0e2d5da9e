import { toDia } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { dispatch } from '@/core/store';
import { announcePoints } from '@/features/points';
import {
  buscaRegistro,
  gravaRegistroTimeline,
  horaDe,
  momentoDe,
  type NovoRegistro,
  type RegistroTimeline,
  timeline,
  timelineAtributesTitles,
} from '@/features/timeline';
import { TimelineForm } from '@/features/timeline/components';
import { useSending } from '@/forms/attachments/useSending';
import type { Renewable } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { LoadToChange } from '@/forms/LoadToChange';
import { Content } from '@/ui/kit/Content';
import { ocorrenciaForms } from './formularios';
import type { OcorrenciaRoutes } from './routes';
import { resetOcorrencias } from './slice';

/** A record as the answers of its form. A stay in hospital has no hour. */
function answersOf(ocorrencia: RegistroTimeline) {
  const momento = momentoDe(ocorrencia);
  return {
    ...ocorrencia.camposAtributo,
    valor: ocorrencia.valor,
    dia: toDia(momento),
    ...(ocorrencia.atributo !== 'internamento' && { hour: horaDe(momento) }),
  };
}

/** Registers an occurrence of a kind, or changes the one that it was opened with. */
export function OcorrenciaForm() {
  const { atribute, ocorrencia } = useParams<OcorrenciaRoutes, 'FormularioOcorrencia'>();
  const stored = useLoad(buscaRegistro, ocorrencia && [ocorrencia], {
    of: timeline,
    given: ocorrencia,
  });

  return (
    <Content title={`${ocorrencia ? 'Editar' : 'Adicionar'} ${timelineAtributesTitles[atribute]}`}>
      {ocorrencia ? (
        <LoadToChange gone="Esta ocorrência não está mais no seu histórico" load={stored}>
          {(data) => <Formulario atribute={atribute} load={stored} ocorrencia={data} />}
        </LoadToChange>
      ) : (
        <Formulario atribute={atribute} />
      )}
    </Content>
  );
}

type FormularioProps = OcorrenciaRoutes['FormularioOcorrencia'] & { load?: Renewable };

function Formulario({ atribute, ocorrencia, load }: FormularioProps) {
  const navigation = useNavigation<OcorrenciaRoutes>();
  const form = ocorrenciaForms[atribute](ocorrencia);

  function save(registro: NovoRegistro) {
    logEvent(`zl_ocor_add_${atribute}`);
    return gravaRegistroTimeline(registro, ocorrencia?.id);
  }

  const { send, isSafe, uploader } = useSending({
    create: save,
    taken({ metadata }) {
      dispatch(resetOcorrencias());
      announcePoints(metadata?.gamificacao);
    },
    done: (saved) =>
      navigation.navigate('Ocorrencias', { saved: { atributo: atribute, ocorrencia: saved } }),
  });

  return (
    <>
      <TimelineForm
        atribute={atribute}
        form={form}
        initialState={ocorrencia ? answersOf(ocorrencia) : form.start}
        load={load}
        onSubmit={(registro) => send(registro)}
        submitButton={{ label: 'salvar' }}
      >
        <LeaveForm isSafe={isSafe} />
      </TimelineForm>
      {uploader}
    </>
  );
}
