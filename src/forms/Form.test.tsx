import { act, fireEvent, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '@/app/store';
import { UNEXPECTED_MESSAGE } from '@/core/http';
import { phone } from '@/platform/phone';
import { type Campo, Form, type FormHandle, type FormProps } from './Form';

const REQUIRED = 'Campo obrigatório';

async function show(props: FormProps<readonly Campo[]>) {
  const store = createStore([]);
  const form = createRef<FormHandle>();
  const onSubmit = jest.fn(props.onSubmit);
  await renderAsync(
    <Provider store={store}>
      <Form submitButton={{ label: 'Enviar' }} {...props} onSubmit={onSubmit} ref={form} />
    </Provider>,
  );
  return {
    form: form.current as FormHandle,
    onSubmit,
    toasts: () => store.getState().toast.map(({ message }) => message),
  };
}

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const submit = () =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  });
const press = async (...names: string[]) => {
  for (const name of names) await act(async () => fireEvent.press(screen.getByText(name)));
};

afterEach(() => phone.reset());

it('tells what is wrong when a field is left, and submits only what is right', async () => {
  const { onSubmit, toasts } = await show({
    campos: [
      { type: 'cpf', field: { name: 'cpf', required: true }, props: { label: 'CPF' } },
      {
        type: 'text',
        field: { name: 'nome', required: true },
        props: { label: 'Nome' },
      },
      { type: 'email', field: 'email', props: { label: 'E-mail' } },
      {
        type: 'checkbox',
        field: { name: 'aceite', required: true },
        props: { label: 'Aceito' },
      },
    ],
    initialState: { origem: 'app' },
  });

  type('CPF', '12345678900');
  expect(screen.queryByText('CPF inválido!')).toBeNull();
  fireEvent(screen.getByLabelText('CPF'), 'blur');
  expect(screen.getByRole('alert')).toHaveTextContent('CPF inválido!');

  await submit();
  expect(screen.getByText(REQUIRED)).toBeOnTheScreen();
  expect(toasts()).toEqual(['Verifique os campos em destaque']);
  type('CPF', '123.456.789-09');
  type('Nome', 'Ana ');
  expect(screen.getByLabelText('Nome').props.value).toBe('Ana ');
  type('Nome', 'Ana Sá ');
  // As a phone's keyboard writes what it suggests.
  type('E-mail', 'ana@corvia.com ');
  await submit();
  expect(toasts()).toEqual(['Verifique o campo em destaque']);
  expect(onSubmit).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('checkbox', { name: 'Aceito' }));
  await submit();
  expect(toasts()).toEqual([]);
  expect(onSubmit).toHaveBeenCalledWith({
    origem: 'app',
    cpf: '12345678909',
    nome: 'Ana Sá',
    email: 'ana@corvia.com',
    aceite: true,
  });
});

it("takes a screen reader's cursor to the first wrong field, whatever its kind", async () => {
  const field = (name: string) => ({ name, required: true });
  const { form } = await show({
    campos: [
      { type: 'text', field: field('nome'), props: { label: 'Nome' } },
      { type: 'date', field: field('dia'), props: { label: 'Dia' } },
      {
        type: 'radio',
        field: field('turno'),
        props: { label: 'Turno', options: [{ label: 'Manhã', value: 'M' }] },
      },
      { type: 'checkbox', field: field('aceite'), props: { label: 'Aceito' } },
    ],
  });
  await screen.findByText('Manhã');
  phone.clock.pause();
  const reached: unknown[] = [];
  for (const [name, value] of Object.entries({ nome: 'Ana', dia: '2026-03-12', turno: 'M' })) {
    await submit();
    await act(() => phone.clock.advance(1000));
    const [control] = phone.calls('screenReader.moveTo').at(-1)?.args ?? [];
    const { accessibilityRole, accessibilityLabel } = (control as { props: ViewProps }).props;
    reached.push(accessibilityRole ?? accessibilityLabel);
    await act(async () => form.changeFormValue(name, value));
  }
  phone.clock.run();
  expect(reached).toEqual(['Nome', 'button', 'radio']);
});

it('counts the fields that it marks, also where they belong to one record', async () => {
  const { toasts } = await show({
    campos: [
      { type: 'text', field: { name: 'titular.nome', required: true }, props: { label: 'Nome' } },
      { type: 'cpf', field: { name: 'titular.cpf', required: true }, props: { label: 'CPF' } },
    ],
  });
  await submit();
  expect(toasts()).toEqual(['Verifique os campos em destaque']);
});

