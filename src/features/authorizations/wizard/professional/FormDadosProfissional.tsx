/*
 * Takes council, state and number of the professional who asked for the procedures, then settles
 * the name. Submitting the form runs the lookup, its answer opens the modal, and the confirmation
 * there hands the entry on together with the name. The entry lives in the shared draft: changes
 * are put there and read back through `registroOf`.
 */
import { useRef, useState } from 'react';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { useAppSelector } from '@/core/store';
import { Form, type FormHandle } from '@/forms/Form';
import { Content } from '@/ui/kit/Content';
import { StepIntro } from '../StepIntro';
import { StepsFooter } from '../StepsFooter';
import { getSolicitante, type ProfissionalEncontrado } from '../services';
import { useStep } from '../useStep';
import { ModalNomeProfissional } from './ModalNomeProfissional';
import { camposOf, isFilled, type Registro, registroOf } from './registro';

/** Who asked for the procedures. The directory knows doctors; any other name is typed. */
export function FormDadosProfissional() {
  const { dados, edit, put, footer, handOn } = useStep('FormDadosProfissional');
  const { singular, solicitante } = dados;
  const ownUf = useAppSelector(({ beneficiario }) => beneficiario.singular?.uf);
  const form = useRef<FormHandle>(null);
  const [found, setFound] = useState<ProfissionalEncontrado>();
  const [isAsking, setAsking] = useState(false);

  // Only a CRM entry with number, state and a unit code is looked up. Any other gets an empty
  // answer without a request, so `done` still runs and the modal asks for the name.
  const [lookUp, isLookingUp] = usePress(
    async ({ conselho, conselhoNumero, conselhoUf }: Registro) =>
      conselho === 'CRM' && conselhoNumero && conselhoUf && singular?.codigoSingular
        ? getSolicitante(conselhoNumero, conselhoUf, singular.codigoSingular)
        : success<ProfissionalEncontrado>({}),
    {
      done(answer) {
        // An answer without number or name counts as nobody found. Setting undefined also clears
        // the professional of an earlier lookup.
        setFound(answer.crm && answer.nome ? answer : undefined);
        setAsking(true);
      },
    },
  );

  // May lack a council or state that is no longer on offer, which keeps the button disabled until
  // one is chosen.
  const registro = registroOf(dados, ownUf);
  // Opened from the summary, it comes filled in.
  const [confirmed] = useState(edit ? registro : undefined);

  // Council, state and number come from the draft, the rest from the modal. For a typed name both
  // codes are undefined.
  const confirm = ({ nome, codigoPrestador, codigoSingular }: ProfissionalEncontrado) =>
    handOn({
      solicitante: { ...registro, nome, codigoPrestador, singularPrestador: codigoSingular },
    });

  return (
    <Content
      footer={
        <StepsFooter
          {...footer}
          disabled={!isFilled(registro)}
          loading={isLookingUp}
          onPress={() => form.current?.submit()}
        />
      }
      title="Dados do profissional"
    >
      <StepIntro text="Preencha os dados do profissional que solicitou o(s) procedimento(s)" />
      <Form
        campos={camposOf(singular)}
        draft={{
          data: registro,
          // A name belongs to the entry that it was found or typed for.
          put: (entered) => put({ solicitante: entered }),
        }}
        initialState={confirmed}
        onSubmit={lookUp}
        ref={form}
      />
      <ModalNomeProfissional
        nome={solicitante?.nome ?? undefined}
        onConfirm={confirm}
        onHide={() => setAsking(false)}
        solicitante={found}
        visible={isAsking}
      />
    </Content>
  );
}
