/*
 * Adds, changes and removes an emergency contact on one page. When the route brings a registro,
 * the contact is looked up again and the form and the remove button are built from what was
 * loaded; without one, an empty form creates a contact. Saving merges the typed numbers into the
 * contact's phone list, sends the whole record and goes back once that is done. A removal is first
 * reported to the page, which then lets the form be left, and only after that is the stack popped.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { useSending } from '@/forms/attachments/useSending';
import { Form, type Renewable, unlessOnFile } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { LoadToChange } from '@/forms/LoadToChange';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { afterDialog } from '@/ui/kit/dialogs';
import { useLeadOn } from '@/ui/kit/useGoBack';
import { colors, space } from '@/ui/theme';
import type { ContatoEmergencia } from './records';
import type { ContatosEmergenciaRoutes } from './routes';
import {
  buscarContatoEmergencia,
  createContatosEmergencia,
  deleteContatosEmergencia,
  updateContatosEmergencia,
} from './services';
import { comNumeros, type Numeros, numerosDe } from './telefones';
import { contatosEmergencia } from './topics';

const TITLE = 'Contatos de emergência';

/**
 * The phone fields bear the tipo values of TIPOS_TELEFONE as names: numerosDe fills them by that
 * name and comNumeros reads them back by it, so a renamed field would lose its number both ways.
 * With unlessOnFile, a stored celular such as "(27) 9888-7777" can be saved again unchanged.
 */
const CAMPOS = [
  {
    type: 'text',
    field: { name: 'nome', required: true },
    props: { label: 'Nome', maxLength: 50 },
  },
  {
    type: 'text',
    field: 'parentescoEspecialidade',
    props: { label: 'Grau de parentesco/Especialidade médica', maxLength: 30 },
  },
  {
    type: 'mobile-phone',
    field: { name: 'celular', required: true, validation: unlessOnFile('mobile-phone') },
    props: { label: 'Celular' },
  },
  {
    type: 'phone',
    field: { name: 'fixo', validation: unlessOnFile('phone') },
    props: { label: 'Fixo' },
  },
  {
    type: 'any-phone',
    field: { name: 'consultorio_outro', validation: unlessOnFile('any-phone') },
    props: { label: 'Consultório' },
  },
] as const;

/** Adds a contact, or changes the one that it was opened with. */
export function ContatosEmergenciaForm() {
  const { registro } = useParams<ContatosEmergenciaRoutes, 'ContatosEmergenciaForm'>();
  const [isRemoved, setRemoved] = useState(false);
  // The deletion changes the topic that this load is bound to. Turning the arguments to false
  // keeps the contact that has just gone from being looked up again while the page is closing.
  const contato = useLoad(buscarContatoEmergencia, registro && !isRemoved && [registro.id], {
    of: contatosEmergencia,
    given: registro,
  });

  return (
    <Content title={TITLE}>
      {registro ? (
        <LoadToChange gone="Este contato não está mais na sua lista" load={contato}>
          {(data) => (
            <>
              <Contato isRemoved={isRemoved} load={contato} registro={data} />
              <Remover id={data.id} onRemoved={() => setRemoved(true)} />
            </>
          )}
        </LoadToChange>
      ) : (
        <Contato />
      )}
    </Content>
  );
}

/**
 * Since Numeros is a record of strings, what is left after nome and parentescoEspecialidade are
 * taken out can be passed on as numbers by kind.
 */
interface Values extends Numeros {
  nome: string;
  parentescoEspecialidade?: string;
}

interface ContatoProps {
  /** The one to be changed, and where it comes from. */
  registro?: ContatoEmergencia;
  load?: Renewable;
  isRemoved?: boolean;
}

function Contato({ registro, load, isRemoved = false }: ContatoProps) {
  const navigation = useNavigation<ContatosEmergenciaRoutes>();

  function create({ nome, parentescoEspecialidade, ...numeros }: Values) {
    // Starts from the loaded phones, so kinds without a field, such as "plantao", go back as they
    // came instead of being dropped by the save.
    const contatos = comNumeros(registro?.contatos, numeros);
    // The order counts: foto: null is the default for a new contact, registro then brings its own
    // foto and other fields, and the form's values override last.
    const data = { foto: null, ...registro, nome, parentescoEspecialidade, contatos };
    return registro
      ? updateContatosEmergencia({ ...data, id: registro.id })
      : createContatosEmergencia(data);
  }

  const { send, isSafe, uploader } = useSending({
    create,
    taken: () => say('success', 'Salvo com sucesso!'),
    done: () => navigation.goBack(),
  });

  // numerosDe also yields kinds that have no field. They do no harm on the way back, because
  // comNumeros reads just the kinds of TIPOS_TELEFONE.
  return (
    <Form
      campos={CAMPOS}
      initialState={{
        nome: registro?.nome,
        parentescoEspecialidade: registro?.parentescoEspecialidade,
        ...numerosDe(registro?.contatos),
      }}
      load={load}
      onSubmit={(values) => send(values)}
      submitButton={{ label: 'SALVAR', type: 'green' }}
    >
      <LeaveForm isSafe={isSafe || isRemoved} />
      {uploader}
    </Form>
  );
}

function Remover({ id, onRemoved }: { id: string; onRemoved: () => void }) {
  const navigation = useNavigation<ContatosEmergenciaRoutes>();
  const [isAsking, setAsking] = useState(false);
  const close = useLeadOn(() => afterDialog(() => navigation.popToTop()));
  const [remove] = usePress(deleteContatosEmergencia, {
    // onRemoved comes first because it makes LeaveForm safe through isRemoved. Without it,
    // half-typed changes could still raise the question about leaving when close pops the screen.
    taken() {
      onRemoved();
      setAsking(false);
      close();
    },
    // A refusal shuts the question and nothing more: isRemoved stays false, so the contact stays
    // open for changes.
    refused: () => setAsking(false),
  });

  return (
    <>
      <Button
        icons={{ leftIcon: { color: colors.white, name: 'trash', size: 15 } }}
        label="REMOVER"
        onPress={() => setAsking(true)}
        style={styles.remove}
        type="red"
      />
      <Confirm
        cancelLabel="cancelar"
        confirmLabel="Sim"
        confirmType="destructive"
        isVisible={isAsking}
        message="Tem certeza que deseja remover este contato?"
        onCancel={() => setAsking(false)}
        onConfirm={() => remove(id)}
        title={TITLE}
      />
    </>
  );
}

const styles = StyleSheet.create({ remove: { marginTop: space.m } });