it('draws only the field that is typed in, of forty', async () => {
  const drawn = new Set<string>();
  const names = Array.from({ length: 40 }, (_, index) => `campo ${index}`);
  await show({
    campos: names.map((name) => ({
      type: 'text',
      field: { name, required: true },
      props: {
        get label() {
          drawn.add(name);
          return name;
        },
      },
    })),
    onChange: jest.fn(),
  });
  expect([...drawn]).toEqual(names);
  drawn.clear();
  type('campo 7', 'Ana');
  expect([...drawn]).toEqual(['campo 7']);
});

const heard = jest.fn();
function Follower() {
  const [, setValues] = useState({});
  return (
    <Form
      campos={[{ type: 'text', field: 'nome', props: { label: 'Nome' } }]}
      onChange={(values) => {
        heard(values);
        setValues(values);
      }}
    />
  );
}

it('tells of each change once, also a screen that is drawn anew with it', async () => {
  await renderAsync(
    <Provider store={createStore([])}>
      <Follower />
    </Provider>,
  );
  type('Nome', 'Ana');
  expect(heard.mock.calls).toEqual([[{}], [{ nome: 'Ana' }]]);
});

it('waits for the submission, ignores a second one, and tells and reports what it throws', async () => {
  let fail = () => {};
  phone.answer('crashReports.error', undefined);
  const { form, onSubmit, toasts } = await show({
    onSubmit: () =>
      new Promise((_, reject) => {
        fail = () => reject(new TypeError('broken'));
      }),
  });
  await submit();
  await act(() => form.submit());
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button')).toBeBusy();
  await act(async () => fail());
  expect(screen.getByRole('button')).not.toBeBusy();
  expect(toasts()).toEqual([UNEXPECTED_MESSAGE]);
  expect(phone.calls('crashReports.error')).toHaveLength(1);
});

it('keeps the fields still while it is sent, but for a link away from it', async () => {
  const leave = jest.fn();
  const { form } = await show({
    campos: [
      { type: 'checkbox', field: 'aceite', props: { label: 'Aceito' } },
      {
        type: 'component',
        field: 'ajuda',
        leadsAway: true,
        props: <Text onPress={leave}>Ajuda</Text>,
      },
    ],
    onSubmit: () => new Promise(() => {}),
  });
  await press('Aceito');
  await submit();
  await press('Aceito', 'Ajuda');
  expect(form.getValue()).toEqual({ aceite: true });
  expect(leave).toHaveBeenCalled();
});

it('keeps its Views while it is sent: Android ends the app if one goes as the screen closes', async () => {
  // The others only lay out what they hold, and Android leaves them out.
  const isDrawn = ({ collapsable, style }: ViewProps) => {
    const { opacity = 1, pointerEvents } = StyleSheet.flatten(style) ?? {};
    return collapsable === false || opacity !== 1 || pointerEvents === 'none';
  };
  const drawn = () => screen.UNSAFE_getAllByType(View).map(({ props }) => isDrawn(props));
  await show({
    campos: [
      { type: 'text', field: 'nome', props: { label: 'Nome' } },
      { type: 'checkbox', field: 'aceite', props: { label: 'Aceito' } },
    ],
    onSubmit: () => new Promise(() => {}),
  });
  const before = drawn();
  await submit();
  expect(screen.getByRole('button')).toBeBusy();
  // The spinner comes last.
  expect(drawn().slice(0, before.length)).toEqual(before);
});

it('shows errors from the first try until a reset, those of a ready-made element too', async () => {
  const { form, onSubmit } = await show({
    campos: [
      { type: 'component', field: { name: 'foto', required: true }, props: <Text>Foto</Text> },
    ],
    initialState: { foto: 'a.jpg' },
  });
  await submit();
  expect(onSubmit).toHaveBeenCalled();
  act(() => form.changeFormValue('foto', ''));
  expect(screen.getByText(REQUIRED)).toBeOnTheScreen();

  act(() => form.cleanForm());
  act(() => form.changeFormValue('foto', ''));
  expect(screen.queryByText(REQUIRED)).toBeNull();
});

