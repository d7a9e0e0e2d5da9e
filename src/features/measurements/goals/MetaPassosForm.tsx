import { MASKS } from '@/core/config';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { timeline } from '@/features/timeline';
import { useSending } from '@/forms/attachments/useSending';
import { type Campo, Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { LoadToChange } from '@/forms/LoadToChange';
import { useComplaint } from '@/forms/useComplaint';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import type { MedicaoRoutes } from '../routes';
import { getConfiguracoesClienteZelora, updateMetaPassos } from './services';

const CAMPOS = [
  {
    type: 'number',
    field: { name: 'metaPassos', required: true },
    props: { label: 'Meta de passos diária', mask: MASKS.PASSOS, startsAnew: true },
  },
] as const satisfies Campo[];

/** Changes how many steps the member wants to go a day. */
export function MetaPassosForm() {
  const { meta } = useParams<MedicaoRoutes, 'MetaPassosForm'>();
  const navigation = useNavigation<MedicaoRoutes>();
  const settings = useLoad(getConfiguracoesClienteZelora, [], {
    of: timeline,
    given: { metaPassos: meta },
  });
  const { send, isSafe, uploader } = useSending({
    create: updateMetaPassos,
    done: navigation.goBack,
  });
  const complain = useComplaint();

  function submit(meta: string) {
    const isGoal = Number(meta) > 0;
    complain(isGoal ? undefined : 'A meta de passos deve ser maior que zero.', 'warning');
    if (isGoal) return send(meta);
  }

  return (
    <HeaderPage title="Alterar meta de passos">
      <LoadToChange load={settings}>
        {({ metaPassos }) => (
          <Form
            campos={CAMPOS}
            initialState={{ metaPassos: String(metaPassos || '') }}
            load={settings}
            onSubmit={({ metaPassos: typed }) => submit(typed)}
            submitButton={{ label: 'SALVAR' }}
          >
            <LeaveForm isSafe={isSafe} />
          </Form>
        )}
      </LoadToChange>
      {uploader}
    </HeaderPage>
  );
}
