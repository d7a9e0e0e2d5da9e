import { useState } from 'react';
import { toDia } from '@/core/format';
import { useNavigation, useParams } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { announcePoints } from '@/features/points';
import {
  criaRegistroTimeline,
  horaDe,
  momentoDe,
  type NovoRegistro,
  type RegistroTimeline,
  timelineAtributesTitles,
  updateRegistroTimeline,
} from '@/features/timeline';
import { TimelineForm } from '@/features/timeline/components';
import { useSending } from '@/forms/attachments/useSending';
import { LeaveForm } from '@/forms/LeaveForm';
import { Content } from '@/ui/kit/Content';
import { ocorrenciaForms } from './formularios';
import type { OcorrenciaRoutes } from './routes';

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
  const navigation = useNavigation<OcorrenciaRoutes>();
  const { atribute, ocorrencia } = useParams<OcorrenciaRoutes['FormularioOcorrencia']>();
  const form = ocorrenciaForms[atribute](ocorrencia);
  const [isSaved, setSaved] = useState(false);

  function save(registro: NovoRegistro) {
    logEvent(`zl_ocor_add_${atribute}`);
    return ocorrencia
      ? updateRegistroTimeline({ ...registro, id: ocorrencia.id })
      : criaRegistroTimeline(registro);
  }

  const { send, isSending, uploader } = useSending({
    create: save,
    taken({ metadata }) {
      setSaved(true);
      announcePoints(metadata?.gamificacao);
    },
    done: () => navigation.navigate('Ocorrencias', { saved: { atributo: atribute } }),
  });

  return (
    <Content title={`${ocorrencia ? 'Editar' : 'Adicionar'} ${timelineAtributesTitles[atribute]}`}>
      <TimelineForm
        atribute={atribute}
        form={form}
        initialState={ocorrencia ? answersOf(ocorrencia) : form.start}
        onSubmit={(registro) => send(registro)}
        submitButton={{ label: 'salvar' }}
      >
        <LeaveForm isSafe={isSending || isSaved} />
      </TimelineForm>
      {uploader}
    </Content>
  );
}