it('limits the length of plain texts only: a mask needs room for its own characters', async () => {
  await show({
    campos: [
      { type: 'cpf', field: 'cpf', props: { label: 'CPF', maxLength: 11 } },
      { type: 'text', field: 'nome', props: { label: 'Nome', maxLength: 11 } },
    ],
  });
  const limits = ['CPF', 'Nome'].map((label) => screen.getByLabelText(label).props.maxLength);
  expect(limits).toEqual([undefined, 11]);
});

it('is steered from outside', async () => {
  const heard = jest.fn();
  const { form } = await show({
    campos: [
      {
        type: 'text',
        field: { name: 'nome', required: true },
        props: { label: 'Nome' },
        onChange: heard,
      },
      {
        type: 'text',
        field: { name: 'motivo', required: 'whenShown' },
        props: { label: 'Motivo' },
        conditionToRender: ({ nome }) => nome === 'Outro',
      },
      {
        type: 'radio-capsule',
        field: 'nota',
        props: { options: [{ label: 'Boa', value: 1 }] },
      },
    ],
    submitButtonDisabledOnFormInvalid: true,
  });
  const button = () => screen.getByRole('button', { name: 'Enviar' });
  expect(button()).toBeDisabled();

  act(() => form.changeFormValue('nome', 'Outro'));
  expect(heard).not.toHaveBeenCalled();
  expect(screen.getByLabelText('Motivo')).toBeOnTheScreen();
  expect(button()).toBeDisabled();
  type('Nome', 'Ana');
  expect(heard).toHaveBeenCalledWith('Ana');
  expect(screen.queryByLabelText('Motivo')).toBeNull();
  expect(button()).toBeEnabled();

  await press('Boa');
  await submit();
  act(() => form.cleanForm({ values: {} }));
  expect(form.getValue()).toEqual({});
  expect(screen.getByRole('radio')).not.toBeChecked();
  expect(screen.queryByText(REQUIRED)).toBeNull();
});

it('marks a whole row, and leads from field to field with the return key', async () => {
  await show({
    campos: [
      {
        type: 'row',
        field: 'linha',
        columns: [
          {
            campo: {
              type: 'number',
              field: { name: 'numero', required: true },
              props: { label: 'Nº' },
            },
          },
          { campo: { type: 'text', field: 'complemento', props: { label: 'Complemento' } } },
        ],
      },
      { type: 'select', field: 'uf', props: { label: 'UF' } },
      { type: 'text', field: 'obs', props: { label: 'Observação' } },
    ],
    additionalValidation: { linha: ({ numero }: { numero?: string } = {}) => numero },
  });
  const keys = ['Nº', 'Complemento', 'Observação'].map(
    (label) => screen.getByLabelText(label).props.returnKeyType,
  );
  expect(keys).toEqual(['next', 'done', 'done']);

  type('Observação', 'x');
  expect(screen.getByLabelText('Complemento').props['aria-invalid']).toBe(true);
  type('Nº', '1');
  expect(screen.getByLabelText('Complemento').props['aria-invalid']).toBe(false);
});

it('keeps a chosen day as that day, late in the evening too', async () => {
  phone.clock.set(new Date(2024, 1, 29, 22, 30));
  const { form, onSubmit } = await show({
    campos: [
      {
        type: 'date',
        field: { name: 'dia', required: true },
        props: { label: 'Dia', futureDate: false, minDate: '2023-01-01' },
      },
    ],
  });
  await press('Dia', 'Cancelar');
  expect(screen.getByText(REQUIRED)).toBeOnTheScreen();

  await press('Dia', 'Selecionar');
  expect(screen.getByText('29/02/2024')).toBeOnTheScreen();
  await submit();
  expect(onSubmit).toHaveBeenCalledWith({ dia: '2024-02-29' });

  // An old record, from before the years that a new one may have.
  act(() => form.changeFormValue('dia', '2019-03-31'));
  await press('31/03/2019', 'Selecionar');
  expect(form.getValue()).toEqual({ dia: '2019-03-31' });
});

it('reaches a day of last month by way of one to come, which counts as today', async () => {
  phone.clock.set(new Date(2024, 2, 1, 9));
  const { form } = await show({
    campos: [{ type: 'date', field: 'dia', props: { label: 'Dia', futureDate: false } }],
  });
  await press('Dia', '16', 'fevereiro', 'Selecionar');
  expect(form.getValue()).toEqual({ dia: '2024-02-16' });

  await press('16/02/2024', 'março', 'Selecionar');
  expect(form.getValue()).toEqual({ dia: '2024-03-01' });
});

