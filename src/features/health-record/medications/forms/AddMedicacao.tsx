/*
 * Collects a new medicine and sends it. Most values live in the form, but the switch and the two
 * counters are plain components to it, so their values are kept in state here and joined to the
 * others on submit.
 */
import { useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { useSending } from '@/forms/attachments/useSending';
import { Form } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { Content } from '@/ui/kit/Content';
import { SwitchBox } from '@/ui/kit/SwitchBox';
import type { MedicamentosRoutes } from '../routes';
import { createMedicamento } from '../services';
import { addMedicacaoFields } from './addMedicacaoFields';
import { NewCounter } from './NewCounter';

export function AddMedicacao() {
  const navigation = useNavigation<MedicamentosRoutes>();
  // Does two jobs: it shows or hides the agenda's fields, and is sent as part of the medicine.
  const [usoContinuo, setUsoContinuo] = useState(false);
  // Both counters start at 1, the lowest that NewCounter steps down to.
  const [duracao, setDuracao] = useState(1);
  const [numeroDias, setNumeroDias] = useState(1);
  // What send gets has dosagem as a number: the form's "0,25" becomes "0.25" and then 0.25, since
  // Number would make NaN of a comma.
  const { send, isSafe, uploader } = useSending({
    create: createMedicamento,
    // The medicines' tab reads this parameter and appends the record to its list.
    done: (medicacao) => navigation.navigate('Medicamentos', { medicacao }),
  });
  const days = { label: 'A cada', inputValueSufix: 'dias' };

  return (
    <Content title="Adicionar medicamento">
      <Form
        campos={addMedicacaoFields({
          addToAgenda: usoContinuo,
          switchComponent: (
            <SwitchBox
              enabled={usoContinuo}
              label="Adicionar na agenda"
              setEnabled={setUsoContinuo}
            />
          ),
          durationCounterComponent: (
            <NewCounter {...days} of="a duração" onChange={setDuracao} value={duracao} />
          ),
          intervalCounterComponent: (
            <NewCounter {...days} of="o intervalo" onChange={setNumeroDias} value={numeroDias} />
          ),
        })}
        onSubmit={({ dosagem, ...values }) =>
          send({
            ...values,
            dosagem: Number(String(dosagem).replace(',', '.')),
            usoContinuo,
            numeroDias,
            duracao,
          })
        }
        submitButton={{ label: 'Salvar' }}
        submitButtonDisabledOnFormInvalid
        useZeloraStyle
      >
        <LeaveForm isSafe={isSafe} />
        {uploader}
      </Form>
    </Content>
  );
}
