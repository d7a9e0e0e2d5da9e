import { useLoad } from '@/core/hooks';
import { failure, success, tell } from '@/core/http';
import { topic } from '@/core/topic';
import { HOUR } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { act, phone, press, renderApp, screen, toasts, type, waitFor } from '@/testing';
import { Form } from './Form';
import { LoadToChange } from './LoadToChange';

interface Contact {
  nome: string;
  fone: string;
}

const contacts = topic();
const sent = jest.fn();
/** What the back end holds; nothing while it can't be reached. */
let stored: Contact | undefined;
const loadContact = async () => (stored ? success(stored) : tell(failure('Sem conexão')));

function Contato() {
  const load = useLoad(loadContact, [], { of: contacts });
  return (
    <LoadToChange load={load}>
      {(contact) => (
        <Form
          campos={[
            { type: 'text', field: 'nome', props: { label: 'Nome' } },
            { type: 'text', field: 'fone', props: { label: 'Fone' } },
          ]}
          initialState={contact}
          load={load}
          onSubmit={sent}
          submitButton={{ label: 'salvar' }}
        />
      )}
    </LoadToChange>
  );
}

/** Another phone saves it, or the line is gone. */
async function become(next: Contact | undefined) {
  stored = next;
  await act(async () => contacts.changed());
}

const shown = () => ['Nome', 'Fone'].map((label) => screen.getByLabelText(label).props.value);

it('stays open while its answer is renewed, and sends what was changed over that of today', async () => {
  stored = { nome: 'Ana', fone: '1' };
  await renderApp(<Contato />, { as: 'marina' });
  await type('Fone', '2');
  await become({ nome: 'Ana Maria', fone: '1' });
  expect(shown()).toEqual(['Ana Maria', '2']);

  await become(undefined);
  await screen.findByText(/^Não foi possível atualizar/);
  expect(shown()).toEqual(['Ana Maria', '2']);
  await press('salvar');
  await waitFor(() => expect(toasts()).toEqual(['Sem conexão']));
  expect(sent).not.toHaveBeenCalled();

  stored = { nome: 'Ana Souza', fone: '1' };
  await press('salvar');
  await waitFor(() => expect(sent).toHaveBeenCalledWith({ nome: 'Ana Souza', fone: '2' }));
});

it('asks anew at a press where nobody has noticed that an hour has passed', async () => {
  stored = { nome: 'Ana', fone: '1' };
  await renderApp(<Contato />, { as: 'marina' });
  await type('Fone', '2');
  stored = { nome: 'Ana Maria', fone: '1' };
  phone.clock.set(clock.now() + HOUR);
  await press('salvar');
  await waitFor(() => expect(sent).toHaveBeenCalledWith({ nome: 'Ana Maria', fone: '2' }));
});