it('empties what another choice leaves untrue, and keeps it when the same one is made again', async () => {
  const options = ['Vitória', 'Serra'].map((label) => ({ label, value: label }));
  const { form } = await show({
    campos: [{ type: 'select', field: 'cidade', clears: ['bairro'], props: { options } }],
    initialState: { cidade: 'Serra', bairro: 'Centro' },
  });
  await press('Serra', 'Selecionar');
  expect(form.getValue()).toEqual({ cidade: 'Serra', bairro: 'Centro' });

  // The sheet names it too until it has gone.
  await waitFor(() => screen.getByText('Serra'));
  await press('Serra', 'Vitória', 'Selecionar');
  expect(form.getValue()).toEqual({ cidade: 'Vitória', bairro: undefined });
});

it('hands over the item of a search once the list has gone', async () => {
  const items = [
    { nome: 'São Domingos do Azeitão', estado: 'MA' },
    { nome: 'Curitiba', estado: 'PR' },
  ];
  const valueFormat = ({ nome, estado }: (typeof items)[number]) => `${nome} - ${estado}`;
  const heard = jest.fn(() => expect(screen.queryByLabelText('Buscar')).toBeNull());
  await show({
    campos: [
      {
        type: 'search',
        field: 'item',
        onChange: heard,
        props: { label: 'Item', list: items, search: 'nome', valueFormat },
      },
    ],
  });
  await press('Item');
  // By its field, and by all that its row says.
  for (const text of ['AZEITAO', 'Azeitão - MA']) {
    type('Buscar', text);
    await act(async () => phone.clock.advance(150));
    expect(screen.queryByText('Curitiba - PR')).toBeNull();
  }
  await press('São Domingos do Azeitão - MA');
  expect(heard).not.toHaveBeenCalled();
  await waitFor(() => expect(heard).toHaveBeenCalledWith(items[0]));
});

it.each([
  ['nome', [], 'Nenhuma informação encontrada'],
  [() => {}, [], 'Utilize a busca acima para listar'],
  ['nome', undefined, 'Utilize a busca acima para listar'],
])('a search by %p in %j says "%s"', async (search, list, hint) => {
  await show({
    campos: [{ type: 'search', field: 'item', props: { label: 'Item', list, search } }],
  });
  await press('Item');
  expect(screen.getByText(hint)).toBeOnTheScreen();
  type('Buscar', 'x');
  await act(async () => phone.clock.advance(150));
  expect(screen.getByText('Não há resultados para essa busca.')).toBeOnTheScreen();
});

it('keeps what the member has changed, and follows what is known anew in all else', async () => {
  const campos: Campo[] = ['nome', 'agencia', 'conta', 'dia', 'cidade', 'bairro'].map((name) => ({
    type: 'text',
    field: name,
    props: { label: name },
    ...(name === 'cidade' && { clears: ['bairro'] }),
  }));
  const form = createRef<FormHandle>();
  const known = (initialState: object) => (
    <Provider store={createStore([])}>
      <Form
        campos={campos}
        initialState={initialState}
        ref={form}
        together={['agencia', 'conta']}
      />
    </Provider>
  );
  const { rerenderAsync } = await renderAsync(
    known({ nome: 'Ana', agencia: '1', conta: '11', dia: '5' }),
  );
  type('nome', 'Bia');
  await rerenderAsync(known({ nome: 'Eva', agencia: '2', conta: '22', dia: '5' }));
  expect(form.current?.getValue()).toEqual({ nome: 'Bia', agencia: '2', conta: '22', dia: '5' });

  type('agencia', '9');
  await rerenderAsync(known({ nome: 'Eva', agencia: '3', conta: '33', dia: '7', cidade: 'Serra' }));
  expect(form.current?.getValue()).toEqual({
    ...{ nome: 'Bia', agencia: '9', conta: '22', dia: '7', cidade: 'Serra' },
  });

  type('bairro', 'Laranjeiras');
  await rerenderAsync(known({ cidade: 'Vila Velha', dia: '7' }));
  expect(form.current?.getValue()).toMatchObject({ cidade: 'Serra', bairro: 'Laranjeiras' });
});

describe('what a phone types', () => {
  const campos: Campo[] = [
    { type: 'text', field: 'nome', props: { label: 'nome' } },
    { type: 'text', field: 'trecho', props: { label: 'trecho', multiline: true } },
    { type: 'textarea', field: 'relato', props: { label: 'relato' } },
    { type: 'number', field: 'conta', props: { label: 'conta' } },
    { type: 'password', field: 'senha', props: { label: 'senha' } },
    { type: 'protocolo', field: 'protocolo', props: { label: 'protocolo', maxLength: 20 } },
  ];

  it.each([
    ['nome', 'Sant’Anna ', "Sant'Anna"],
    ['nome', ' Jose\u0301 –', 'José -'],
    ['trecho', ' d’ ', " d' "],
    ['relato', '“Dói”\n👩‍⚕️ ', '"Dói"\n👩‍⚕️ '],
    ['conta', '\u00a012345\u202f', '12345'],
    ['senha', ' “a”–’\u00a0', ' “a”–’\u00a0'],
  ])('in "%s" stays there as %j, and counts as %j', async (name, typed, value) => {
    const { form } = await show({ campos });
    // Key by key: what is rewritten on the way would lose what the phone still composes.
    for (let end = 1; end <= typed.length; end++) {
      type(name, typed.slice(0, end));
      expect(screen.getByLabelText(name).props.value).toBe(typed.slice(0, end));
    }
    expect(form.getValue()).toEqual({ [name]: value });

    act(() => form.changeFormValue(name, 'outro'));
    expect(screen.getByLabelText(name).props.value).toBe('outro');
  });

  it('costs a pasted number none of its digits', async () => {
    const { form } = await show({ campos });
    expect(screen.getByLabelText('protocolo').props.maxLength).toBeUndefined();
    type('protocolo', ' 34528720260916000123');
    expect(form.getValue()).toEqual({ protocolo: '34528720260916000123' });
  });

  it('changes nothing on file where it says the same', async () => {
    const stored = { nome: 'D’ÁVILA     ', relato: 'Dói  ' };
    const { form } = await show({ campos, initialState: stored });
    expect(screen.getByLabelText('nome').props.value).toBe('D’ÁVILA');
    type('nome', 'D’ÁVIL');
    expect(form.getValue().nome).toBe("D'ÁVIL");
    type('nome', 'D’ÁVILA');
    expect(form.getValue()).toEqual(stored);
    expect(screen.getByLabelText('nome').props.value).toBe('D’ÁVILA');
  });
});

it('shows a number on file as it is, until the member changes it', async () => {
  const { form } = await show({
    campos: [{ type: 'mobile-phone', field: 'celular', props: { label: 'celular' } }],
    initialState: { celular: '2799998888' },
  });
  const field = () => screen.getByLabelText('celular').props.value;
  expect(field()).toBe('(27) 9999-8888');
  type('celular', '(27) 99999-8888');
  expect([field(), form.getValue().celular]).toEqual(['(27) 9 9999-8888', '27999998888']);
});

it('takes a number that is typed again for the stored one, however that is written', async () => {
  const form = createRef<FormHandle>();
  const campos: Campo[] = [{ type: 'any-phone', field: 'fone', props: { label: 'fone' } }];
  await renderAsync(
    <Provider store={createStore([])}>
      <Form campos={campos} initialState={{ fone: '+55 (027) 3333-4444' }} ref={form} />
    </Provider>,
  );
  type('fone', '(27) 3333-444');
  expect(form.current?.getValue()).toEqual({ fone: '273333444' });
  type('fone', '(27) 3333-4444');
  expect(form.current?.getValue()).toEqual({ fone: '+55 (027) 3333-4444' });
});

it('takes a correction during the sending for a change of what was saved', async () => {
  const form = createRef<FormHandle>();
  let arrive = () => {};
  const send = () => new Promise<void>((resolve) => (arrive = resolve));
  const known = (sangue: string) => (
    <Provider store={createStore([])}>
      <Form
        campos={[{ type: 'text', field: 'sangue', props: { label: 'Tipo' } }]}
        initialState={{ sangue }}
        onSubmit={send}
        ref={form}
      />
    </Provider>
  );
  const { rerenderAsync } = await renderAsync(known('O+'));
  type('Tipo', 'A+');
  await act(async () => void form.current?.submit());
  type('Tipo', 'O+');
  await act(async () => {
    form.current?.saved();
    arrive();
  });
  await rerenderAsync(known('A+'));
  expect(form.current?.getValue()).toEqual({ sangue: 'O+' });
});
